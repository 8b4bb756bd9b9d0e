/*
 * Draws a party's average performance, and its current week when there is one, as overlaid radar
 * shapes with a legend. One `series` list drives the datasets, the tooltip texts and the legend,
 * which keeps their order in step. Points are scaled to percentages of each axis for drawing,
 * while the tooltips show the real figures.
 */
import type { ChartData, ChartOptions } from 'chart.js'
import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import type { SparsePerformance } from '@/api/records/partyStatistics'
import { Chart } from '@/components/Chart/Chart'
import { STAT_CHART_COLORS } from '@/components/Chart/chartColors'
import { radarScale } from '@/components/Chart/chartConfig'
import { Typography } from '@/components/Typography/Typography'
import { PERFORMANCE_AXES, performancePoints, performanceTexts } from './performance'
import styles from './PerformanceRadar.module.css'

/**
 * `alpha` is a pair of hex digits appended to `color` for the fill, 33 being 20% opacity, so the
 * colour has to be in six-digit hex form.
 */
const CURRENT_WEEK = {
  labelKey: 'my_party.stats.current_week',
  color: STAT_CHART_COLORS.primary,
  alpha: '33',
  dashed: false,
  pointRadius: 4,
} as const
const AVERAGE = {
  labelKey: 'my_party.stats.average',
  color: STAT_CHART_COLORS.secondary,
  alpha: '1a',
  dashed: true,
  pointRadius: 3,
} as const

interface PerformanceRadarProps {
  average: SparsePerformance
  currentWeek?: SparsePerformance | null
}

export function PerformanceRadar({ average, currentWeek }: PerformanceRadarProps) {
  const { t } = useTranslation()
  // The current week comes first because Chart.js draws the first dataset on top, so the average
  // does not cover it.
  const series = useMemo(
    () => [...(currentWeek ? [{ ...CURRENT_WEEK, figures: currentWeek }] : []), { ...AVERAGE, figures: average }],
    [average, currentWeek],
  )

  const chart = useMemo(() => {
    // Each series is scaled against all those drawn, so both shapes share the same axis ends and
    // can be compared. With 160 and 80 kills the axis ends at 200, and the points lie at 80 and
    // 40.
    const drawn = series.map(({ figures }) => figures)
    const texts = drawn.map(performanceTexts)
    const data: ChartData<'radar'> = {
      labels: PERFORMANCE_AXES.map(({ labelKey }) => t(labelKey)),
      datasets: series.map(({ labelKey, figures, color, alpha, dashed, pointRadius }) => ({
        label: t(labelKey),
        data: performancePoints(figures, drawn),
        fill: true,
        borderColor: color,
        borderWidth: 2,
        borderDash: dashed ? [5, 5] : [],
        backgroundColor: color + alpha,
        pointBackgroundColor: color,
        pointRadius,
      })),
    }
    const scale = radarScale()
    const options: ChartOptions<'radar'> = {
      scales: {
        r: { ...scale, startAngle: 45, pointLabels: { ...scale.pointLabels, font: { size: 11, weight: 500 } } },
      },
      plugins: {
        tooltip: {
          callbacks: {
            // The dataset holds scaled points, so the default label would show those; the real
            // figure is looked up by series and axis instead.
            label: ({ dataset, datasetIndex, dataIndex }) => `${dataset.label}: ${texts[datasetIndex]?.[dataIndex]}`,
          },
        },
      },
    }
    return { data, options }
  }, [series, t])

  return (
    <div aria-hidden className={styles.radar}>
      <Chart type="radar" {...chart} height={220} />
      <div className={styles.legend}>
        {series.map(({ labelKey, color, dashed }) => (
          <span key={labelKey} className={styles.entry}>
            <span
              className={styles.sample}
              style={{ borderTopColor: color, borderTopStyle: dashed ? 'dashed' : 'solid' }}
            />
            <Typography type="xs-body" color="secondary">
              {t(labelKey)}
            </Typography>
          </span>
        ))}
      </div>
    </div>
  )
}
