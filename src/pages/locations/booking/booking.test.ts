/*
 * Tests the time arithmetic, the free windows, the booking checks and the merging of new claims as
 * plain functions that are given the present as an argument. Most cases build their times in the
 * machine's own zone through `at` and share 10:03 as `NOW`, a moment off the five-minute grid, so
 * that rounding shows. The clock-change cases set a zone of their own.
 */
import { DEFAULT_SPOT_SETTINGS, type SpotRole } from '@tarnwick/common'
import { afterEach, expect, test, vi } from 'vitest'
import type { SpotClaim } from '@/api/records/spot'
import { addBookedClaims } from './bookedClaims'
import { bookableWindows, checkBooking } from './bookingChecks'
import { freeWindows, spotStatus } from './claims'
import { defaultBookingWindow, resolveTimeRange } from './time'

const at = (time: string, day = 15) => new Date(`2025-01-${day}T${time}`).getTime()
const NOW = at('10:03')

const claim = (from: string, to: string, role: SpotRole = 'FARM', partyId = 1): SpotClaim => ({
  id: 1,
  partyId,
  partyName: 'Owls',
  partyIcon: null,
  claimedByNickname: 'Wren',
  releasedByNickname: null,
  role,
  startedAt: new Date(at(from)).toISOString(),
  endsAt: new Date(at(to)).toISOString(),
  confirmedAt: null,
  isOverride: false,
})

// 10:00 is only three minutes past and becomes now, while 09:50 is thirteen minutes past and moves
// to the next day. Equal texts give a full day, because the end is sought from just after the
// start.
test.each([
  ['10:00', '11:00', NOW, at('11:00')],
  ['09:50', '10:30', at('09:50', 16), at('10:30', 16)],
  ['23:00', '01:00', at('23:00'), at('01:00', 16)],
  ['12:00', '12:00', at('12:00'), at('12:00', 16)],
])('the range typed as %s to %s', (from, to, start, end) => {
  expect(resolveTimeRange(from, to, NOW)).toEqual({ start, end })
})

afterEach(() => vi.unstubAllEnvs())

// Both ends are rounded down to the grid, but the start then resolves to now. At 23:58 the form
// offers 23:55 to 00:55, which leaves 57 minutes.
test.each([
  ['just before midnight', '2025-01-15T23:58:00+02:00', 57],
  ['just after midnight', '2025-01-16T00:01:00+02:00', 59],
  ['before the clocks go forward', '2025-03-30T02:32:00+02:00', 58],
  ['in the hour that will be repeated', '2025-10-26T03:32:00+03:00', 58],
  ['in the repeated hour', '2025-10-26T03:32:00+02:00', 58],
])('the form offers the coming hour %s', (_, time, minutes) => {
  // The code under test reads the calendar in the process's zone, so the clock changes exist only
  // with this set.
  vi.stubEnv('TZ', 'Europe/Kyiv')
  const now = Date.parse(time)
  const { from, to } = defaultBookingWindow(undefined, now)
  expect(resolveTimeRange(from, to, now)).toEqual({ start: now, end: now + minutes * 60_000 })
})

test('a gap that is too short is no free window', () => {
  expect(freeWindows({ claims: [claim('11:03', '12:00'), claim('10:20', '11:00')] }, NOW, 5)).toEqual([
    { start: NOW, end: at('10:20') },
    { start: at('12:00'), end: null },
  ])
})

// A window that starts now rounds down, to 10:00; a later one rounds up, so 12:02 becomes 12:05
// and does not run into the claim before it. The second case is cut short by the claim at 10:30.
test.each([
  [[], '10:00', '11:00'],
  [[claim('10:30', '12:00')], '10:00', '10:30'],
  [[claim('09:00', '12:02')], '12:05', '13:00'],
])('the form starts on the first free window (%#)', (claims, from, to) => {
  expect(defaultBookingWindow(bookableWindows({ claims }, NOW, false)[0], NOW)).toEqual({ from, to })
})

// Starts are inclusive and ends exclusive: at 10:03 the claim until 10:03 is over and the one from
// 10:03 is running.
test.each([
  ['free', [claim('10:00', '11:00', 'DEFF', 2), claim('09:00', '10:03')]],
  ['busy', [claim('10:03', '11:00')]],
  ['own', [claim('10:00', '11:00'), claim('10:00', '11:00', 'DEFF', 2)]],
])('a spot is %s to party 2', (status, claims) => expect(spotStatus({ claims }, NOW, 2)).toBe(status))

test('a claim taken now counts from its slot, and a deff blocks only a rotation', () => {
  const spot = { claims: [claim('10:30', '12:00', 'DEFF')] }
  // From 10:03 to 11:00 is 57 minutes, but counted from the slot at 10:00 it is the 60 required.
  // Until 10:55 it is 55, which is too short for a claim; a rotation has no such minimum.
  const check = (to: string, isRotation: boolean) =>
    checkBooking(spot, { from: '10:00', to }, NOW, isRotation, { ...DEFAULT_SPOT_SETTINGS, minClaimMinutes: 60 })
  expect(check('11:00', false)).toMatchObject({ isTooShort: false, overlaps: false })
  expect(check('10:55', false)).toMatchObject({ isTooShort: true })
  expect(check('10:55', true)).toMatchObject({ isTooShort: false, overlaps: true })
})

test('a rotation adds its pieces in turns, but for those that a read has brought', () => {
  const range = { startsAt: new Date(at('11:00')).toISOString(), endsAt: new Date(at('14:00')).toISOString() }
  const booking = { ...range, firstPartyId: 1, secondPartyId: 2, swapMinutes: 120 }
  const claims = addBookedClaims([claim('11:00', '13:00')], booking, { nickname: 'Wren', parties: [] }, NOW)
  expect(claims.map(({ role, partyId, endsAt }) => [role, partyId, Date.parse(endsAt)])).toEqual([
    ['FARM', 1, at('13:00')],
    ['DEFF', 2, at('13:00')],
    ['FARM', 2, at('14:00')],
    ['DEFF', 1, at('14:00')],
  ])
  // Each new id is derived from the length of the list so far, here -2, -3 and -4 beside the claim
  // with id 1.
  expect(new Set(claims.map(({ id }) => id)).size).toBe(4)
})
