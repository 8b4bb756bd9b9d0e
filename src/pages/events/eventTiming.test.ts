/*
 * Checks event states around their day and clock boundaries, the localized date label, and the
 * countdown before and after its target.
 */
import { expect, test } from 'vitest'
import { i18n } from '@/locales/i18n'
import { getEventTiming, splitCountdown } from './eventTiming'

/**
 * Starts ten minutes before midnight, so twenty minutes later the event already counts as past.
 */
const event = { date: '2025-05-05', time: '23:50' }

// The first moment is less than three full days before the start, yet May 2 to May 5 counts as 3.
test.each([
  ['2025-05-02T23:59', 'upcoming', 'In 3 days'],
  ['2025-05-04T00:00', 'upcoming', 'Tomorrow'],
  ['2025-05-05T23:49', 'today', 'Today'],
  ['2025-05-05T23:50', 'live', 'Going on'],
  ['2025-05-06T00:10', 'past', 'Finished'],
])('seen at %s the event is %s', (now, state, stateLabel) => {
  expect(getEventTiming(event, i18n.t, 'en', new Date(now))).toMatchObject({
    state,
    stateLabel,
    dateLabel: 'Mon, May 5',
  })
})

test('the day is named in the given language, with a capital', () => {
  expect(getEventTiming(event, i18n.t, 'uk').dateLabel).toBe('Пн, 5 травня')
})

test('a countdown splits the time left and stops at zero', () => {
  const target = new Date('2025-05-05T03:04:05Z')
  expect(splitCountdown(target, Date.parse('2025-05-03T00:00Z'))).toEqual({ days: 2, hours: 3, minutes: 4, seconds: 5 })
  expect(splitCountdown(target, Date.parse('2025-05-06T00:00Z'))).toEqual({ days: 0, hours: 0, minutes: 0, seconds: 0 })
})
