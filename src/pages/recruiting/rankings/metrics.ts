/*
 * Defines the metrics a ranking can be sorted by, with their labels, icons and number formats. The
 * tiles and the table both walk the same list and look up labels by its keys, so a metric added to
 * the list needs a label as well.
 */
import type { LeadershipFigures } from '@/api/leadership'
import { IconAxeSword } from '@/components/icons/IconAxeSword'
import { IconChartUp } from '@/components/icons/IconChartUp'
import { IconSkullAndCrossbones } from '@/components/icons/IconSkullAndCrossbones'
import { IconSmallFire } from '@/components/icons/IconSmallFire'
import { IconSwords } from '@/components/icons/IconSwords'
import { formatAbbreviated, formatNumber } from '@/utils/numbers'

export type MetricKey = keyof LeadershipFigures

export const METRIC_LABEL_KEYS = {
  kills: 'leadership.metrics.kills',
  deaths: 'leadership.metrics.deaths',
  kda: 'leadership.metrics.kda',
  pvpDamage: 'leadership.metrics.pvp',
  pveDamage: 'leadership.metrics.pve',
} as const

/** In the order of the tiles and of the table's columns. */
export const LEADERSHIP_METRICS = [
  { key: 'kills', Icon: IconSwords },
  { key: 'deaths', Icon: IconSkullAndCrossbones },
  { key: 'kda', Icon: IconChartUp },
  { key: 'pvpDamage', Icon: IconSmallFire },
  { key: 'pveDamage', Icon: IconAxeSword },
] as const

/**
 * The two damage metrics are abbreviated; KDA passes 2 to formatNumber, and kills and deaths pass
 * 0. On that second path undefined is turned into null first.
 */
export function formatMetric(metric: MetricKey, value: number | null | undefined): string {
  if (metric === 'pvpDamage' || metric === 'pveDamage') return formatAbbreviated(value, 1)
  return formatNumber(value ?? null, metric === 'kda' ? 2 : 0)
}
