/*
 * Checks the order in which botPlateState weighs its inputs, by changing a healthy bot one case at
 * a time.
 */
import { expect, test } from 'vitest'
import { botPlateState } from './botPlateState'

/**
 * Unchanged, this bot counts as open, so each expected state comes from the row's change.
 */
const BOT = { botUsername: 'bot', isActive: true, lastError: null, language: 'UK', isOpen: true } as const

test.each([
  [{ botUsername: null, isActive: false }, true, 'missing'],
  [{ isActive: false, isOpen: false }, true, 'down'],
  [{ lastError: 'Unauthorized' }, true, 'down'],
  [{ isOpen: false }, true, 'closed'],
  [{ isOpen: false }, false, 'open'],
])('%j, settings read: %s', (change, hasSettings, state) => {
  expect(botPlateState({ ...BOT, ...change }, hasSettings)).toBe(state)
})
