import type { CharacterClass } from '@tarnwick/common'
import type { CombatFigures } from './activity'

type PvpFigures = Omit<CombatFigures, 'pveDamage'>

export interface PerformanceFigures extends PvpFigures {
  kdRatio: number
}

export interface WeekStatistics {
  /** Its Monday, as "yyyy-MM-dd". */
  week: string
  /** Per activity of that week. */
  averages: PerformanceFigures & { people: number }
  totals: PvpFigures & { people: number }
}

export interface WeeklyStatistics {
  weeklyStats?: WeekStatistics[] | null
}

/** Where nothing has been counted a figure may be null, which reads as 0. */
type Sparse<Figures> = { [Name in keyof Figures]?: Figures[Name] | null }

export type SparsePerformance = Sparse<PerformanceFigures>

export interface AllTimeStatistics {
  /** Absent when nothing has been counted. */
  allTime?: { totals: Sparse<PvpFigures & { activities: number }>; averages: SparsePerformance } | null
  currentWeek?: SparsePerformance | null
}

export interface MemberStats extends CombatFigures {
  userId?: number | null
  nickname: string
  class?: CharacterClass | null
}

export interface PartyEventDate {
  /** "yyyy-MM-dd". */
  date: string
}

export interface StatSnapshotInput {
  title: string
  description?: string
}

export interface StatSnapshot extends Pick<StatSnapshotInput, 'title'>, PvpFigures {
  id: number
  description?: string | null
  /** Null when the snapshot reaches back to the beginning. */
  periodStart?: string | null
  periodEnd: string
  eventCount: number
  members: MemberStats[]
  weeklyStats: Pick<WeekStatistics, 'week' | 'averages'>[]
}

export interface StatisticsFigures {
  eventCount: number
  totalKills: number
  totalDeaths: number
  /** PvP damage. */
  totalDamage: number
  totalPveDamage: number
  /** Per event. */
  avgDamage: number
  avgPveDamage: number
}

interface TypedFigures extends StatisticsFigures {
  partyTypeId: number | null
  partyTypeTitle: string | null
  partyTypeIcon: CharacterClass | null
}

export interface PartyStatisticsRow extends TypedFigures {
  partyId: number
  partyTitle: string
  partyLeaderNickname: string | null
  isActive: boolean
}

export interface PartyTypeStatisticsRow extends TypedFigures {
  partyCount: number
}

export interface PartiesStatisticsReport {
  parties: PartyStatisticsRow[]
  partyTypes: PartyTypeStatisticsRow[]
  totals?: StatisticsFigures | null
}

/** Days as "yyyy-MM-dd": both or neither. */
export interface DayRangeQuery {
  min_date?: string
  max_date?: string
}

export interface PartiesStatisticsQuery extends DayRangeQuery {
  eventTypeIds?: string[]
  eventIds?: string[]
}
