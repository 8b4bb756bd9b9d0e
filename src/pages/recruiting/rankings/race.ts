import { safeRatio } from '@tarnwick/common'
import type { LeadershipTrendPoint } from '@/api/leadership'
import { type BattleStats, sumStats } from '@/utils/numbers'
import type { MetricKey } from './metrics'

export type RaceEvent = Pick<LeadershipTrendPoint, 'eventId' | 'label' | 'date'>

/** Every event that any of the trends has, by date; events of one day stay in order of first appearance. */
export function raceAxis(trends: LeadershipTrendPoint[][]): RaceEvent[] {
  const events = new Map(trends.flat().map(({ eventId, label, date }) => [eventId, { eventId, label, date }]))
  return [...events.values()].toSorted((a, b) => a.date.localeCompare(b.date))
}

const metricValue = (metric: MetricKey, totals: BattleStats) =>
  metric === 'kda' ? safeRatio(totals.kills, totals.deaths) : totals[metric]

/** The running total at each event of the axis. KDA is the ratio of the sums, never a sum of ratios. */
export function raceSeries(trend: LeadershipTrendPoint[], axis: RaceEvent[], metric: MetricKey): number[] {
  let totals = sumStats([])
  return axis.map(({ eventId }) => {
    totals = sumStats([totals, trend.find((point) => point.eventId === eventId) ?? {}])
    return metricValue(metric, totals)
  })
}
