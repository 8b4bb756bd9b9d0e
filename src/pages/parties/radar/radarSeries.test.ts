/*
 * Checks which parties are compared, in what order and colour, and how their figures become points
 * on the axes.
 */
import { expect, test } from 'vitest'
import { comparedParties, radarSeries } from './radarSeries'

const row = (partyId: number, totalKills: number, eventCount = 1) => ({
  partyId,
  partyTitle: `P${partyId}`,
  totalKills,
  totalDeaths: 0,
  totalDamage: 600,
  eventCount,
})

test('parties that fought are ordered by kills, and the colours wrap after fifty', () => {
  // Party 2 has the most kills but no events, so it drops out; 1 and 4 tie and keep their input
  // order.
  expect(comparedParties([row(1, 5), row(2, 99, 0), row(3, 9), row(4, 5)]).map(({ partyId }) => partyId)).toEqual([
    3, 1, 4,
  ])
  const colors = comparedParties(Array.from({ length: 51 }, (_, id) => row(id, 1))).map(({ color }) => color)
  expect(new Set(colors).size).toBe(50)
  expect(colors[50]).toBe(colors[0])
})

test('axes scale to the best party while the tooltip keeps the real values', () => {
  const series = radarSeries(comparedParties([row(1, 30), row(2, 60)]))
  // For kills, 60 / (60 * 1.2) gives 83 and 30 / 72 gives 42.
  expect(series.map(({ points }) => points.map(Math.round))).toEqual([
    [83, 0, 83],
    [42, 0, 83],
  ])
  expect(series[1]?.values).toEqual([30, 0, 600])
})
