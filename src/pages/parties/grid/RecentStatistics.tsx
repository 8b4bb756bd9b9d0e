/*
 * Fetches the last few months of one party's statistics and shows them as a weekly line chart
 * above four totals. A single query feeds both halves: the chart maps each week to the metric
 * picked in the tabs, while the totals sum over all the weeks and ignore the tab. Switching tabs
 * therefore only recomputes the points and never fetches again.
 */
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { partiesApi } from '@/api/parties'
import { queryKeys } from '@/api/queryKeys'
import { StatCard } from '@/components/Card/StatCard'
import { STAT_CHART_COLORS } from '@/components/Chart/chartColors'
import { LazyLineChartWithSelection } from '@/components/Chart/LazyLineChartWithSelection'
import { Spinner } from '@/components/Spinner/Spinner'
import { Tabs } from '@/components/Tabs/Tabs'
import { Typography } from '@/components/Typography/Typography'
import { formatAbbreviated, sumStats } from '@/utils/numbers'
import styles from './PartyCardPopover.module.css'
import { ratioOrDash } from './partyList'

/**
 * Used for both the request and the heading, so the period named on screen stays the one that was
 * asked for.
 */
const POPOVER_STATISTICS_MONTHS = 3
/**
 * The order here is the order of the tabs. The as const keeps the literal names, which type the
 * metric state and let it index labels, totals and the chart colours.
 */
const METRICS = ['kills', 'deaths', 'kd', 'pvpDamage'] as const

export function RecentStatistics({ partyId }: { partyId: number }) {
  const { t } = useTranslation()
  const [metric, setMetric] = useState<(typeof METRICS)[number]>('kills')
  const { data, isLoading } = useQuery({
    queryKey: queryKeys.partyPopoverStatistics.byParty(partyId),
    // The month count is sent as a string and is not part of the query key, which holds only the
    // party id.
    queryFn: () =>
      partiesApi.getStatistics({ params: { id: partyId }, query: { months: String(POPOVER_STATISTICS_MONTHS) } }),
  })
  // Stays undefined until data arrives. Both uses below fall back to an empty list, which gives no
  // points and sums over nothing.
  const weeks = data?.weeklyStats
  // K/D is read from the weekly averages because a ratio cannot be taken from totals as a plain
  // field; the other three metrics are keys of totals.
  const points = useMemo(
    () =>
      (weeks ?? []).map(({ week, averages, totals }) => ({
        label: week,
        value: metric === 'kd' ? averages.kdRatio : totals[metric],
      })),
    [weeks, metric],
  )
  // The K/D card divides the summed kills by the summed deaths rather than averaging weekly
  // ratios. Weeks of 10/5 and 2/4 give 12/9, shown as 1.33, where averaging 2.00 and 0.50 would
  // give 1.25.
  const sums = sumStats((weeks ?? []).map((week) => week.totals))
  const labels = {
    kills: t('parties.detail.kills'),
    deaths: t('parties.detail.deaths'),
    kd: 'K/D',
    pvpDamage: t('parties.detail.pvp_damage'),
  }

  // The placeholder covers two cases: a spinner while the first load runs, and the no-data text
  // once it has ended without weeks.
  return (
    <div className={styles.section}>
      <Typography type="xs-strong" color="tertiary" uppercase>
        {t('parties.detail.statistics_period', { months: POPOVER_STATISTICS_MONTHS })}
      </Typography>
      <Tabs
        size="s"
        fullWidth
        items={METRICS.map((value) => ({ value, label: labels[value] }))}
        value={metric}
        onChange={setMetric}
      />
      <div className={styles.chart}>
        {points.length > 0 ? (
          <LazyLineChartWithSelection
            data={points}
            height={120}
            color={STAT_CHART_COLORS[metric === 'kd' ? 'total' : metric]}
          />
        ) : (
          <div className={styles.placeholder}>
            {isLoading ? (
              <Spinner size="s" />
            ) : (
              <Typography type="s-body" color="tertiary">
                {t('parties.chart.no_data')}
              </Typography>
            )}
          </div>
        )}
      </div>
      <div role="list" className={styles.pairs}>
        <StatCard stat="kills" value={formatAbbreviated(sums.kills)} label={labels.kills} />
        <StatCard stat="deaths" value={formatAbbreviated(sums.deaths)} label={labels.deaths} />
        <StatCard stat="kd" value={ratioOrDash(sums.kills, sums.deaths)} label={labels.kd} />
        <StatCard stat="damage" value={formatAbbreviated(sums.pvpDamage)} label={labels.pvpDamage} />
      </div>
    </div>
  )
}
