/*
 * Checks that only the difference between the list shown and the list wanted is applied to what is
 * stored by then.
 */
import { expect, test } from 'vitest'
import type { DropSplitSettings } from '@/api/records/dropSplit'
import { changePartyBonuses } from './partyBonuses'

test("a change of a party's bonuses keeps those that others have given or taken since it was shown", () => {
  const change = (stored: string[], before: string[], after: string[]) => {
    const partyBonuses = [{ partyId: 1, bonusIds: stored }]
    return changePartyBonuses({ partyBonuses } as DropSplitSettings, 1, before, after).partyBonuses?.[0]?.bonusIds
  }
  expect(change(['hero'], [], ['hero'])).toEqual(['hero', 'hero'])
  expect(change(['hero', 'scout', 'hero'], ['hero', 'hero'], ['hero'])).toEqual(['hero', 'scout'])
  // The `hero` to be taken is already gone from the stored list, so nothing more is removed.
  expect(change(['scout'], ['hero', 'scout'], ['scout'])).toEqual(['scout'])
  // Taking the last bonus drops the party's entry altogether.
  expect(change(['hero'], ['hero'], [])).toBeUndefined()
})
