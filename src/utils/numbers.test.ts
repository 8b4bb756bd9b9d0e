/*
 * Pins how typed numbers are read and how amounts are written, in full and in three short forms.
 */
import { expect, test } from 'vitest'
import { formatAbbreviated, formatAbbreviatedShort, formatCompact, formatNumber, readNumberText } from './numbers'

// The pair of "1,500" rows shows the limit at work: with a maximum of 1000 the comma groups
// thousands, with 999 it can only be a decimal sign.
test.each<[string, string | undefined, max?: number]>([
  ['1,5', '1.5'],
  ['0,25', '0.25'],
  ['-2,75', '-2.75'],
  ['15,', '15.'],
  ['1 500 000,00', '1500000.00'],
  ['1\u00a0500\u00a0000,5', '1500000.5'],
  ['1\u202f500\u202f000', '1500000'],
  ['1,500,000', '1500000'],
  ['1,500,000.25', '1500000.25'],
  ['1,500', '1500', 1000],
  ['1,500', '1.500', 999],
  ['0,125', '0.125'],
  ['-,125', '-.125'],
  ['1,5000', '1.5000'],
  ['', ''],
  ['1,5,', undefined],
  ['1.500,00', undefined],
  ['5-', undefined],
  ['12a', undefined],
])('%j is read as %j with a maximum of %s', (text, plain, max) => expect(readNumberText(text, max)).toBe(plain))

test.each([
  [1234567.891, 2, '1 234 567.89'],
  [1234.56789, 4, '1 234.5679'],
  [-1234, 0, '-1 234'],
  [0.5, 0, '1'],
  [-0.2, 0, '0'],
  [null, 2, '0'],
])('%s with %s decimals', (value, decimals, text) => expect(formatNumber(value, decimals)).toBe(text))

// 999 990 would round to "1000.0K", so it moves up a unit. Nothing lies above B, so 1e12 stays
// "1000.0B". Negative values reach no unit and are written plainly.
test.each([
  [999, '999', '999', '999'],
  [1000, '1.0K', '1K', '1k'],
  [2500, '2.5K', '2.5K', '2.5k'],
  [999_990, '1.0M', '1M', '1kk'],
  [2_345_678, '2.3M', '2.3M', '2.3kk'],
  [1e12, '1000.0B', '1000B', '1000000kk'],
  [-5000, '-5000', '-5000', '-5000'],
])('%s in short forms', (value, ...texts) => {
  expect([formatAbbreviated(value), formatAbbreviatedShort(value), formatCompact(value)]).toEqual(texts)
})

test('thresholds, gaps and rounding into the next unit', () => {
  expect(formatAbbreviated(25_000, 1, 100_000)).toBe('25 000')
  expect(formatAbbreviated(undefined)).toBe('-')
  // 999.6 rounds to 1000 before the unit is chosen, so "1000" never appears.
  expect(formatCompact(999.6)).toBe('1k')
})
