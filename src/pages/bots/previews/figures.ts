/*
 * Turns dated clan, party and member figures into what the previews show: a week, a five-week
 * trend, a ranking with totals, and the newest period. Weeks are matched by the ISO string of
 * their Monday, so weekOf and trendMondays have to write it in the same form. Sorting goes through
 * toSorted, which leaves the lists passed in as they were.
 */
import type { LeadershipMemberEntry, LeadershipPartyEntry, LeadershipTrendPoint } from '@/api/leadership'
import { addWeeks, endOfWeek, formatDate, startOfWeek, toDate, toDay, toIsoDate, type DateValue } from '@/utils/dates'
import { sumStats, type BattleStats } from '@/utils/numbers'

export type PvpStats = Omit<BattleStats, 'pveDamage'>

/** Days as "yyyy-MM-dd". */
export interface Week {
  monday: string
  sunday: string
}

export interface TrendRow extends PvpStats {
  monday: string
}

export function weekOf(day: DateValue): Week {
  const date = toDate(day)
  return { monday: toIsoDate(startOfWeek(date)), sunday: toIsoDate(endOfWeek(date)) }
}

export const formatPeriod = (...days: [start: string, end: string]) =>
  days.map((day) => formatDate(toDay(day), 'dd.MM.yyyy')).join(' — ')

/**
 * Oldest first, ending with the week itself: "2024-05-27" gives 04-29, 05-06, 05-13, 05-20 and
 * 05-27. Callers rely on index 0 being the earliest.
 */
export const trendMondays = ({ monday }: Week) =>
  [-4, -3, -2, -1, 0].map((weeks) => toIsoDate(addWeeks(toDate(monday), weeks)))

/** This week and the four before it; no rows while the points span a single week, which is no trend. */
export function clanTrend(points: LeadershipTrendPoint[], week: Week): TrendRow[] {
  const placed = points.map((point) => ({ ...point, monday: weekOf(point.date).monday }))
  // Counts the weeks of all points given, even those outside the five. Past this check a week
  // without points still gets its row, summed from an empty list.
  if (new Set(placed.map(({ monday }) => monday)).size < 2) return []
  return trendMondays(week).map((monday) => ({
    monday,
    ...sumStats(placed.filter((point) => point.monday === monday)),
  }))
}

/**
 * Equal kills give 0, which is falsy, so pvpDamage then decides.
 */
const byKills = (a: PvpStats, b: PvpStats) => b.kills - a.kills || b.pvpDamage - a.pvpDamage

export function rankClanWeek(partyEntries: LeadershipPartyEntry[], members: LeadershipMemberEntry[]) {
  const parties = partyEntries.toSorted(byKills)
  // The sort is stable, so parties level on the figure stay in order of kills.
  const bestBy = (figure: 'kda' | 'pvpDamage') => parties.toSorted((a, b) => b[figure] - a[figure])
  return {
    parties,
    totals: sumStats(parties),
    bestPlayer: members.toSorted(byKills)[0],
    bestKd: bestBy('kda').find(({ kills }) => kills > 0),
    mostDamage: bestBy('pvpDamage').find(({ pvpDamage }) => pvpDamage > 0),
  }
}

/** The members' own figures hold over the party's whenever there are any. */
export const weekTotals = (members: PvpStats[] | undefined, partyTotals: PvpStats): PvpStats =>
  members?.length ? sumStats(members) : partyTotals

/**
 * An empty or absent list gives undefined.
 */
export const latestPeriod = <Period extends { endDate: string }>(periods: Period[] = []) =>
  periods.toSorted((a, b) => b.endDate.localeCompare(a.endDate))[0]
