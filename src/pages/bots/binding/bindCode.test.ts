/*
 * Checks that a pending code needs a value and an expiry that is either absent or still ahead.
 */
import { expect, test } from 'vitest'
import { isCodePending } from './bindCode'

test.each([
  ['A1', null, true],
  ['A1', '2999-01-01T00:00:00Z', true],
  ['A1', '2020-01-01T00:00:00Z', false],
  [null, '2999-01-01T00:00:00Z', false],
])('code %s until %s is pending: %s', (code, expiresAt, pending) =>
  expect(isCodePending(code, expiresAt)).toBe(pending),
)
