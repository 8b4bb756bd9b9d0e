/*
 * Checks which event takes the hero and which parties survive a cut roster. The time is passed in
 * as a number, so the real clock plays no part.
 */
import { expect, test } from 'vitest'
import type { ClanEvent, DivisionParty } from '@/api/records/event'
import { chooseHeroEvent } from './heroEvent'
import { type HeroRosterGroup, pickHeroParties } from './roster'

const at = (id: number, time: string): ClanEvent => ({ id, time, date: '2025-05-05', title: '', clanEventTypeId: id })

// The edge is 45 minutes: event 1 stays at 20:45 and yields at 20:46. At 21:00 a 20:15 start is
// too old to take over, a 20:16 start is not.
test.each([
  ['20:45', [at(2, '22:00')], 1],
  ['20:46', [at(1, '20:00'), at(2, '22:00')], 2],
  ['20:46', [], 1],
  ['21:00', [at(2, '20:15')], 1],
  ['21:00', [at(2, '20:15'), at(3, '20:16')], 3],
])('hero at %s after an event at 20:00 (case %#)', (time, upcoming, heroId) => {
  expect(chooseHeroEvent(at(1, '20:00'), upcoming, new Date(`2025-05-05T${time}`).getTime())?.id).toBe(heroId)
})

const entry = (id: number): DivisionParty => ({ id, partyId: id, status: 'PENDING', party: { id, title: '' } })
const groups: HeroRosterGroup[] = [
  { tier: 'DIVISION_1', parties: [1, 2].map(entry) },
  { tier: 'DIVISION_2', parties: [3].map(entry) },
  { tier: 'DIVISION_4', parties: [4, 5].map(entry) },
]

// Party 5 sits at index 4, beyond the limit of three, so it takes the place of party 3 and
// DIVISION_2 disappears.
test.each([
  [undefined, { DIVISION_1: [1, 2], DIVISION_2: [3] }],
  [3, { DIVISION_1: [1, 2], DIVISION_2: [3] }],
  [5, { DIVISION_1: [1, 2], DIVISION_4: [5] }],
])('a roster of three for a member of party %s', (ownPartyId, shown) => {
  const picked = pickHeroParties(groups, ownPartyId, 3)
  expect(Object.fromEntries(picked.map(({ tier, parties }) => [tier, parties.map(({ id }) => id)]))).toEqual(shown)
})
