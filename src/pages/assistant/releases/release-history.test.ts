/*
 * Checks the shipped release history itself as well as the functions that read it. Some
 * expectations name real versions from the history, so they depend on those entries staying in it.
 */
import { expect, test } from 'vitest'
import { APP_VERSION } from '@/utils/config'
import { formatReleaseDate, getReleaseText, ReleaseChangeType, releaseHistory, releasesSince } from './release-history'

const versionsSince = (version: string | undefined) => releasesSince(version).map((entry) => entry.version)

test('the history begins with the running version and goes strictly back', () => {
  expect(releaseHistory[0]?.version).toBe(APP_VERSION)
  // Each version must have exactly the entries above it as newer ones: none for index 0, the first
  // two for index 2. A duplicate or misplaced version breaks this.
  releaseHistory.forEach(({ version }, index) => expect(releasesSince(version)).toEqual(releaseHistory.slice(0, index)))
  const dates = releaseHistory.map(({ date }) => date)
  // Dates written as year, month, day sort correctly as text. Two releases on the same day are
  // allowed.
  expect(dates).toEqual(dates.toSorted().toReversed())
})

test('every change has a known type, and a translated text has all three languages', () => {
  for (const { type, description, items = [] } of releaseHistory.flatMap(({ changes }) => changes)) {
    expect(Object.values(ReleaseChangeType)).toContain(type)
    for (const text of [description, ...items].filter((each) => typeof each !== 'string')) {
      // The comparison covers the order of the keys too, so each text has to list its languages in
      // this order.
      expect(Object.keys(text)).toEqual(['en', 'uk', 'ru'])
    }
  }
})

test.each([undefined, '', '99.0.0'])('nothing is new after %j', (seen) => expect(versionsSince(seen)).toEqual([]))

test('parts compare as numbers, and a missing or odd one counts as 0', () => {
  // The history runs from new to old, so the last entry is the oldest one that is still newer.
  // Compared as text, "2.10.0" would come before "2.8.1"; as numbers, 10 is above 8.
  expect(versionsSince('2.8.1').at(-1)).toBe('2.10.0')
  expect(versionsSince('2.17').at(-1)).toBe('2.17.1')
  expect(versionsSince('2.17.x').at(-1)).toBe('2.17.1')
})

test('texts and dates fall back to English', () => {
  const text = { en: 'New', uk: '', ru: 'Новое' }
  expect(['uk', 'ru', 'de'].map((language) => getReleaseText(text, language))).toEqual(['New', 'Новое', 'New'])
  // "de" has no locale of its own here, so the date takes the English form.
  expect(formatReleaseDate('2026-12-04', 'de')).toBe('Dec 4, 2026')
})
