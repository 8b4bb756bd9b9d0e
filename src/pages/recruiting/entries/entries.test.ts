/*
 * Checks the numbers on the status tabs and the choice of an applicant's name.
 */
import { expect, test } from 'vitest'
import { applicantName } from './applicant'
import { STATUS_FILTERS, statusFilterCount } from './statuses'

test('each tab counts its statuses and hides a zero', () => {
  // REJECTED is left out on purpose of the sum: a missing count adds 0. OPEN gives 2 + 1 + 1 = 4,
  // and ALL gives 4 + 3 + 0 = 7.
  const counts = { NEW: 2, VIEWED: 1, CONTACTED: 1, ACCEPTED: 3, WITHDRAWN: 0 }
  expect(STATUS_FILTERS.map((filter) => statusFilterCount(filter, counts))).toEqual([4, 3, undefined, undefined, 7])
})

test.each([
  [' Wren ', 'wren', 'Wren'],
  ['  ', '@wren', '@wren'],
  [null, 'wren', '@wren'],
  ['', null, undefined],
])('nickname %j and username %j give the name %j', (nickname, username, name) => {
  expect(applicantName({ nickname, username })).toBe(name)
})
