import { BrowserWindow } from 'electron'
import { createShortcutGroup, toHostAccelerator } from './accelerators'
import { onMessage, sendToWindow } from './ipc'
import { ignoreRepeats } from './key-repeat'
import type { ClanSkillBinding, SkillBinding } from './messages'
import { getMainWindow } from './windows'

const shortcuts = createShortcutGroup()
let partySkillBindings: SkillBinding[] = []
let clanSkillBindings: ClanSkillBinding[] = []
let personalSkillBindings: SkillBinding[] = []
let skillShortcutsSuspended = false

/** One key may drive several skills: party skills first, then clan, then personal, each in list order. */
function collectTriggers() {
  const triggersByAccelerator = new Map<string, (() => void)[]>()
  const add = (displayAccelerator: string, trigger: () => void) => {
    const accelerator = toHostAccelerator(displayAccelerator)
    if (!accelerator) return
    triggersByAccelerator.set(accelerator, [...(triggersByAccelerator.get(accelerator) ?? []), trigger])
  }

  for (const { accelerator, skillId } of partySkillBindings) {
    add(accelerator, () => sendToWindow(getMainWindow(), 'party-skill-shortcut-triggered', { skillId }))
  }
  for (const { accelerator, type } of clanSkillBindings) {
    add(accelerator, () => sendToWindow(getMainWindow(), 'clan-skill-shortcut-triggered', { type }))
  }
  for (const { accelerator, skillId } of personalSkillBindings) {
    add(accelerator, () => sendToWindow(getMainWindow(), 'personal-skill-shortcut-triggered', { skillId }))
  }
  return triggersByAccelerator
}

function reregisterSkillShortcuts() {
  shortcuts.unregisterAll()
  // An overlay's page registers the user's keys too, but only the main window's uses the skills.
  if (skillShortcutsSuspended || !getMainWindow()) return
  for (const [accelerator, triggers] of collectTriggers()) {
    shortcuts.register(
      accelerator,
      ignoreRepeats(() => triggers.forEach((trigger) => trigger())),
    )
  }
}

/** While a page records a new combination the keys must reach it, also those that are bound already. */
export function setSkillShortcutsSuspended(suspended: boolean) {
  skillShortcutsSuspended = suspended
  reregisterSkillShortcuts()
}

/** With the main window gone nobody would hear the keys, and the game needs them. */
export function releaseSkillShortcuts() {
  partySkillBindings = []
  clanSkillBindings = []
  personalSkillBindings = []
  reregisterSkillShortcuts()
}

export function registerSkillShortcuts() {
  onMessage('app::register-skill-shortcuts', (bindings) => {
    partySkillBindings = bindings
    reregisterSkillShortcuts()
  })
  onMessage('app::register-clan-skill-shortcuts', (bindings) => {
    clanSkillBindings = bindings
    reregisterSkillShortcuts()
  })
  onMessage('app::register-personal-skill-shortcuts', (bindings) => {
    personalSkillBindings = bindings
    reregisterSkillShortcuts()
  })
  onMessage('app::set-skill-shortcuts-suspended', setSkillShortcutsSuspended)

  // Storage events do not reliably reach the other windows, so the host relays the news.
  onMessage('app::broadcast-skill-usage', (_, sender) => {
    for (const window of BrowserWindow.getAllWindows()) {
      // The sender has already drawn the cooldown; an echo would make it flicker.
      if (!window.isDestroyed() && window.webContents !== sender) sendToWindow(window, 'skill-usage-changed')
    }
  })
}
