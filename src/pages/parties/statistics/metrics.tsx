/*
 * Defines the metrics on offer for weekly trends and for members, and turns member records into
 * values, texts and bars. The lists feed the tabs; for members, the chosen metric then selects the
 * number through `memberMetricValue` and its wording through `formatMemberMetric`. The two sets
 * stay apart because weekly averages carry a ready `kdRatio`, while a member's `kd` is worked out
 * from kills and deaths.
 */
import { safeRatio } from '@tarnwick/common'
import type { ReactElement } from 'react'
import type { MemberStats, WeekStatistics } from '@/api/records/partyStatistics'
import { STAT_CHART_COLORS } from '@/components/Chart/chartColors'
import { IconAxeSword } from '@/components/icons/IconAxeSword'
import { IconChartUp } from '@/components/icons/IconChartUp'
import { IconSkullAndCrossbones } from '@/components/icons/IconSkullAndCrossbones'
import { IconSmallFire } from '@/components/icons/IconSmallFire'
import { IconSwords } from '@/components/icons/IconSwords'
import { IconUsers } from '@/components/icons/IconUsers'
import type { MessageKey } from '@/locales/i18n'
import { formatCompact } from '@/utils/numbers'

/**
 * Follows the record type, so a new average there stops `WEEKLY_METRIC_COLORS` from compiling
 * until it has a colour. `WEEKLY_METRICS` is a plain array and gives no such error.
 */
export type WeeklyMetric = keyof WeekStatistics['averages']
export type MemberMetric = 'kills' | 'deaths' | 'kd' | 'pvpDamage' | 'pveDamage'

export interface MetricTab<Metric> {
  value: Metric
  labelKey: MessageKey
  icon: ReactElement
}

export const WEEKLY_METRICS: MetricTab<WeeklyMetric>[] = [
  { value: 'kills', labelKey: 'my_party.stats.kills', icon: <IconSwords /> },
  { value: 'deaths', labelKey: 'my_party.stats.deaths', icon: <IconSkullAndCrossbones /> },
  { value: 'kdRatio', labelKey: 'my_party.stats.kd_ratio', icon: <IconChartUp /> },
  { value: 'pvpDamage', labelKey: 'my_party.stats.pvp_damage', icon: <IconSmallFire /> },
  { value: 'people', labelKey: 'my_party.stats.people', icon: <IconUsers /> },
]

export const WEEKLY_METRIC_COLORS: Record<WeeklyMetric, string> = {
  kills: STAT_CHART_COLORS.kills,
  deaths: STAT_CHART_COLORS.deaths,
  kdRatio: STAT_CHART_COLORS.success,
  pvpDamage: STAT_CHART_COLORS.pvpDamage,
  people: STAT_CHART_COLORS.total,
}

export const MEMBER_METRICS: MetricTab<MemberMetric>[] = [
  { value: 'kills', labelKey: 'activities.form.kills', icon: <IconSwords /> },
  { value: 'deaths', labelKey: 'activities.form.deaths', icon: <IconSkullAndCrossbones /> },
  { value: 'kd', labelKey: 'party_detail.member_stats.kd', icon: <IconChartUp /> },
  { value: 'pvpDamage', labelKey: 'activities.form.pvp_damage', icon: <IconSmallFire /> },
  { value: 'pveDamage', labelKey: 'activities.form.pve_damage', icon: <IconAxeSword /> },
]

/**
 * Every metric but `kd` names a field of the record, which is why the others can be read by index.
 */
export function memberMetricValue(member: MemberStats, metric: MemberMetric): number {
  return metric === 'kd' ? safeRatio(member.kills, member.deaths) : member[metric]
}

/**
 * Ratios keep two decimals, so 1.5 reads 1.50, and kills and deaths are printed in full. Only
 * damage is rounded and shortened.
 */
export function formatMemberMetric(value: number, metric: MemberMetric): string {
  if (metric === 'kd') return value.toFixed(2)
  return metric === 'kills' || metric === 'deaths' ? String(value) : formatCompact(Math.round(value))
}

/** The same person in any two lists of figures, even after a change of name. */
export const snapshotMemberKey = (member: MemberStats) => String(member.userId ?? member.nickname)

const SHORTEST_BAR_PERCENT = 2

export function memberBars(members: readonly MemberStats[], metric: MemberMetric) {
  const rows = members
    .map((member) => ({ member, value: memberMetricValue(member, metric) }))
    .toSorted((a, b) => b.value - a.value)
  // The rows are already sorted, so the first holds the maximum. If that is 0, the check below
  // avoids 0 / 0, whose NaN would pass through `Math.max` and end up as the bar's width.
  const best = rows[0]?.value ?? 0
  // Lengths are shares of the best value: 5 against 20 gives 25, while 1 against 200 would give
  // 0.5 and is raised to the minimum of 2.
  return rows.map((row) => ({
    ...row,
    percent: Math.max(best > 0 ? (row.value / best) * 100 : 0, SHORTEST_BAR_PERCENT),
  }))
}
