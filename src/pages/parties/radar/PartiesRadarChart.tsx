/*
 * Loads the statistics of the parties, draws the selected ones on a radar and lists those with
 * events in a legend whose buttons add or remove a shape. The report goes through comparedParties
 * first, which also fixes the colours, so a party keeps its colour whether or not it is selected.
 * The selection is kept as ids and starts as a random draw. The totals under the legend come
 * straight from the report and don't follow the selection.
 */
import { safeRatio } from '@tarnwick/common'
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { partiesApi } from '@/api/parties'
import { queryKeys } from '@/api/queryKeys'
import type { PartiesStatisticsReport } from '@/api/records/partyStatistics'
import { Card } from '@/components/Card/Card'
import { StatCard } from '@/components/Card/StatCard'
import { Typography } from '@/components/Typography/Typography'
import { formatAbbreviated } from '@/utils/numbers'
import { ComparisonRadar } from './ComparisonRadar'
import { LegendItem } from './LegendItem'
import styles from './PartiesRadarChart.module.css'
import { PartiesRadarChartSkeleton } from './PartiesRadarChartSkeleton'
import { comparedParties, randomSelection } from './radarSeries'

export function PartiesRadarChart() {
  const { t } = useTranslation()
  const { data: report, isLoading } = useQuery({
    queryKey: queryKeys.partiesStatistics.all,
    queryFn: () => partiesApi.getAllStatistics(),
  })
  // The memo keeps one array for one report, so the memo of the selected parties below holds too.
  const parties = useMemo(() => comparedParties(report?.parties ?? []), [report])

  // An unchanged answer keeps its identity in the cache, so only new figures draw a new selection.
  const [selectedFor, setSelectedFor] = useState<PartiesStatisticsReport>()
  const [selectedIds, setSelectedIds] = useState<number[]>([])
  // Setting state while rendering makes React run the component again before its children, so the
  // old selection isn't painted with the new report. Storing the report is what ends the loop: on
  // the next run both sides are equal.
  if (selectedFor !== report) {
    setSelectedFor(report)
    if (parties.length > 0) setSelectedIds(randomSelection(parties))
  }
  const selected = useMemo(() => parties.filter(({ partyId }) => selectedIds.includes(partyId)), [parties, selectedIds])

  // The early returns stand after the hooks, which must run in the same order on each render.
  if (isLoading) return <PartiesRadarChartSkeleton />
  if (parties.length === 0) return null

  // A new id goes to the end of the list, which changes nothing on screen because the selected
  // parties are filtered in legend order.
  const toggle = (id: number) =>
    setSelectedIds((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]))
  // The ratio shown is that of the summed kills and deaths, not a mean of the parties' ratios.
  const totals = report?.totals

  return (
    <Card padding="m" className={styles.panel}>
      <Typography tag="h2" type="m-strong">
        {t('parties.overview.radar.title')}
      </Typography>
      <ComparisonRadar parties={selected} />
      <Typography tag="p" type="xs-body" color="tertiary" align="center">
        {t('parties.overview.radar.hint')}
      </Typography>
      <div className={styles.legend}>
        {parties.map((party) => (
          <LegendItem
            key={party.partyId}
            party={party}
            isSelected={selectedIds.includes(party.partyId)}
            onToggle={toggle}
          />
        ))}
      </div>
      {totals && (
        <>
          <Typography tag="h3" type="s-strong" color="secondary" className={styles.totalsTitle}>
            {t('parties.overview.radar.total_stats')}
          </Typography>
          <div role="list" className={styles.pairs}>
            <StatCard
              stat="kills"
              value={formatAbbreviated(totals.totalKills)}
              label={t('parties.overview.radar.kills')}
            />
            <StatCard
              stat="deaths"
              value={formatAbbreviated(totals.totalDeaths)}
              label={t('parties.overview.radar.deaths')}
            />
            <StatCard
              stat="kd"
              value={safeRatio(totals.totalKills, totals.totalDeaths).toFixed(2)}
              label={t('parties.overview.radar.kd')}
            />
            <StatCard
              stat="damage"
              value={formatAbbreviated(totals.totalDamage)}
              label={t('parties.overview.radar.damage')}
            />
          </div>
        </>
      )}
    </Card>
  )
}
