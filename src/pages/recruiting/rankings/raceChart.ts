/*
 * Turns race series into the data and options of a Chart.js line chart. The leader at index 0 has
 * the primary colour and the rest are grey, until a hovered index brings one line forward and
 * fades the others. The same axis must be given to both builders, since tooltips find their event
 * by the index of the point.
 */
import type { ChartData, ChartOptions } from 'chart.js'
import { CHART_FONT, CHART_PALETTE } from '@/components/Chart/chartConfig'
import { DATE_FORMATS, formatDate } from '@/utils/dates'
import { formatMetric, type MetricKey } from './metrics'
import type { RaceEvent } from './race'

const GREYS = ['#a0aec0', '#8a99ad', '#74839a', '#5f6e84']
const FADED = '#2a3644'

/**
 * The greys start at index 1 and repeat after four: index 4 takes the last grey and index 5 the
 * first again.
 */
export const seriesColor = (index: number) => (index === 0 ? CHART_PALETTE.primary : GREYS[(index - 1) % GREYS.length])

const dayOf = ({ date }: RaceEvent) => formatDate(date, DATE_FORMATS.DATE_MONTH)

export function raceData(
  axis: RaceEvent[],
  lines: { name: string; values: number[] }[],
  hovered: number | null,
): ChartData<'line'> {
  // Chart.js draws a lower order on top, so the leader lies over the rest until a hovered line
  // takes -1. The thicker border follows the same rule: with nothing hovered it goes to index 0.
  return {
    labels: axis.map(dayOf),
    datasets: lines.map(({ name, values }, index) => {
      const color = hovered === null || hovered === index ? seriesColor(index) : FADED
      return {
        label: name,
        data: values,
        borderColor: color,
        backgroundColor: color,
        borderWidth: index === (hovered ?? 0) ? 3 : 2,
        tension: 0.3,
        // A single event makes no line, so only then do the points show.
        pointRadius: axis.length === 1 ? 4 : 0,
        pointHoverRadius: 4,
        order: index === hovered ? -1 : index,
      }
    }),
  }
}

export function raceOptions(axis: RaceEvent[], metric: MetricKey): ChartOptions<'line'> {
  const ticks = { color: CHART_PALETTE.textMuted, font: { size: CHART_FONT.size.s } }
  return {
    interaction: { mode: 'index', intersect: false },
    plugins: {
      tooltip: {
        bodyColor: CHART_PALETTE.textSecondary,
        // Puts the largest value first in the tooltip, so its order can differ from that of the
        // legend.
        itemSort: (a, b) => (b.parsed.y ?? 0) - (a.parsed.y ?? 0),
        callbacks: {
          // The tooltip may have no items, in which case the title stays empty.
          title: ([item]) => {
            const event = item && axis[item.dataIndex]
            return event ? `${event.label} · ${dayOf(event)}` : ''
          },
          label: ({ dataset, parsed }) =>
            ` ${dataset.label}: ${parsed.y === null ? '—' : formatMetric(metric, parsed.y)}`,
        },
      },
    },
    scales: {
      x: {
        grid: { display: false },
        border: { display: false },
        ticks: { ...ticks, maxTicksLimit: 8, maxRotation: 0 },
      },
      y: {
        beginAtZero: true,
        grid: { color: CHART_PALETTE.bg600 },
        border: { display: false },
        ticks: { ...ticks, maxTicksLimit: 5, callback: (value) => formatMetric(metric, Number(value)) },
      },
    },
  }
}
