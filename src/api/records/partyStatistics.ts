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
  weeklyStats?: WeekStatistics[]
}

export interface AllTimeStatistics {
  /** Absent when nothing has been counted. */
  allTime?: { totals: PvpFigures & { activities: number }; averages: PerformanceFigures }
  currentWeek?: PerformanceFigures | null
}

export interface MemberStats extends CombatFigures {
  userId?: number | null
  nickname: string
  class?: CharacterClass
}

export interface PartyEventDate {
  /** "yyyy-MM-dd". */
  date: string
}

export interface StatSnapshotInput {
  title: string
  description?: string
}

export interface StatSnapshot extends StatSnapshotInput, PvpFigures {
  id: number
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
  totals?: StatisticsFigures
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
