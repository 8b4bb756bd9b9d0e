/*
 * Turns funnel stages and weekly figures into Chart.js data for a ring and a line chart. Options
 * live at module level and keep their identity between renders, and the data is memoized, so a
 * render with the same input hands the chart the same objects.
 */
import type { ChartData, ChartOptions } from 'chart.js'
import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import type { RecruitmentWeek } from '@/api/records/recruiting'
import { Chart } from '@/components/Chart/Chart'
import { CHART_PALETTE } from '@/components/Chart/chartConfig'
import { RECRUITING_STATISTICS_COLORS, type FunnelStage } from './figures'

const TOOLTIP = { backgroundColor: 'rgba(0, 0, 0, 0.8)', padding: 12, cornerRadius: 8 }
/**
 * Shared by both axes of the weekly chart; precision 0 keeps the ticks at whole numbers, as the
 * chart counts people.
 */
const AXIS = {
  grid: { color: 'rgba(255, 255, 255, 0.05)' },
  ticks: { color: 'rgba(255, 255, 255, 0.5)', precision: 0 },
}

const SEGMENT_OPTIONS: ChartOptions<'doughnut'> = { cutout: '64%', plugins: { tooltip: TOOLTIP } }
/**
 * With no events to listen to, the placeholder ring shows no tooltip for its made-up value.
 */
const EMPTY_RING_OPTIONS: ChartOptions<'doughnut'> = { ...SEGMENT_OPTIONS, events: [] }
/**
 * A single value of 1 takes up the whole circle, whereas a ring of zeros would have no visible
 * arc.
 */
const EMPTY_RING: ChartData<'doughnut'> = {
  datasets: [{ data: [1], backgroundColor: CHART_PALETTE.bg500, borderWidth: 0 }],
}

/**
 * Index mode without intersect shows the tooltip for the week nearest the pointer, without having
 * to hit a point.
 */
const WEEKLY_OPTIONS: ChartOptions<'line'> = {
  interaction: { mode: 'index', intersect: false },
  plugins: { tooltip: TOOLTIP },
  scales: { x: AXIS, y: { ...AXIS, beginAtZero: true } },
}

export function SegmentChart({ stage: { title, segments } }: { stage: FunnelStage }) {
  // Recomputed when the segments array is a new object, even with equal contents, so the memo
  // helps only if the caller keeps its stages between renders.
  const data = useMemo<ChartData<'doughnut'>>(
    () => ({
      labels: segments.map(({ label }) => label),
      datasets: [
        {
          data: segments.map(({ count }) => count),
          backgroundColor: segments.map(({ color }) => color),
          borderWidth: 0,
        },
      ],
    }),
    [segments],
  )
  // One positive count is enough for the real chart. The placeholder is given no label, so the
  // stage title is not attached to a meaningless ring.
  return segments.some(({ count }) => count > 0) ? (
    <Chart type="doughnut" data={data} options={SEGMENT_OPTIONS} label={title} />
  ) : (
    <Chart type="doughnut" data={EMPTY_RING} options={EMPTY_RING_OPTIONS} />
  )
}

export function WeeklyChart({ weeks }: { weeks: RecruitmentWeek[] }) {
  const { t } = useTranslation()
  // A week without a name gets an empty label, which keeps labels and points lined up by index.
  // The translator is a dependency because the dataset label is translated.
  const data = useMemo<ChartData<'line'>>(
    () => ({
      labels: weeks.map(({ week }) => week ?? ''),
      datasets: [
        {
          label: t('telegram_bots.recruitment.stats.candidates'),
          data: weeks.map(({ member }) => member.count),
          borderColor: RECRUITING_STATISTICS_COLORS.purple,
          backgroundColor: 'rgba(139, 92, 246, 0.1)',
          fill: true,
          tension: 0.4,
          pointRadius: 4,
          pointBackgroundColor: RECRUITING_STATISTICS_COLORS.purple,
        },
      ],
    }),
    [weeks, t],
  )
  return (
    <Chart type="line" data={data} options={WEEKLY_OPTIONS} label={t('telegram_bots.recruitment.stats.weekly_trend')} />
  )
}
