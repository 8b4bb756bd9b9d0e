/*
 * Exercises the host's shortcut registration and its relay between windows through the bridge that
 * pages use. A test launches a host, calls bridge functions from a page, then compares the
 * combinations held by the simulated system or the messages sent to each window. That simulation
 * throws on malformed combinations and refuses taken ones, so the host has to cope with both.
 */
import { ClanSkillType } from '@tarnwick/common'
import { keyEventToAccelerator } from '@/pages/skills/bindings/keyEventToAccelerator'
import { callBridge, expect, test } from './host-test'

const [type] = Object.values(ClanSkillType)

test('one key fires party, clan and personal skills in that order', async ({ launchHost }) => {
  const desktop = await launchHost()
  const main = await desktop.page()
  // Registered in the reverse of the expected order, so the result cannot simply follow the order
  // of registration. Within the party list, skill 2 stays ahead of skill 1 as given.
  await callBridge(main, 'registerPersonalSkillShortcuts', [{ skillId: 9, accelerator: 'Ctrl+Q' }])
  await callBridge(main, 'registerClanSkillShortcuts', [{ type, accelerator: 'Ctrl+Q' }])
  await callBridge(main, 'registerSkillShortcuts', [
    { skillId: 2, accelerator: 'Ctrl+Q' },
    { skillId: 1, accelerator: 'Ctrl+Q' },
  ])

  await desktop.press('Ctrl+Q')
  expect(desktop.window().webContents.sent).toEqual([
    { channel: 'party-skill-shortcut-triggered', payload: { skillId: 2 } },
    { channel: 'party-skill-shortcut-triggered', payload: { skillId: 1 } },
    { channel: 'clan-skill-shortcut-triggered', payload: { type } },
    { channel: 'personal-skill-shortcut-triggered', payload: { skillId: 9 } },
  ])
})

test('a bad binding spoils no other, and suspension frees only the skill keys', async ({ launchHost }) => {
  const desktop = await launchHost()
  const main = await desktop.page()
  // The getter builds a new array, so this remains a snapshot of the keys held before any skill is
  // bound.
  const editKeys = desktop.shell.shortcuts.accelerators
  // The Cyrillic letter and the empty string cannot be parsed, and null is no combination at all.
  // "Ctrl+Alt+1" is well formed but must add no second entry. Only the last binding is new, and it
  // is held as "Super+1".
  const bindings = ['Ctrl+Й', '', 'Ctrl+Alt+1', null, 'Meta+1'].map((accelerator) => ({ skillId: 1, accelerator }))

  await callBridge(main, 'registerSkillShortcuts', bindings)
  expect(desktop.shell.shortcuts.accelerators).toEqual([...editKeys, 'Super+1'])
  await callBridge(main, 'setSkillShortcutsSuspended', true)
  expect(desktop.shell.shortcuts.accelerators).toEqual(editKeys)
  // Leaving out the argument ends the suspension, and the skill key returns without being
  // registered again.
  await callBridge(main, 'setSkillShortcutsSuspended')
  expect(desktop.holdsShortcut('Meta+1')).toBe(true)
  // Registering without a list drops the skill keys and leaves the edit keys alone.
  await callBridge(main, 'registerSkillShortcuts')
  expect(desktop.shell.shortcuts.accelerators).toEqual(editKeys)
})

/** By their physical codes, which for the named keys are also what they type. */
const BINDABLE_KEYS = `KeyA Digit1 F24 Space Enter Tab Insert Home End PageUp PageDown ArrowUp ArrowDown ArrowLeft
  ArrowRight Backquote Minus Equal BracketLeft BracketRight Backslash Semicolon Quote Comma Period Slash Numpad5
  NumpadAdd NumpadSubtract NumpadMultiply NumpadDivide NumpadDecimal CapsLock NumLock ScrollLock PrintScreen
  AudioVolumeUp AudioVolumeDown AudioVolumeMute MediaPlayPause MediaStop MediaTrackNext MediaTrackPrevious`.split(/\s+/)

const PLAIN_PRESS = { ctrlKey: false, altKey: false, shiftKey: false, metaKey: false, getModifierState: () => false }

test('the host holds every key that a page can capture', async ({ launchHost }) => {
  const desktop = await launchHost()
  const main = await desktop.page()
  const editKeys = desktop.shell.shortcuts.accelerators
  const captured = BINDABLE_KEYS.map((key) => keyEventToAccelerator({ ...PLAIN_PRESS, code: key, key }))

  // Earlier versions stored a plus sign as typed.
  const bindings = [...captured, 'Ctrl++'].map((accelerator) => ({ skillId: 1, accelerator }))
  await callBridge(main, 'registerSkillShortcuts', bindings)
  const held = desktop.shell.shortcuts.accelerators
  // The sum is reached only if every binding parses and no two share a combination, since a
  // duplicate would be refused and leave the list shorter.
  expect(held).toHaveLength(editKeys.length + bindings.length)
  // "Ctrl++" itself would be rejected as having two empty keys, so it must arrive rewritten as
  // "Control+Plus".
  expect(held).toEqual(expect.arrayContaining(['Up', '[', 'numadd', 'VolumeUp', 'Control+Plus']))
})

test('two edit shortcuts can swap keys', async ({ launchHost }) => {
  const desktop = await launchHost()
  const main = await desktop.page()
  // A taken combination is refused, so a swap works only if the old keys are freed before the new
  // ones are claimed. "Ctrl+" has no key and leaves the general shortcut unbound.
  await callBridge(main, 'registerOverlayEditShortcuts', { party: 'Ctrl+Alt+2', clan: 'Ctrl+Alt+1', general: 'Ctrl+' })
  expect(desktop.shell.shortcuts.accelerators).toEqual(['Control+Alt+2', 'Control+Alt+1'])

  // With the main window set to the party kind, the key now bound to party must make that window
  // take mouse input.
  await callBridge(main, 'setMainOverlayKind', 'party')
  await desktop.press('Ctrl+Alt+2')
  expect(desktop.state()?.clickThrough).toBe(false)
})

test('the relay reaches every window but its sender', async ({ launchHost }) => {
  const desktop = await launchHost()
  const main = await desktop.page()
  await callBridge(main, 'openGeneralSkillsWindow')
  await callBridge(main, 'openPartySkillsWindow')

  await callBridge(await desktop.page('party'), 'broadcastSkillUsage')
  const windows = ['main', 'general', 'party'] as const
  // Main and general get the message once each, while party, which sent it, gets none.
  expect(windows.map((name) => desktop.sent(name, 'skill-usage-changed').length)).toEqual([1, 1, 0])
})
