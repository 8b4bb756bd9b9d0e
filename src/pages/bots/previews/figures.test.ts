/*
 * Checks how the preview figures are grouped into weeks and how parties are ranked, with small
 * builders that fill in the fields a case does not care about.
 */
import { expect, test } from 'vitest'
import { clanTrend, rankClanWeek, weekOf } from './figures'

const stats = (kills: number, pvpDamage = 0) => ({ kills, deaths: 1, pvpDamage, pveDamage: 0 })
const point = (date: string, kills: number) => ({ eventId: 1, label: '', date, ...stats(kills) })
const party = (title: string, kills: number, pvpDamage: number, kda: number) => ({
  partyId: 1,
  title,
  leaderNickname: null,
  partyTypeIcon: '' as const,
  kda,
  ...stats(kills, pvpDamage),
})

// Both March points fall in the week of Monday the 9th and add up to 5, but a single week makes no
// trend. The point on Sunday 22 February belongs to the 16th, and the weeks without points are
// filled with zeros.
test('a trend needs points in two weeks, and then has five rows', () => {
  const week = weekOf('2026-03-15')
  const thisWeek = [point('2026-03-09', 2), point('2026-03-15', 3)]
  expect(clanTrend(thisWeek, week)).toEqual([])
  expect(clanTrend([...thisWeek, point('2026-02-22', 7)], week).map(({ monday, kills }) => [monday, kills])).toEqual([
    ['2026-02-09', 0],
    ['2026-02-16', 7],
    ['2026-02-23', 0],
    ['2026-03-02', 0],
    ['2026-03-09', 5],
  ])
})

// Idle has the highest ratio, 9, but no kills or damage, so it wins no title even when it is the
// only party.
test('damage breaks a tie in kills, and a title needs something to show for it', () => {
  const ranking = rankClanWeek([party('Idle', 0, 0, 9), party('Owls', 4, 10, 2), party('Vanguard', 4, 20, 2)], [])
  expect(ranking.parties.map(({ title }) => title)).toEqual(['Vanguard', 'Owls', 'Idle'])
  expect(ranking.bestKd?.title).toBe('Vanguard')
  expect(rankClanWeek([party('Idle', 0, 0, 9)], [])).toMatchObject({ bestKd: undefined, mostDamage: undefined })
})
