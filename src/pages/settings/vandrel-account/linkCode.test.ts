/*
 * Checks what advanceLinkCode makes of a waiting code: kept, spent, expired or given its baseline.
 */
import { expect, test } from 'vitest'
import { advanceLinkCode } from './linkCode'

const waiting = { code: 'ABCD1234', expiresAt: 1000, knownIds: [1, 2] }

// toBe asks for the very same object, because useLinkCode sets its state whenever the result is
// not identical. The last case has now equal to expiresAt: the limit itself already counts as
// expired.
test.each([
  ['a known device is removed', [{ id: 1 }], 0, waiting],
  ['a new device shows', [{ id: 1 }, { id: 3 }], 0, undefined],
  ['the time is up', [{ id: 1 }], 1000, undefined],
])('a link code when %s', (_case, devices, now, after) => expect(advanceLinkCode(waiting, devices, now)).toBe(after))

test('without an earlier list, the first one read is the baseline', () => {
  expect(advanceLinkCode({ ...waiting, knownIds: undefined }, [{ id: 1 }, { id: 2 }], 0)).toEqual(waiting)
})
