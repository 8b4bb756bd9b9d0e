/*
 * Checks the report's figures: the padding with event columns, the class bonuses set against the
 * amount, and the points of a score.
 */
import { expect, test } from 'vitest'
import { classBonusOverflow, eventEntries, eventPoints } from './figures'

// Each row holds the width, the hidden columns, the number of events, then the expected columns
// and placeholders. Ten events at 1200 px stay ten, without placeholders.
test.each([
  [0, [], 3, 7, 4],
  [1200, ['eventAttendance'], 0, 7, 7],
  [1500, [], 3, 9, 6],
  [1200, ['boostScore', 'pointsMultiplier'], 0, 8, 8],
  [1200, [], 10, 10, 0],
])('event columns at %i px, hiding %j, with %i events', (width, hiddenColumns, events, columns, placeholders) => {
  const cmsList = Array.from({ length: events }, (_, id) => ({ id, date: '2025-03-01', type: 'Siege' }))
  const entries = eventEntries({ cmsList, hiddenColumns }, width)
  expect(entries).toHaveLength(columns)
  expect(entries.filter(({ eventType }) => eventType === 'empty')).toHaveLength(placeholders)
})

// 299 falls one short of the bonuses and reports their sum, 300 covers them exactly, and 0 counts
// as no amount entered.
test.each([
  [0, undefined],
  [299, 300],
  [300, undefined],
])('class bonuses of 300 against an amount of %i', (amount, overflow) => {
  expect(classBonusOverflow([{ classBonusGold: 100 }, { classBonusGold: 200 }], amount)).toBe(overflow)
})

test('a score without points counts heads, but a score of 0 stays 0', () => {
  const score = {
    id: 1,
    clanEventId: 1,
    people: 9,
    bonus: 1,
    borrowedMembersCount: 2,
    kills: 0,
    deaths: 0,
    pvpDamage: 0,
  }
  expect([eventPoints(score), eventPoints({ ...score, points: 0 })]).toEqual([8, 0])
})
