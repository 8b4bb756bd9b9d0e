/*
 * Runs the formatter over partial, complete and overlong codes and a recovery code, comparing the
 * exact text.
 */
import { expect, test } from 'vitest'
import { formatTwoFactorCode } from './formatTwoFactorCode'

test.each([
  ['123 ', '123'],
  ['1234', '123 4'],
  ['12345 6', '123 456'],
  ['123 4567', '123 4567'],
  ['1234567', '1234567'],
  ['AAAAA-22222', 'AAAAA-22222'],
])('"%s" shows as "%s"', (typed, shown) => expect(formatTwoFactorCode(typed)).toBe(shown))
