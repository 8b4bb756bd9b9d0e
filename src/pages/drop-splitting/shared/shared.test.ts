/*
 * Checks the opening date range and the shortening of currency names. The range cases run with the
 * clock and the time zone pinned, because the expected days depend on both.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest'
import { toIsoDate } from '@/utils/dates'
import { abbreviateCurrencyName } from './abbreviateCurrencyName'
import { defaultDropSplitRange } from './useDropSplittingFilters'

// West of Greenwich, midnight UTC is still the evening before.
beforeAll(() => void vi.stubEnv('TZ', 'America/Los_Angeles'))
afterAll(() => void vi.unstubAllEnvs())
afterEach(() => void vi.useRealTimers())

// A null in the expected pair means that no day is left to share. In the last case the first
// event, 1 April, lies after today, so the start falls back to 6 March.
test.each([
  ['after the last period', '2025-03-10', '2025-01-01', ['2025-03-11', '2025-03-20']],
  ['today alone, whatever the hour the period ended', '2025-03-19T23:59:59', undefined, ['2025-03-20', '2025-03-20']],
  ['after a period that ended at midnight UTC', '2025-03-10T00:00:00.000Z', undefined, ['2025-03-11', '2025-03-20']],
  ['empty when today is shared', '2025-03-20', undefined, [null, null]],
  ['from the first event', undefined, '2025-01-01T00:00:00Z', ['2025-01-01', '2025-03-20']],
  ['two weeks without events', undefined, undefined, ['2025-03-06', '2025-03-20']],
  ['two weeks before the first event', undefined, '2025-04-01', ['2025-03-06', '2025-03-20']],
])('default range: %s', (_, lastPeriodEnd, firstEvent, expected) => {
  // Months count from zero: this is nine in the morning of 20 March, local time.
  vi.setSystemTime(new Date(2025, 2, 20, 9))
  const { start, end } = defaultDropSplitRange(lastPeriodEnd, firstEvent)
  expect([start, end].map((day) => day && toIsoDate(day))).toEqual(expected)
})

test.each([
  ['Gold', 'Gold'],
  [' blood   Coin ', 'BCs'],
])('currency name %j', (name, short) => expect(abbreviateCurrencyName(name)).toBe(short))
