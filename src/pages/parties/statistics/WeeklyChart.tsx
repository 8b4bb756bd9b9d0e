/*
 * Plots one weekly average as a line, or shows an empty state when there are no weeks. The chosen
 * metric picks both the figure read from each week and the line colour.
 */
import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import type { StatSnapshot } from '@/api/records/partyStatistics'
import { LazyLineChartWithSelection } from '@/components/Chart/LazyLineChartWithSelection'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { WEEKLY_METRIC_COLORS, type WeeklyMetric } from './metrics'

interface WeeklyChartProps {
  weeks: StatSnapshot['weeklyStats'] | null | undefined
  metric: WeeklyMetric
  height: number
  title?: string
}

export function WeeklyChart({ weeks, metric, height, title }: WeeklyChartProps) {
  const { t } = useTranslation()
  // Null or undefined weeks become an empty list. The memo keeps the array's identity while weeks
  // and metric stay the same.
  const points = useMemo(
    () => (weeks ?? []).map(({ week, averages }) => ({ label: week, value: averages[metric] })),
    [weeks, metric],
  )
  if (points.length === 0) return <EmptyState title={t('my_party.stats.no_data')} />
  return <LazyLineChartWithSelection data={points} title={title} height={height} color={WEEKLY_METRIC_COLORS[metric]} />
}
