/*
 * Feeds buildDisplayRows one small report, with three parties in two types plus totals, and checks
 * the order of the rows that come back. Comparing keys is enough for that: positive numbers are
 * parties, strings are types and -1 is the total.
 */
import { expect, test } from 'vitest'
import { i18n } from '@/locales/i18n'
import { buildDisplayRows } from './displayRows'

const figures = (partyTypeId: number | null, totalKills: number, totalDeaths: number) => ({
  partyTypeId,
  partyTypeTitle: null,
  partyTypeIcon: null,
  totalKills,
  totalDeaths,
  eventCount: 1,
  totalDamage: 0,
  totalPveDamage: 0,
  avgDamage: 0,
  avgPveDamage: 0,
})
const party = (partyId: number, ...rest: Parameters<typeof figures>) => ({
  ...figures(...rest),
  partyId,
  partyTitle: '',
  partyLeaderNickname: null,
  isActive: true,
})

const report = {
  parties: [party(1, 4, 20, 10), party(2, null, 12, 0), party(3, 4, 30, 5)],
  partyTypes: [
    { ...figures(4, 50, 15), partyCount: 2 },
    { ...figures(null, 12, 0), partyCount: 1 },
  ],
  totals: figures(null, 62, 15),
}

// By kd, party 3 has 30/5 = 6 and party 1 has 20/10 = 2, while party 2, with 12 kills and no
// deaths, must rank above both.
test.each([
  [undefined, false, [1, 2, 3, -1]],
  [{ key: 'kd', direction: 'desc' }, false, [2, 3, 1, -1]],
  [{ key: 'totalKills', direction: 'asc' }, false, [2, 1, 3, -1]],
  [{ key: 'kd', direction: 'desc' }, true, ['type-0', 2, 'type-4', 3, 1, -1]],
] as const)('sort %j, grouped %s', (sort, groupByType, keys) => {
  expect(buildDisplayRows(report, { sort, groupByType }, i18n.t).map(({ key }) => key)).toEqual(keys)
})

test('no total without rows', () => {
  expect(buildDisplayRows({ ...report, parties: [] }, { groupByType: false }, i18n.t)).toEqual([])
})
