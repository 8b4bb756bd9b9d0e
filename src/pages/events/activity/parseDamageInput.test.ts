/*
 * Checks `parseDamageInput` against a table of typed texts: suffixes from both keyboards, halves
 * rounded up, and unreadable input giving 0.
 */
import { expect, test } from 'vitest'
import { parseDamageInput } from './parseDamageInput'

test.each([
  ['1,5kk', 1_500_000],
  [' 250K ', 250_000],
  // Cyrillic letters.
  ['1,5кк', 1_500_000],
  ['250К', 250_000],
  ['0.5 k', 500],
  ['0.5005k', 501],
  ['2.5', 3],
  ['1.5.3k', 1500],
  ['1 500', 0],
  ['-5', 0],
  ['1,000,000', 0],
  ['1kkk', 0],
  ['..', 0],
  ['', 0],
])('"%s" reads as %d', (text, damage) => expect(parseDamageInput(text)).toBe(damage))
