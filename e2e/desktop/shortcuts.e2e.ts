import { ClanSkillType } from '@tarnwick/common'
import { callBridge, expect, test } from './host-test'

const [type] = Object.values(ClanSkillType)

test('one key fires party, clan and personal skills in that order', async ({ launchHost }) => {
  const desktop = await launchHost()
  const main = await desktop.page()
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
  const editKeys = desktop.shell.shortcuts.accelerators
  const bindings = ['Ctrl+Й', '', 'Ctrl+Alt+1', null, 'Meta+1'].map((accelerator) => ({ skillId: 1, accelerator }))

  await callBridge(main, 'registerSkillShortcuts', bindings)
  expect(desktop.shell.shortcuts.accelerators).toEqual([...editKeys, 'Super+1'])
  await callBridge(main, 'setSkillShortcutsSuspended', true)
  expect(desktop.shell.shortcuts.accelerators).toEqual(editKeys)
  await callBridge(main, 'setSkillShortcutsSuspended')
  expect(desktop.holdsShortcut('Meta+1')).toBe(true)
  await callBridge(main, 'registerSkillShortcuts')
  expect(desktop.shell.shortcuts.accelerators).toEqual(editKeys)
})

test('two edit shortcuts can swap keys', async ({ launchHost }) => {
  const desktop = await launchHost()
  const main = await desktop.page()
  await callBridge(main, 'registerOverlayEditShortcuts', { party: 'Ctrl+Alt+2', clan: 'Ctrl+Alt+1', general: 'Ctrl+' })
  expect(desktop.shell.shortcuts.accelerators).toEqual(['Control+Alt+2', 'Control+Alt+1'])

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
  expect(windows.map((name) => desktop.sent(name, 'skill-usage-changed').length)).toEqual([1, 1, 0])
})
