/*
 * Checks the scaling behind the radar and the member bars, including the floors and the minimum
 * bar length.
 */
import { expect, test } from 'vitest'
import { memberBars } from './metrics'
import { performancePoints } from './performance'

test('radar axes end at their floor or a quarter above the larger series', () => {
  const average = { kills: 10, deaths: 3, kdRatio: 1.5, pvpDamage: 1000 }
  // All four figures are below their floors, so the floors set the scale: 10 kills on an axis
  // ending at 125 give 8, and a ratio of 1.5 on one ending at 2.5 gives 60.
  expect(performancePoints(average, [average])).toEqual([8, 2.4, 60, 16])
  const drawn = [
    { ...average, kills: 200 },
    { ...average, kills: 120 },
  ]
  expect(drawn.map((figures) => performancePoints(figures, drawn)[0])).toEqual([80, 48])
})

test('bars are shares of the best member and never vanish', () => {
  const members = [2, 8, 0].map((kills) => ({ nickname: `M${kills}`, kills, deaths: 0, pvpDamage: 0, pveDamage: 0 }))
  expect(memberBars(members, 'kd').map(({ percent }) => percent)).toEqual([100, 25, 2])
  expect(memberBars(members, 'deaths').map(({ percent }) => percent)).toEqual([2, 2, 2])
})
