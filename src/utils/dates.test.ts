import { afterEach, describe, expect, test, vi } from 'vitest'
import { i18n, loadTranslator } from '@/locales/i18n'
import { longDayLabel, relativeDayLabel, relativeTime, timeAgo } from './dateLabels'
import {
  DATE_FORMATS,
  DAY_MS,
  daysUntil,
  deadlineUrgency,
  formatDate,
  HOUR_MS,
  startOfWeek,
  toDate,
  toDay,
  toIsoDate,
} from './dates'

const t = i18n.getFixedT('en')

afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllEnvs()
})

describe.each([
  ['America/Los_Angeles', '04/03/2025 17:00'],
  ['Europe/Kyiv', '05/03/2025 03:00'],
])('in %s', (zone, oneAmUtc) => {
  test('a date without a time stays on its day, and a moment is shown in local time', () => {
    vi.stubEnv('TZ', zone)
    expect(formatDate('2025-03-05T01:00:00Z', DATE_FORMATS.DATE_TIME)).toBe(oneAmUtc)
    expect(formatDate('2025-03-05')).toBe('05/03/2025')
    expect(toIsoDate(toDate('2025-03-05'))).toBe('2025-03-05')
    const days = ['2025-03-05', '2025-03-05T00:00:00Z', '2025-03-05T00:00:00.000+00:00', '2025-03-05T12:00:00']
    expect(days.map((day) => toIsoDate(toDay(day)))).toEqual(days.map(() => '2025-03-05'))
    expect(toIsoDate(startOfWeek(toDate('2025-03-09')))).toBe('2025-03-03')
    expect([longDayLabel('2025-03-05'), longDayLabel('2025-03-05', t)]).toEqual([
      'Wednesday, March 5',
      'Wednesday, March 5',
    ])
  })

  test('days ago are counted in midnights', () => {
    vi.stubEnv('TZ', zone)
    vi.setSystemTime(new Date('2025-03-12T00:30:00'))
    const labels = ['2025-03-13', '2025-03-11T23:50:00', '2025-03-06', '2025-03-05'].map((day) =>
      relativeDayLabel(day, t),
    )
    expect(labels).toEqual(['Today', 'Yesterday', '6 days ago', '05/03/2025'])
  })
})

test.each([
  ['en', 'Saturday, December 27'],
  ['uk', 'Субота, 27 грудня'],
  ['ru', 'Суббота, 27 декабря'],
] as const)('a day in %s is written as %s', async (language, label) => {
  expect(longDayLabel('2025-12-27', await loadTranslator(language))).toBe(label)
})

test.each([null, undefined, '', 'soon', '2025-13-40'])('%j is shown as a dash', (value) => {
  const labels = [
    formatDate(value),
    longDayLabel(value, t),
    relativeDayLabel(value, t),
    relativeTime(value),
    timeAgo(value, t),
  ]
  expect(new Set(labels)).toEqual(new Set(['—']))
})

test.each([
  [-HOUR_MS, 0, 'urgent'],
  [3 * DAY_MS, 3, 'urgent'],
  [3 * DAY_MS + 1, 4, 'warning'],
  [7 * DAY_MS + 1, 8, 'normal'],
])('a deadline %s ms ahead', (ahead, days, urgency) => {
  vi.setSystemTime(0)
  expect([daysUntil(ahead), deadlineUrgency(ahead)]).toEqual([days, urgency])
})

test.each([
  [-HOUR_MS, 'now', 'Just now'],
  [60_000, '1 minute ago', '1 min ago'],
  [DAY_MS - 1, '23 hours ago', '23 hours ago'],
  [47 * HOUR_MS, 'yesterday', '1 day ago'],
  [7 * DAY_MS, '7 days ago', '08/01/2025'],
])('%s ms ago', (elapsed, ...labels) => {
  vi.setSystemTime(new Date('2025-01-15T12:00:00'))
  const moment = Date.now() - elapsed
  expect([relativeTime(moment), timeAgo(moment, t)]).toEqual(labels)
})
