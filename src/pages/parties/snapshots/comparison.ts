/*
 * Compares the member lists of two snapshots and words the period that a snapshot covers. Both
 * comparisons match people through `snapshotMemberKey`, so a user id counts before a nickname.
 */
import type { TFunction } from 'i18next'
import type { MemberStats, StatSnapshot } from '@/api/records/partyStatistics'
import { formatDate } from '@/utils/dates'
import { type MemberMetric, memberMetricValue, snapshotMemberKey } from '../statistics/metrics'

export type RosterStatus = 'removed' | 'added' | 'unchanged'

export function snapshotPeriodLabel({ periodStart, periodEnd }: StatSnapshot, t: TFunction): string {
  const end = formatDate(periodEnd)
  return periodStart
    ? t('my_party.saved_statistics.period_range', { start: formatDate(periodStart), end })
    : t('my_party.saved_statistics.period_since_beginning', { end })
}

const findIn = (members: readonly MemberStats[], wanted: MemberStats) =>
  members.find((member) => snapshotMemberKey(member) === snapshotMemberKey(wanted))

const byNickname = (members: MemberStats[]) => members.toSorted((a, b) => a.nickname.localeCompare(b.nickname))

/**
 * Somebody in both lists is reported with the entry from `b`, so a renamed member appears under
 * the name used there. Each group is sorted by nickname into a new array, leaving the inputs as
 * they were.
 */
export function rosterChanges(
  a: readonly MemberStats[],
  b: readonly MemberStats[],
): Record<RosterStatus, MemberStats[]> {
  return {
    removed: byNickname(a.filter((member) => !findIn(b, member))),
    added: byNickname(b.filter((member) => !findIn(a, member))),
    unchanged: byNickname(b.filter((member) => findIn(a, member))),
  }
}

export interface ComparedMember {
  member: MemberStats
  valueA: number
  valueB: number
}

/** Everybody in either snapshot, the best of the second one first. */
export function compareMembers(
  a: readonly MemberStats[],
  b: readonly MemberStats[],
  metric: MemberMetric,
): ComparedMember[] {
  const valueOf = (entry?: MemberStats) => (entry ? memberMetricValue(entry, metric) : 0)
  // `a` goes in whole and `b` adds only those missing from it, so a shared member gets one row,
  // labelled with the entry from `a`. Absence from a list counts as 0 there.
  return [...a, ...b.filter((member) => !findIn(a, member))]
    .map((member) => ({ member, valueA: valueOf(findIn(a, member)), valueB: valueOf(findIn(b, member)) }))
    .toSorted((first, second) => second.valueB - first.valueB)
}
