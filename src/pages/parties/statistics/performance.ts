import type { SparsePerformance } from '@/api/records/partyStatistics'

/** An axis never ends below its floor, so that a quiet party does not fill the radar. */
export const PERFORMANCE_AXES = [
  { field: 'kills', floor: 100, labelKey: 'my_party.stats.kills' },
  { field: 'deaths', floor: 100, labelKey: 'my_party.stats.deaths' },
  { field: 'kdRatio', floor: 2, labelKey: 'my_party.stats.kd_ratio' },
  { field: 'pvpDamage', floor: 5000, labelKey: 'my_party.stats.pvp_damage' },
] as const

const HEADROOM = 1.25

/** Where `figures` lie, from 0 to 100, on axes that have room for every series drawn. */
export function performancePoints(figures: SparsePerformance, drawn: readonly SparsePerformance[]): number[] {
  return PERFORMANCE_AXES.map(({ field, floor }) => {
    const maximum = Math.max(floor, ...drawn.map((series) => series[field] ?? 0)) * HEADROOM
    return ((figures[field] ?? 0) / maximum) * 100
  })
}

export function performanceTexts(figures: SparsePerformance): string[] {
  return PERFORMANCE_AXES.map(({ field }) => {
    const figure = figures[field] ?? 0
    return field === 'kdRatio' ? figure.toFixed(2) : Math.round(figure).toLocaleString()
  })
}
