/*
 * Checks the rules of the ranking and race helpers that are easy to break: order among ties, who
 * may race, running totals and the look of a hovered line. The helpers are called directly on
 * small hand-made rows, without rendering or requests.
 */
import { expect, test } from 'vitest'
import { i18n } from '@/locales/i18n'
import { raceAxis, raceSeries } from './race'
import { raceData } from './raceChart'
import { memberEntity, racersOf, rankEntries } from './ranking'

const NO_DAMAGE = { pvpDamage: 0, pveDamage: 0 }

const member = (userId: number | null, nickname: string, kills: number) =>
  memberEntity({ userId, nickname, class: null, kills, deaths: 0, kda: 0, ...NO_DAMAGE }, i18n.t)

const point = (eventId: number, day: number, kills: number, deaths = 0) => ({
  eventId,
  label: 'Siege',
  date: `2025-03-0${day}`,
  kills,
  deaths,
  ...NO_DAMAGE,
})

test('ties keep their order, and a nickname of digits is ranked but never raced', () => {
  // The member with 9 kills has no id, so it takes place 1 but is left out of the race.
  const ranking = rankEntries([member(1, 'Ash', 5), member(null, '2', 9), member(2, 'Bay', 5)], 'kills')
  expect(ranking.map(({ place, entry }) => `${place} ${entry.name}`)).toEqual(['1 2', '2 Ash', '3 Bay'])
  expect(racersOf(ranking).map(({ name }) => name)).toEqual(['Ash', 'Bay'])
})

test('lines are running totals over the events of all racers', () => {
  // Events 3 and 2 share a day, and 3 comes first because its trend is listed first. The last KDA
  // is 6 kills over 3 deaths, hence 2; before that there are no deaths and the kills themselves
  // are the ratio.
  const late = [point(3, 2, 4), point(4, 3, 2, 3)]
  const axis = raceAxis([late, [point(2, 2, 1), point(1, 1, 1)]])
  expect(axis.map(({ eventId }) => eventId)).toEqual([1, 3, 2, 4])
  expect(raceSeries(late, axis, 'kills')).toEqual([0, 4, 4, 6])
  expect(raceSeries(late, axis, 'kda')).toEqual([0, 4, 4, 2])
})

test('a hovered line comes forward in its own colour', () => {
  const lines = ['A', 'B', 'C'].map((name) => ({ name, values: [] }))
  // Index 2 takes the second grey, since the greys start at index 1.
  expect(raceData([], lines, 2).datasets.map((line) => [line.borderColor, line.borderWidth, line.order])).toEqual([
    ['#2a3644', 2, 0],
    ['#2a3644', 2, 1],
    ['#8a99ad', 3, -1],
  ])
})
