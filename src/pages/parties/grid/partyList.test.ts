/*
 * Pins the list helpers at their edges: how a missing discharge group is sorted and filtered, and
 * when a card shows a dash.
 */
import { expect, test } from 'vitest'
import { cardFigures, dischargeGroupsOf, inDischargeGroup, NO_DISCHARGE_GROUP } from './partyList'

// Of the seven rows, no filter keeps 7, '2' keeps the two 2s, and the none filter keeps 0, null
// and undefined.
test('groups sort as numbers; 0, null and absent all mean none', () => {
  const parties = [10, 2, 0, null, undefined, 1, 2].map((dischargeGroup) => ({ dischargeGroup }))
  expect(dischargeGroupsOf(parties)).toEqual([1, 2, 10])
  expect([undefined, '2', NO_DISCHARGE_GROUP].map((filter) => inDischargeGroup(parties, filter).length)).toEqual([
    7, 2, 3,
  ])
})

// 1000 damage over 3 events is 333.33, rounded to 333.
test.each([
  [undefined, { kd: '-', damage: '-' }],
  [
    { allKills: 12, allDeaths: 0, pvpDamage: 900, eventCount: 0 },
    { kd: '12.00', damage: '-' },
  ],
  [
    { allKills: 7, allDeaths: 3, pvpDamage: 1000, eventCount: 3 },
    { kd: '2.33', damage: '333' },
  ],
])('card figures of %j', (statistics, figures) => expect(cardFigures({ statistics })).toEqual(figures))
