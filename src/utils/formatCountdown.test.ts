/*
 * Pins the rounding up to whole seconds and the floor at zero.
 */
import { expect, test } from 'vitest'
import { formatCountdown } from './formatCountdown'

test.each([
  [300_000, '5:00'],
  [59_001, '1:00'],
  [1, '0:01'],
  [-1500, '0:00'],
])('%d ms read as %s', (ms, text) => expect(formatCountdown(ms)).toBe(text))
