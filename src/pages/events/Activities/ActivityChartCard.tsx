/*
 * Draws one weekly figure of a party as a line, optionally narrowed to one event type. The chosen
 * metric is local state: switching it picks other numbers out of the answer already loaded and
 * sends no new request.
 */
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { ClanEventTypeSummary } from '@/api/records/event'
import { Card } from '@/components/Card/Card'
import { STAT_CHART_COLORS } from '@/components/Chart/chartColors'
import { LazyLineChartWithSelection } from '@/components/Chart/LazyLineChartWithSelection'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { Spinner } from '@/components/Spinner/Spinner'
import { Tabs } from '@/components/Tabs/Tabs'
import { Typography } from '@/components/Typography/Typography'
import styles from './ActivityDetail.module.css'
import { CHART_MONTHS, weeklyChartQuery } from './queries'

/**
 * Each value does three jobs: it identifies the tab, picks the line's colour and, except for
 * 'total', names the field read from a week's averages.
 */
const METRICS = [
  { value: 'kills', label: 'activities.chart.kills' },
  { value: 'deaths', label: 'activities.chart.deaths' },
  { value: 'pvpDamage', label: 'activities.chart.pvp_damage' },
  { value: 'total', label: 'activities.chart.total' },
] as const

export function ActivityChartCard({
  partyId,
  eventType,
}: {
  partyId: number
  eventType?: ClanEventTypeSummary | null
}) {
  const { t } = useTranslation()
  const [metric, setMetric] = useState<(typeof METRICS)[number]['value']>('kills')
  // Without an event type the id is undefined, and the query then sends no type filter.
  const { data, isLoading } = useQuery(weeklyChartQuery(partyId, eventType?.id))
  // A week with averages.kills 12 and totals.people 40 gives a point of 12 under 'kills' and 40
  // under 'total'. The memo keeps the same array between renders until the data or the metric
  // changes.
  const points = useMemo(
    () =>
      (data?.weeklyStats ?? []).map(({ week, averages, totals }) => ({
        label: week,
        value: metric === 'total' ? totals.people : averages[metric],
      })),
    [data, metric],
  )

  // Rendered only when there are no points. The spinner belongs to a first load, so points already
  // cached stay drawn during a refetch.
  const placeholder = isLoading ? (
    <Spinner size="s" />
  ) : (
    <EmptyState
      icon={null}
      title={t('activities.chart.empty.title')}
      description={t('activities.chart.empty.description')}
    />
  )

  return (
    <Card elevated={false} padding="s" className={styles.chartCard}>
      <div className={styles.chartHeader}>
        <Tabs
          variant="ghost"
          className={styles.metrics}
          items={METRICS.map(({ value, label }) => ({ value, label: t(label) }))}
          value={metric}
          onChange={setMetric}
        />
        <Typography type="xs-body" color="tertiary">
          {eventType
            ? t('activities.chart.label_with_type', { eventType: eventType.title, months: CHART_MONTHS })
            : t('activities.chart.label', { months: CHART_MONTHS })}
        </Typography>
      </div>
      <div className={styles.chart}>
        {points.length > 0 ? (
          <LazyLineChartWithSelection
            className={styles.plot}
            data={points}
            color={STAT_CHART_COLORS[metric]}
            showFill
          />
        ) : (
          placeholder
        )}
      </div>
    </Card>
  )
}
