/*
 * Checks how raw extraction results become review items: which of several screenshots of a party
 * wins, which results get saved, and how member rows are filled up and counted.
 */
import { expect, test } from 'vitest'
import type { ExtractResult } from '@/api/records/extraction'
import { itemsToSave, normalizeExtractResults } from './reviewItems'

/**
 * Results are numbered by their order, and all match the same party in the same division unless a
 * case overrides that.
 */
const normalize = (...results: Partial<ExtractResult>[]) =>
  normalizeExtractResults(
    results.map((fields, index) => ({
      index,
      matchedDivisionId: 4,
      matchedPartyId: 7,
      matchedPartyTitle: 'Night Owls',
      confidence: 0.9,
      leaderRawName: null,
      partyTotals: { points: null },
      members: [],
      ...fields,
    })),
  )

// The columns are the results, the expected duplicateOfIndex of each, and the indexes saved. In
// the first case 0.95 beats 0.8, so result 0 points to 1 and only 1 is saved.
test.each([
  ['the surest screenshot of a party wins', [{ confidence: 0.8 }, { confidence: 0.95 }], [1, null], [1]],
  ['the earlier one wins a tie', [{}, {}], [null, 0], [0]],
  ['another division is another report', [{}, { matchedDivisionId: 5 }], [null, null], [0, 1]],
  ['half a match is none', [{ matchedDivisionId: null }, { matchedDivisionId: null }], [null, null], []],
])('%s', (_, results, duplicates, saved) => {
  const items = normalize(...results)
  expect(items.map((item) => item.duplicateOfIndex)).toEqual(duplicates)
  expect(itemsToSave(items).map((item) => item.index)).toEqual(saved)
})

// No total is given, so points come from the number of members. Five are padded to nine rows but
// still count as 5; eleven all keep their rows, while the points stop at 9.
test.each([
  [5, 9, 5],
  [11, 11, 9],
])('%d members read are shown in %d rows and count as %d people', (read, shown, points) => {
  const row = { matchedUserId: 3, rawName: 'Wren', kills: 2, deaths: null, pvpDamage: null, pveDamage: null }
  const [item] = normalize({ members: Array.from({ length: read }, () => row) })
  expect(item?.points).toBe(points)
  expect(item?.members).toHaveLength(shown)
  expect(item?.members[0]).toMatchObject({ matchConfidence: 1, kills: 2, deaths: 0 })
})
