/*
 * Draws one line and marks the point its owner has selected. The selection lives with the owner: a
 * click reports through `onSelect`, and the `selectedIndex` that comes back restyles the points
 * and fills the caption under the chart. Data and options are memoised, since `Chart` updates
 * whenever either is a new object.
 */
import type { ChartData, ChartOptions } from 'chart.js'
import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { Chart } from './Chart'
import styles from './Chart.module.css'
import { CHART_PALETTE, type ChartPoint, lineChartOptions, lineDatasetStyle } from './chartConfig'

export interface LineChartWithSelectionProps {
  data: readonly ChartPoint[]
  title?: string
  /** Without it the chart fills the height its container gives it. */
  height?: number
  color?: string
  selectedIndex?: number | null
  onSelect?: (index: number, point: ChartPoint) => void
  showGrid?: boolean
  showFill?: boolean
  className?: string
}

export function LineChartWithSelection({
  data,
  title,
  height,
  color = CHART_PALETTE.primary,
  selectedIndex = null,
  onSelect,
  showGrid = true,
  showFill = true,
  className,
}: LineChartWithSelectionProps) {
  const { t } = useTranslation()
  // An index past the end of `data` also gives undefined, so the caption is left out.
  const selected = selectedIndex === null ? undefined : data[selectedIndex]

  const chartData = useMemo<ChartData<'line'>>(() => {
    // Builds one value per point, as Chart.js accepts arrays for point options. With three points
    // and `selectedIndex` 1, `perPoint(8, 4)` gives [4, 8, 4].
    const perPoint = <Value,>(picked: Value, other: Value) =>
      data.map((_, index) => (index === selectedIndex ? picked : other))
    // The shared style is spread first, so that the per-point arrays below replace its single
    // values.
    const series = {
      ...lineDatasetStyle(color, showFill),
      data: data.map((point) => point.value),
      pointRadius: perPoint(8, 4),
      pointBackgroundColor: perPoint(CHART_PALETTE.textPrimary, color),
      pointBorderColor: perPoint(color, CHART_PALETTE.bg800),
      pointBorderWidth: perPoint(3, 2),
      pointHoverRadius: 8,
      pointHoverBorderWidth: 3,
    }
    return { labels: data.map((point) => point.label), datasets: [series] }
  }, [data, color, showFill, selectedIndex])

  const options = useMemo<ChartOptions<'line'>>(
    () => ({
      ...lineChartOptions({ showGrid }),
      // The shared options use index mode without `intersect`, so a click beside a dot still finds
      // the point at that position. A click that finds none leaves `hit` undefined and reports
      // nothing.
      onClick: (_, [hit]) => {
        const point = hit && data[hit.index]
        if (point) onSelect?.(hit.index, point)
      },
    }),
    [showGrid, data, onSelect],
  )

  return (
    <div className={cx(styles.figure, height === undefined && styles.tall, className)}>
      {title && <Typography type="s-strong">{title}</Typography>}
      <Chart type="line" data={chartData} options={options} label={title} height={height} />
      {selected && (
        <div className={styles.selection}>
          <Typography type="xs-midi" color="secondary">
            {t('common.chart.selected')}
          </Typography>
          <Typography type="s-strong">{`${selected.label} — ${selected.value}`}</Typography>
        </div>
      )}
    </div>
  )
}
