/*
 * Turns the server's extraction results into the editable items of the review and decides which of
 * them get saved. Normalizing runs in two passes: the first finds the surest result for each
 * party, the second builds the items and points weaker results to that one. Party and division
 * travel together as one string key, made by partyKey and taken apart by parsePartyKey.
 */
import type { CombatFigures } from '@/api/records/activity'
import type { ExtractMemberRow, ExtractResult } from '@/api/records/extraction'
import { clampNumber } from '@/components/NumberField/numberRules'
import { figuresOf, MAX_PEOPLE, NO_FIGURES } from '../activity/figures'

/** A review shows at least a full party's rows, so that members the server missed can be added. */
const EXTRACT_MEMBER_ROWS = 9

export interface ReviewMemberRow extends CombatFigures {
  matchedUserId: number | null
  matchConfidence: number
  rawName: string
}

export interface ExtractReviewItem extends Omit<ExtractResult, 'members'> {
  /** The `partyKey` of the report it will be saved as; empty while there is none. */
  assignedKey: string
  /** The `index` of the better screenshot of the same party. */
  duplicateOfIndex: number | null
  /**
   * Starts as the total read from the screenshot or, without one, the number of members read, as a
   * whole number from 0 to MAX_PEOPLE.
   */
  points: number
  bonus: number
  penalty: number
  excludeFromStats: boolean
  countAsBorrowed: boolean
  members: ReviewMemberRow[]
}

/**
 * One object fills all the empty rows, so rows must be replaced by copies when edited, never
 * changed in place.
 */
const EMPTY_ROW: ReviewMemberRow = { matchedUserId: null, matchConfidence: 0, rawName: '', ...NO_FIGURES }

export const partyKey = (divisionId: number, partyId: number) => `${divisionId}:${partyId}`

/**
 * The key '4:7' gives division 4 and party 7; a missing part becomes 0.
 */
export function parsePartyKey(key: string) {
  const [clanEventDivisionId = 0, partyId = 0] = key.split(':').map(Number)
  return { clanEventDivisionId, partyId }
}

export const toPercent = (confidence: number) => Math.round(confidence * 100)

/**
 * A division without a party, or the reverse, counts as no match and gives the empty key.
 */
function matchedKey({ matchedDivisionId, matchedPartyId }: ExtractResult): string {
  return matchedDivisionId && matchedPartyId ? partyKey(matchedDivisionId, matchedPartyId) : ''
}

function normalizeRows(rows: readonly ExtractMemberRow[]): ReviewMemberRow[] {
  // When the server sends no confidence, a matched member counts as certain and an unmatched one
  // as 0.
  const read = rows.map((row) => ({
    matchedUserId: row.matchedUserId,
    matchConfidence: row.matchConfidence ?? (row.matchedUserId ? 1 : 0),
    rawName: row.rawName,
    ...figuresOf(row),
  }))
  // Padding never cuts: with 11 members the length is -2, which Array.from treats as 0, so all 11
  // rows stay.
  return [...read, ...Array.from({ length: EXTRACT_MEMBER_ROWS - read.length }, () => EMPTY_ROW)]
}

export function normalizeExtractResults(results: readonly ExtractResult[]): ExtractReviewItem[] {
  const bestByKey = new Map<string, ExtractResult>()
  for (const result of results) {
    const key = matchedKey(result)
    const best = bestByKey.get(key)
    // The strict comparison lets the earlier result win a tie. Unmatched results stay out of the
    // map; otherwise they would become duplicates of one another.
    if (key && (!best || result.confidence > best.confidence)) bestByKey.set(key, result)
  }

  return results.map((result) => {
    const assignedKey = matchedKey(result)
    const best = bestByKey.get(assignedKey)
    return {
      ...result,
      assignedKey,
      duplicateOfIndex: best && best !== result ? best.index : null,
      points: clampNumber(result.partyTotals?.points ?? result.members.length, {
        min: 0,
        max: MAX_PEOPLE,
        precision: 0,
      }),
      bonus: 0,
      penalty: 0,
      excludeFromStats: false,
      countAsBorrowed: false,
      members: normalizeRows(result.members),
    }
  })
}

/**
 * Leaves out results without a party and those that a better screenshot of the same party outdoes.
 * Two results assigned to one party by hand can both pass, so saving checks for that separately.
 */
export function itemsToSave(items: readonly ExtractReviewItem[]): ExtractReviewItem[] {
  return items.filter((item) => item.assignedKey && item.duplicateOfIndex === null)
}
