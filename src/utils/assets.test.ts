import { CharacterClass } from '@tarnwick/common'
import { expect, test } from 'vitest'
import { getAssetUrl } from './assets'

test('every class has a portrait of its own', () => {
  const portraits = Object.values(CharacterClass).map((key) => getAssetUrl('characterClass', key))
  expect(portraits).not.toContain(undefined)
  expect(new Set(portraits).size).toBe(portraits.length)
})

test('the administrator needs no key, and party types borrow portraits', () => {
  expect(getAssetUrl('admin')).toMatch(/admin\.png$/)
  expect(getAssetUrl('partyType', 'DESTROYER')).toBe(getAssetUrl('characterClass', 'TITAN'))
})

test.each([undefined, null, '', 'BARD', 'constructor'])('the key %s has no picture', (key) => {
  expect(getAssetUrl('characterClass', key)).toBeUndefined()
})
