/*
 * Stores keyboard shortcuts and hands the party and personal ones to the desktop host. The three
 * kinds of skill shortcuts share one pair of helpers, which find a set by storage key and user id;
 * overlay shortcuts are kept for all users together and start from defaults. Storing a binding
 * does not tell the host, which learns of it only when a register function runs.
 */
import { DEFAULT_OVERLAY_EDIT_SHORTCUTS, type OverlayKind, type SkillBinding } from '@host/messages'
import type { ClanSkillType } from '@tarnwick/common'
import { isRecord } from '@/utils/validators'
import { desktopBridge } from './desktopBridge'
import { getStoredUser } from './session'
import { readEntry, readRecord, withDefaults, writeEntry } from './storage'
import { STORAGE_KEYS } from './storageKeys'

/** Window events that whoever stores a binding raises afterwards; the store itself raises none. */
export const SHORTCUTS_CHANGED_EVENTS = {
  party: 'party-skill-shortcuts-changed',
  personal: 'personal-skill-shortcuts-changed',
  clan: 'clan-skill-shortcuts-changed',
  overlayEdit: 'overlay-edit-shortcuts-changed',
} as const

/** Null or empty removes the binding. */
type Accelerator = string | null | undefined
type UserId = number | undefined

/** From skill id to accelerator. */
export type SkillShortcuts = Record<string, string>

/**
 * Drops whatever is not a non-empty text: `{ 1: 'F1', 2: '', 3: null }` becomes `{ 1: 'F1' }`, and
 * a value that is no record becomes an empty set.
 */
function boundOnly(bindings: unknown): Record<string, string> {
  const entries = isRecord(bindings) ? Object.entries(bindings) : []
  return Object.fromEntries(
    entries.flatMap(([name, value]) => (typeof value === 'string' && value ? [[name, value]] : [])),
  )
}

function readBindings(key: string, userId: UserId): Record<string, string> {
  // With nobody signed in there are no bindings, so registering then sends the host an empty list.
  return userId === undefined ? {} : boundOnly(readEntry(key, userId))
}

function writeBinding(key: string, userId: number, skill: string | number, accelerator: Accelerator): void {
  // Writes the user's whole set back with one skill changed. Clearing works by overwriting: with
  // `{ 5: 'F1' }` stored, a null for skill 5 replaces 'F1' and is then filtered out, leaving `{}`.
  writeEntry(key, userId, boundOnly({ ...readBindings(key, userId), [skill]: accelerator }))
}

export function getPartySkillShortcuts(userId: UserId): SkillShortcuts {
  return readBindings(STORAGE_KEYS.SKILL_SHORTCUTS, userId)
}

export function setPartySkillShortcut(userId: number, skillId: number, accelerator?: Accelerator): void {
  writeBinding(STORAGE_KEYS.SKILL_SHORTCUTS, userId, skillId, accelerator)
}

export function getPersonalSkillShortcuts(userId: UserId): SkillShortcuts {
  return readBindings(STORAGE_KEYS.PERSONAL_SKILL_SHORTCUTS, userId)
}

export function setPersonalSkillShortcut(userId: number, skillId: number, accelerator?: Accelerator): void {
  writeBinding(STORAGE_KEYS.PERSONAL_SKILL_SHORTCUTS, userId, skillId, accelerator)
}

export function getClanSkillShortcuts(userId: UserId): Partial<Record<ClanSkillType, string>> {
  return readBindings(STORAGE_KEYS.CLAN_SKILL_SHORTCUTS, userId)
}

export function setClanSkillShortcut(userId: number, type: ClanSkillType, accelerator?: Accelerator): void {
  writeBinding(STORAGE_KEYS.CLAN_SKILL_SHORTCUTS, userId, type, accelerator)
}

export function getOverlayEditShortcuts(): Partial<Record<OverlayKind, string>> {
  // The filter must come after the defaults: a stored empty text first displaces its default and
  // only then drops out, so a cleared kind is absent from the result.
  return boundOnly(withDefaults(readRecord(STORAGE_KEYS.OVERLAY_EDIT_SHORTCUTS), DEFAULT_OVERLAY_EDIT_SHORTCUTS))
}

export function setOverlayEditShortcut(kind: OverlayKind, accelerator?: Accelerator): void {
  // A cleared shortcut is stored as empty, or its default would come back.
  writeEntry(STORAGE_KEYS.OVERLAY_EDIT_SHORTCUTS, kind, accelerator ?? '')
}

function toSkillBindings(shortcuts: SkillShortcuts): SkillBinding[] {
  // Object keys are texts, so the id "12" is turned back into the number 12.
  return Object.entries(shortcuts).map(([skillId, accelerator]) => ({ skillId: Number(skillId), accelerator }))
}

/** Replaces the host's party-skill shortcuts with the signed-in user's. */
export function registerStoredPartySkillShortcuts(): void {
  desktopBridge.registerSkillShortcuts(toSkillBindings(getPartySkillShortcuts(getStoredUser()?.id)))
}

/**
 * Needed again after each change of user, since `releaseHost` empties the host's lists.
 */
export function registerStoredPersonalSkillShortcuts(): void {
  desktopBridge.registerPersonalSkillShortcuts(toSkillBindings(getPersonalSkillShortcuts(getStoredUser()?.id)))
}
