/*
 * Pins down the boundaries of attainment and the difference between the clan's and the party's
 * figures.
 */
import { expect, test } from 'vitest'
import { attainment, countComplete, scopePointsOf } from './scores'

// A weight of 0 is treated as 1, which is why 0.5 is partial there.
test.each([
  [2, 2, 'complete'],
  [1, 0, 'complete'],
  [0.5, 0, 'partial'],
  [0, 0, 'missing'],
  [null, 2, 'missing'],
])('%s of weight %s is %s', (value, weight, expected) => expect(attainment(value, weight)).toBe(expected))

// 79.9 falls just short of the threshold; 1.5 and 2 add up to 3.5, with null skipped.
test('each view has its own score and points', () => {
  const row = {
    user: { id: 1, nickname: 'Wren', isMain: true, boostPoints: 7, boostScore: 79.9, partyBoostScore: 80 },
    sections: [{ attributes: [1.5, null, 2].map((numericValue, id) => ({ id, numericValue })) }],
  }
  expect([countComplete([row], 'clan'), countComplete([row], 'party')]).toEqual([0, 1])
  expect([scopePointsOf(row, 'clan'), scopePointsOf(row, 'party')]).toEqual([7, 3.5])
})
