import { expect, test } from 'vitest'
import { formatCountdown, isCodePending } from './bindCode'

test.each([
  [300_000, '5:00'],
  [59_001, '1:00'],
  [1, '0:01'],
])('%d ms read as %s', (ms, text) => expect(formatCountdown(ms)).toBe(text))

test.each([
  ['A1', null, true],
  ['A1', '2999-01-01T00:00:00Z', true],
  ['A1', '2020-01-01T00:00:00Z', false],
  [null, '2999-01-01T00:00:00Z', false],
])('code %s until %s is pending: %s', (code, expiresAt, pending) =>
  expect(isCodePending(code, expiresAt)).toBe(pending),
)
