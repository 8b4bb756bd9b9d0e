/*
 * Draws a party's weekly trend for one metric, picked with the tabs in the card header. The
 * statistics are passed in and only the metric is state here, so switching tabs reads other
 * figures from the same weeks.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { WeeklyStatistics } from '@/api/records/partyStatistics'
import { Card } from '@/components/Card/Card'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { WEEKLY_METRICS, type WeeklyMetric } from './metrics'
import { MetricTabs } from './MetricTabs'
import { StatisticsCard } from './StatisticsCard'
import { WeeklyChart } from './WeeklyChart'

interface PartyChartProps {
  statistics?: WeeklyStatistics
  isLoading: boolean
  /**
   * Only fills in the description; it does not cut the weeks down, so it has to match the span
   * that was requested.
   */
  months: number
}

export function PartyChart({ statistics, isLoading, months }: PartyChartProps) {
  const { t } = useTranslation()
  const [metric, setMetric] = useState<WeeklyMetric>('kills')
  if (isLoading)
    return (
      <Card padding="m">
        <LoadingState title={t('common.states.loading')} />
      </Card>
    )

  return (
    <StatisticsCard
      title={t('my_party.stats.weekly_trends')}
      description={t('my_party.stats.weekly_trends_description', { months })}
      actions={<MetricTabs metrics={WEEKLY_METRICS} value={metric} onChange={setMetric} />}
    >
      <WeeklyChart weeks={statistics?.weeklyStats} metric={metric} height={200} />
    </StatisticsCard>
  )
}
