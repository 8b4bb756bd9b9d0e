/*
 * Draws the compared parties as overlapping shapes on a radar of kills, deaths and damage.
 * `radarSeries` supplies `points` for plotting and `values` for the tooltip, matched by index.
 */
import type { ChartData, ChartOptions } from 'chart.js'
import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import { Chart } from '@/components/Chart/Chart'
import { CHART_PALETTE, radarScale, translucent } from '@/components/Chart/chartConfig'
import { formatAbbreviated } from '@/utils/numbers'
import { type ComparedParty, radarSeries } from './radarSeries'

export function ComparisonRadar({ parties }: { parties: readonly ComparedParty[] }) {
  const { t } = useTranslation()

  // Rebuilt when `parties` changes identity, so a caller that passes a new array on each render
  // defeats the memo.
  const chart = useMemo(() => {
    const series = radarSeries(parties)
    // This order must match that of `points` and `values` in each series, as only the index links
    // them.
    const labels = (['kills', 'deaths', 'damage'] as const).map((axis) => t(`parties.overview.radar.${axis}`))
    const data: ChartData<'radar'> = {
      labels,
      datasets: series.map(({ label, color, points }) => ({
        label,
        data: points,
        fill: true,
        borderColor: color,
        borderWidth: 2,
        backgroundColor: translucent(color),
        pointRadius: 3,
        pointBackgroundColor: color,
        pointBorderColor: CHART_PALETTE.bg900,
        pointBorderWidth: 1,
      })),
    }
    const scale = radarScale()
    const options: ChartOptions<'radar'> = {
      scales: { r: { ...scale, pointLabels: { ...scale.pointLabels, font: { size: 9 } } } },
      plugins: {
        tooltip: {
          // Keeps a single entry when several points are hit at once, which fits the title naming
          // just one party.
          filter: (_, index) => index === 0,
          callbacks: {
            title: ([item]) => item?.dataset.label ?? '',
            // Shows the value behind the point, not the plotted one: `dataIndex` 1 gives the
            // deaths label with `values[1]`, or 0 if that's missing.
            label: ({ datasetIndex, dataIndex }) =>
              `${labels[dataIndex]}: ${formatAbbreviated(series[datasetIndex]?.values[dataIndex] ?? 0)}`,
          },
        },
      },
    }
    return { data, options }
  }, [parties, t])

  return <Chart type="radar" {...chart} height={220} label={t('parties.overview.radar.title')} />
}
