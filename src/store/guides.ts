/*
 * Stores unsaved guide drafts and the icon picker's choices. Drafts have one key per guide, while
 * the picker has a single record, checked on reading and merged on writing.
 */
import { readRecord, removeKey, writeJson } from './storage'
import { STORAGE_KEYS } from './storageKeys'

/** An unsaved guide document; the editor knows its shape. */
export type GuideDraft = Record<string, unknown>

const draftKey = (guideId: number | string) => `${STORAGE_KEYS.GUIDE_DRAFT}::${guideId}`

export function loadGuideDraft(guideId: number | string): GuideDraft | null {
  return readRecord(draftKey(guideId)) ?? null
}

export function saveGuideDraft(guideId: number | string, draft: object): void {
  writeJson(draftKey(guideId), draft)
}

export function removeGuideDraft(guideId: number | string): void {
  removeKey(draftKey(guideId))
}

export interface GuideIconPickerPrefs {
  tab: 'classes' | 'items'
  withName: boolean
}

export function getGuideIconPickerPrefs(): GuideIconPickerPrefs {
  const stored = readRecord(STORAGE_KEYS.GUIDE_ICON_PICKER)
  // With nothing stored this gives the classes tab with names on; only a stored `false` turns
  // names off.
  return { tab: stored?.tab === 'items' ? 'items' : 'classes', withName: stored?.withName !== false }
}

export function saveGuideIconPickerPrefs(changes: Partial<GuideIconPickerPrefs>): void {
  // Merged over the checked values, so changing the tab keeps `withName`.
  writeJson(STORAGE_KEYS.GUIDE_ICON_PICKER, { ...getGuideIconPickerPrefs(), ...changes })
}
