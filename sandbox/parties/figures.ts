/*
 * Turns counted reports into statistics: totals and averages, a block per week, a line per member
 * and the figures of a table. reportsOfParty picks the reports of one party, and the other
 * functions work on whatever reports they are given.
 */
import { safeRatio } from '@tarnwick/common'
import { startOfWeek } from 'date-fns'
import type { MemberStats, StatisticsFigures, WeekStatistics } from '@/api/records/partyStatistics'
import { toDate } from '@/utils/dates'
import { sumStats } from '@/utils/numbers'
import { byId, sumBy } from '../core/collections'
import type { Clan } from '../core/model'
import { countedReports, type CountedReport } from '../core/reports'
import { toDay } from '../core/time'

export const reportsOfParty = (clan: Clan, partyId: number) =>
  countedReports(clan).filter((report) => report.partyId === partyId)

/** The Monday of that day's week. */
export const weekOf = (day: string | Date) => toDay(startOfWeek(toDate(day), { weekStartsOn: 1 }))

/**
 * Rounds to one decimal: 7 over 3 becomes 23.3, then 23, then 2.3. A count of zero gives 0 instead
 * of NaN.
 */
const average = (sum: number, count: number) => (count ? Math.round((sum / count) * 10) / 10 : 0)

export function summarise(reports: CountedReport[]): Omit<WeekStatistics, 'week'> {
  const { kills, deaths, pvpDamage } = sumStats(reports)
  // The people figure adds up the reports' points; it does not count distinct members.
  const people = sumBy(reports, (report) => report.points)
  const count = reports.length
  return {
    totals: { kills, deaths, pvpDamage, people },
    averages: {
      kills: average(kills, count),
      deaths: average(deaths, count),
      kdRatio: safeRatio(kills, deaths),
      pvpDamage: Math.round(average(pvpDamage, count)),
      people: average(people, count),
    },
  }
}

/**
 * Groups come in the order in which their keys first appear. Keys are compared with ===, so they
 * should be strings or numbers.
 */
function groupBy<Item, Key>(items: Item[], keyOf: (item: Item) => Key): [Key, Item[]][] {
  return [...new Set(items.map(keyOf))].map((key) => [key, items.filter((item) => keyOf(item) === key)])
}

/**
 * Weeks without a report are missing, and the rest follow the order of the reports.
 */
export const weeklyStats = (reports: CountedReport[]): WeekStatistics[] =>
  groupBy(reports, (report) => weekOf(report.event.date)).map(([week, own]) => ({ week, ...summarise(own) }))

export function memberStats(clan: Clan, reports: CountedReport[]): MemberStats[] {
  const lines = reports.flatMap((report) => report.memberActivities)
  // Lines without a user id are grouped by raw name, so somebody matched in one report but not in
  // another gets two rows.
  return groupBy(lines, (line) => line.userId ?? line.rawName).map(([key, own]) => {
    const user = typeof key === 'number' ? byId(clan.users, key) : undefined
    return {
      userId: typeof key === 'number' ? key : undefined,
      nickname: user?.nickname ?? own[0]?.rawName ?? '',
      class: user?.class,
      ...sumStats(own),
    }
  })
}

/**
 * Total damage is PvP damage alone; PvE has its own fields.
 */
export function tableFigures(reports: CountedReport[]): StatisticsFigures {
  const { kills, deaths, pvpDamage, pveDamage } = sumStats(reports)
  return {
    eventCount: reports.length,
    totalKills: kills,
    totalDeaths: deaths,
    totalDamage: pvpDamage,
    totalPveDamage: pveDamage,
    avgDamage: average(pvpDamage, reports.length),
    avgPveDamage: average(pveDamage, reports.length),
  }
}
