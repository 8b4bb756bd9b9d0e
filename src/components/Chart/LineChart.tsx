/*
 * Turns one or more series of labelled points into the data and options of `Chart`. Both objects
 * are memoised, because `Chart` updates the drawn chart whenever either is a new object. A caller
 * that builds `datasets` anew on each render therefore causes an update each time.
 */
import type { ChartData } from 'chart.js'
import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { Chart } from './Chart'
import styles from './Chart.module.css'
import { type ChartPoint, lineChartOptions, lineDatasetStyle, SERIES_COLORS } from './chartConfig'

export interface LineSeries {
  label?: string
  color?: string
  data: readonly ChartPoint[]
}

interface LineChartProps {
  /** The first series names the categories. */
  datasets: readonly LineSeries[]
  title?: string
  height?: number
  showGrid?: boolean
  showFill?: boolean
  className?: string
}

/** @public The kit's chart for several series over shared labels. */
export function LineChart({
  datasets,
  title,
  height = 300,
  showGrid = true,
  showFill = true,
  className,
}: LineChartProps) {
  const { t } = useTranslation()
  // A single series needs no legend and no colour marks in the tooltip to tell it apart.
  const hasSeveral = datasets.length > 1

  // Labels come from the first series alone, so the others must list their points in the same
  // order. A seventh series without a colour gets index 6 % 6 = 0 and starts the palette again.
  const data = useMemo<ChartData<'line'>>(
    () => ({
      labels: datasets[0]?.data.map((point) => point.label) ?? [],
      datasets: datasets.map((series, index) => ({
        label: series.label ?? t('common.chart.series', { number: index + 1 }),
        data: series.data.map((point) => point.value),
        ...lineDatasetStyle(series.color ?? SERIES_COLORS[index % SERIES_COLORS.length] ?? SERIES_COLORS[0], showFill),
      })),
    }),
    [datasets, showFill, t],
  )
  const options = useMemo(
    () => lineChartOptions({ showGrid, showLegend: hasSeveral, showTooltipColors: hasSeveral }),
    [showGrid, hasSeveral],
  )

  return (
    <div className={cx(styles.figure, className)}>
      {title && <Typography type="s-strong">{title}</Typography>}
      <Chart type="line" data={data} options={options} label={title} height={height} />
    </div>
  )
}
