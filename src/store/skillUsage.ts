import { desktopBridge } from './desktopBridge'
import { writeText } from './storage'
import { SKILL_USAGE_STORAGE_KEY } from './storageKeys'

/** Tells the other windows that a skill was used or reset. Storage events do not reliably cross desktop windows. */
export function notifySkillUsageChanged(): void {
  // Only a changed value raises the event, and two uses can share a millisecond.
  writeText(SKILL_USAGE_STORAGE_KEY, `${Date.now()}-${Math.random()}`)
  desktopBridge.broadcastSkillUsage()
}
