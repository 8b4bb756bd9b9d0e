/*
 * Draws the running totals of the leading entries as lines over a shared axis of events, with a
 * legend that shows each final total. One trend is fetched per entity; the trends are merged into
 * an axis, turned into series and handed to the chart. Trends, lines, colours and legend items are
 * matched by position in entities, so their order must stay the same throughout.
 */
import { useQueries, type UseQueryResult } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { LeadershipTrendPoint } from '@/api/leadership'
import type { DataList } from '@/api/paging'
import { Chart } from '@/components/Chart/Chart'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { formatMetric, type MetricKey } from './metrics'
import { type RankingScope, trendQuery } from './queries'
import { raceAxis, raceSeries } from './race'
import { raceData, raceOptions, seriesColor } from './raceChart'
import type { Racer, RankingView } from './ranking'
import styles from './RankRaceChart.module.css'

/**
 * Kept outside the component so that its reference is stable: an inline function would be a new
 * one on each render and make the query library combine the results again. A query without data
 * counts as an empty trend, which keeps the positions aligned.
 */
const combineTrends = (results: UseQueryResult<DataList<LeadershipTrendPoint>>[]) => ({
  trends: results.map(({ data }) => data?.data ?? []),
  isLoading: results.some(({ isLoading }) => isLoading),
})

interface RankRaceChartProps {
  kind: RankingView
  metric: MetricKey
  /** The leader first. */
  entities: Racer[]
  scope: RankingScope
}

export function RankRaceChart({ kind, metric, entities, scope }: RankRaceChartProps) {
  const { t } = useTranslation()
  // The index of the legend item under the pointer, which is also the index of its line; null when
  // there is none.
  const [hovered, setHovered] = useState<number | null>(null)
  const { trends, isLoading } = useQueries({
    queries: entities.map(({ id }) => trendQuery(kind, id, scope)),
    combine: combineTrends,
  })

  const axis = useMemo(() => raceAxis(trends), [trends])
  // An entity without points still gets a value for each event of the axis, so its line stays flat
  // at zero.
  const lines = useMemo(
    () => entities.map((entity, index) => ({ ...entity, values: raceSeries(trends[index] ?? [], axis, metric) })),
    [entities, trends, axis, metric],
  )
  // Hovering rebuilds the data alone, because colours and widths live there; the axis, series and
  // options are reused.
  const data = useMemo(() => raceData(axis, lines, hovered), [axis, lines, hovered])
  const options = useMemo(() => raceOptions(axis, metric), [axis, metric])

  // These returns must stay below the hooks, which have to run in the same order on each render.
  // One trend still loading holds back the whole chart.
  if (isLoading) return <LoadingState className={styles.waiting} />
  if (axis.length === 0) return <EmptyState icon={null} title={t('leadership.no_data')} />

  return (
    <div className={styles.race}>
      <Typography tag="p" type="s-body" color="tertiary">
        {t('leadership.race_hint')}
      </Typography>
      <Chart type="line" height={300} data={data} options={options} label={t('leadership.compare')} />
      <ul className={styles.legend}>
        {lines.map(({ id, name, values }, index) => (
          <li
            key={id}
            className={cx(styles.item, hovered !== null && hovered !== index && styles.faded)}
            onPointerEnter={() => setHovered(index)}
            onPointerLeave={() => setHovered(null)}
          >
            <span className={styles.swatch} style={{ background: seriesColor(index) }} />
            <Typography type="s-body" color="secondary" truncate>
              {name}
            </Typography>
            <Typography type="s-strong" noWrap>
              {formatMetric(metric, values.at(-1) ?? 0)}
            </Typography>
          </li>
        ))}
      </ul>
    </div>
  )
}
