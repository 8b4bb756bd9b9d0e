/*
 * Feeds constructed keydown events to `keyEventToAccelerator` and compares the exact text, or
 * undefined where nothing can be bound. Several rows pair a `code` with the `key` of another
 * layout or a shifted one, which shows that the key's place decides.
 */
import { expect, test } from 'vitest'
import { keyEventToAccelerator } from './keyEventToAccelerator'

test.each<[KeyboardEventInit, string | undefined]>([
  [{ code: 'KeyA', key: 'Ф', ctrlKey: true, shiftKey: true }, 'Ctrl+Shift+A'],
  [{ code: 'Digit1', key: '!', shiftKey: true }, 'Shift+1'],
  [{ code: 'Numpad5', key: 'Clear', ctrlKey: true }, 'Ctrl+num5'],
  [{ code: 'F12', key: 'F12', metaKey: true, altKey: true }, 'Alt+Meta+F12'],
  [{ code: 'Space', key: ' ' }, 'Space'],
  [{ code: 'Minus', key: '-' }, '-'],
  [{ code: 'BracketLeft', key: 'х' }, '['],
  [{ code: 'Equal', key: '+', shiftKey: true }, 'Shift+='],
  [{ code: 'NumpadAdd', key: '+' }, 'num+'],
  [{ code: 'ArrowUp', key: 'ArrowUp' }, 'ArrowUp'],
  [{ code: 'KeyU', key: 'ґ', modifierAltGraph: true }, 'Ctrl+Alt+U'],
  [{ code: 'AltRight', key: 'AltGraph', modifierAltGraph: true }, undefined],
  [{ code: 'Pause', key: 'Pause' }, undefined],
  [{ code: 'ControlLeft', key: 'Control', ctrlKey: true }, undefined],
  [{ code: '', key: '' }, undefined],
])('%o gives %s', (init, accelerator) => {
  // A field left out of `init` is false, and `modifierAltGraph` is what
  // `getModifierState('AltGraph')` reports.
  expect(keyEventToAccelerator(new KeyboardEvent('keydown', init))).toBe(accelerator)
})
