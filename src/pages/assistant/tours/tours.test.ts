/*
 * Checks the tours where types cannot: how pages are matched, that translations exist, and what a
 * stored tour is resumed as.
 */
import { TourId } from '@tarnwick/common'
import { expect, test, vi } from 'vitest'
import { i18n, switchLanguage } from '@/locales/i18n'
import { pageMatches, stepTextKey, tourSteps } from './tourSteps'

test.each([
  ['/events', '/events', '?page=2', true],
  ['/events', '/events/5', '', false],
  ['/my-party', '/my-party-activity', '', false],
  ['/profile?tab=a#top', '/profile', '?x=1&tab=a', true],
  ['/profile?tab=a', '/profile', '?tab=b', false],
])('the step %s at %s%s: %s', (page, path, query, matches) => expect(pageMatches(page, path, query)).toBe(matches))

// Compares with an empty list and not a count, so a failure names the missing keys.
test('every step has its text', async () => {
  await switchLanguage('en')
  const keys = Object.values(TourId).flatMap((tour) => tourSteps[tour].map((_, step) => stepTextKey(tour, step)))
  expect(keys.filter((key) => !i18n.exists(key))).toEqual([])
})

// ADD_MEMBER has steps 0 to 2, so 9 is dropped. "constructor" is inherited by every plain object
// and must not pass as a tour.
test.each([
  ['{"tour":"ADD_MEMBER","step":1}', { tour: 'ADD_MEMBER', step: 1 }],
  ['{"tour":"ADD_MEMBER","step":9}', undefined],
  ['{"tour":"constructor","step":0}', undefined],
  ['{', undefined],
])('resumes from %s', async (stored, state) => {
  // The store reads the storage once, on import, so the value must be there before a fresh copy is
  // loaded.
  sessionStorage.setItem('vokra::tour', stored)
  vi.resetModules()
  const { tourStore } = await import('./tourStore')
  expect(tourStore.get()).toEqual(state)
})
