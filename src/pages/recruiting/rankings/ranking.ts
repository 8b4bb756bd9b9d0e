import type { CharacterClass } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { LeadershipFigures, LeadershipMemberEntry, LeadershipPartyEntry } from '@/api/leadership'
import { classLabel } from '@/utils/options'
import type { MetricKey } from './metrics'

export type RankingView = 'members' | 'parties'

export interface LeadershipEntity extends LeadershipFigures {
  /** Null for a character known by nickname alone. A nickname never stands in: it may be all digits, like an id. */
  id: string | null
  name: string
  sublabel?: string
  kind: RankingView
  characterClass?: CharacterClass | null
  partyTypeIcon?: CharacterClass | ''
}

export interface RankedEntry {
  entry: LeadershipEntity
  place: number
}

export function memberEntity(row: LeadershipMemberEntry, t: TFunction): LeadershipEntity {
  const { userId, nickname, class: characterClass, ...figures } = row
  const sublabel = characterClass ? classLabel(characterClass, t) : undefined
  return { ...figures, kind: 'members', id: userId?.toString() ?? null, name: nickname, sublabel, characterClass }
}

export function partyEntity({ partyId, title, leaderNickname, ...rest }: LeadershipPartyEntry): LeadershipEntity {
  return { ...rest, kind: 'parties', id: String(partyId), name: title, sublabel: leaderNickname ?? undefined }
}

/** Largest first. Equals keep the server's order and never share a place. */
export function rankEntries(entries: LeadershipEntity[], metric: MetricKey, limit = entries.length): RankedEntry[] {
  return entries
    .toSorted((a, b) => b[metric] - a[metric])
    .slice(0, limit)
    .map((entry, index) => ({ entry, place: index + 1 }))
}

const RACE_TOP_COUNT = 5

export interface Racer {
  id: string
  name: string
}

/** The leaders among those whose trend the server can be asked for. */
export function racersOf(ranking: RankedEntry[]): Racer[] {
  return ranking.flatMap(({ entry: { id, name } }) => (id === null ? [] : [{ id, name }])).slice(0, RACE_TOP_COUNT)
}
