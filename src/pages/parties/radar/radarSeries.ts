/*
 * Turns rows of party statistics into what the radar draws. Rows are first filtered, ordered and
 * coloured by comparedParties; some of the result is then picked, at first by randomSelection, and
 * radarSeries scales that pick to percentages. The axes therefore depend on the parties passed in,
 * while the colours were settled before the pick.
 */
import type { PartyStatisticsRow } from '@/api/records/partyStatistics'

const PARTIES_RADAR_COLORS = [
  '#00f0ff #10b981 #f59e0b #ef4444 #8b5cf6 #ec4899 #06b6d4 #84cc16 #f97316 #6366f1',
  '#14b8a6 #eab308 #e11d48 #a855f7 #22c55e #0ea5e9 #f43f5e #8b5a2b #7c3aed #059669',
  '#d946ef #0891b2 #65a30d #ea580c #4f46e5 #2dd4bf #ca8a04 #be123c #9333ea #16a34a',
  '#38bdf8 #fb7185 #a3e635 #c084fc #34d399 #f472b6 #22d3ee #bef264 #fb923c #818cf8',
  '#5eead4 #fbbf24 #f87171 #a78bfa #4ade80 #e879f9 #67e8f9 #d9f99d #fdba74 #a5b4fc',
].flatMap((row) => row.split(' '))

const RADAR_INITIAL_SELECTION = 3
/**
 * The best party on an axis reaches 100 / 1.2, about 83 percent, and not the rim.
 */
const RADAR_AXIS_HEADROOM = 1.2
const AXES = ['totalKills', 'totalDeaths', 'totalDamage'] as const

type RadarRow = Pick<PartyStatisticsRow, 'partyId' | 'partyTitle' | 'eventCount' | (typeof AXES)[number]>

export interface ComparedParty extends RadarRow {
  color: string
}

/** The parties that have fought, most kills first. The place in this order gives the colour. */
export function comparedParties(rows: readonly RadarRow[]): ComparedParty[] {
  return rows
    .filter((row) => row.eventCount > 0)
    .toSorted((a, b) => b.totalKills - a.totalKills)
    .map((row, place) => ({ ...row, color: PARTIES_RADAR_COLORS[place % PARTIES_RADAR_COLORS.length] ?? '' }))
}

/**
 * The lots are drawn before sorting, so that comparisons stay consistent. With fewer than three
 * parties it returns them all.
 */
export function randomSelection(parties: readonly ComparedParty[]): number[] {
  return parties
    .map(({ partyId }) => ({ partyId, lot: Math.random() }))
    .toSorted((a, b) => a.lot - b.lot)
    .slice(0, RADAR_INITIAL_SELECTION)
    .map(({ partyId }) => partyId)
}

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)

/** Each axis is scaled to the best of the given parties; the largest shape comes first. */
export function radarSeries(parties: readonly ComparedParty[]) {
  // The floor of 1 keeps the divisor above zero when the parties have nothing on an axis.
  const axisMaximum = (axis: (typeof AXES)[number]) =>
    Math.max(1, ...parties.map((party) => party[axis])) * RADAR_AXIS_HEADROOM
  return parties
    .map((party) => ({
      label: party.partyTitle,
      color: party.color,
      values: AXES.map((axis) => party[axis]),
      points: AXES.map((axis) => (party[axis] / axisMaximum(axis)) * 100),
    }))
    .toSorted((a, b) => sum(b.points) - sum(a.points))
}
