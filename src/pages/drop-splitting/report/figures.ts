import { effectiveHeadcount } from '@tarnwick/common'
import type { ClanDropReport, ClanEventScore, DropSplitReportRow } from '@/api/records/dropSplit'
import { DROP_SPLIT_FACTORS, roundToHundredths } from '../method'
import { asClanEntry, type EventColumnEntry, eventColumnCount, placeholderEntries } from '../shared/eventEntries'

/** The room kept for the static columns, whichever optional ones are present. */
const DROP_SPLIT_BASE_WIDTH = 880

export const scoreAt = (row: DropSplitReportRow, eventId: number) =>
  row.cms?.find(({ clanEventId }) => clanEventId === eventId)

export const eventPoints = (score: ClanEventScore) => roundToHundredths(score.points ?? effectiveHeadcount(score))

/** 1.256 gives "1.26x". */
export const multiplierText = (multiplier: number | null | undefined) => `${roundToHundredths(multiplier ?? 1)}x`

/** The class bonuses' sum, when the entered amount does not cover it. */
export function classBonusOverflow(
  rows: readonly Pick<DropSplitReportRow, 'classBonusGold'>[],
  amount: number,
): number | undefined {
  const bonuses = rows.reduce((sum, row) => sum + (row.classBonusGold ?? 0), 0)
  return amount > 0 && bonuses > amount ? bonuses : undefined
}

export function guestsOf({ guests }: DropSplitReportRow) {
  if (!guests?.length) return undefined
  return { gold: guests.reduce((sum, { gold }) => sum + (gold ?? 0), 0), names: guests.map(({ nickname }) => nickname) }
}

/** The report's events, then placeholders up to the number of columns that the table area has room for. */
export function eventEntries(
  { cmsList, hiddenColumns }: Omit<ClanDropReport, 'data'>,
  areaWidth: number,
): EventColumnEntry[] {
  const freed = DROP_SPLIT_FACTORS.reduce((sum, { key, width }) => sum + (hiddenColumns?.includes(key) ? width : 0), 0)
  const count = eventColumnCount(areaWidth, DROP_SPLIT_BASE_WIDTH - freed)
  return [...cmsList.map(asClanEntry), ...placeholderEntries(cmsList.length, count)]
}
