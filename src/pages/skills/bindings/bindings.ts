import type { OverlayKind } from '@host/messages'
import type { ClanSkillType } from '@tarnwick/common'
import { getStoredUser } from '@/store/session'
import {
  getClanSkillShortcuts,
  getOverlayEditShortcuts,
  getPartySkillShortcuts,
  getPersonalSkillShortcuts,
  setClanSkillShortcut,
  setOverlayEditShortcut,
  setPartySkillShortcut,
  setPersonalSkillShortcut,
  SHORTCUTS_CHANGED_EVENTS,
} from '@/store/shortcuts'

/** What a key combination can be bound to. Skill bindings belong to the user, overlay bindings to the device. */
export type Binding =
  | { kind: 'clan'; refId: ClanSkillType }
  | { kind: 'party' | 'personal'; refId: number }
  | { kind: 'overlay'; refId: OverlayKind }

export type BindingKind = Binding['kind']

const READERS = {
  clan: getClanSkillShortcuts,
  party: getPartySkillShortcuts,
  personal: getPersonalSkillShortcuts,
  overlay: getOverlayEditShortcuts,
}

export const bindingKey = ({ kind, refId }: { kind: BindingKind; refId: string | number }) => `${kind}:${refId}`

export function readShortcuts(kind: BindingKind): Partial<Record<string, string>> {
  return READERS[kind](getStoredUser()?.id)
}

/** Makes whoever registers this kind with the host read its bindings again. */
export function announceShortcuts(kind: BindingKind): void {
  window.dispatchEvent(new Event(SHORTCUTS_CHANGED_EVENTS[kind === 'overlay' ? 'overlayEdit' : kind]))
}

/** Without an accelerator the binding is removed. */
export function saveShortcut(binding: Binding, accelerator: string | undefined): void {
  const userId = getStoredUser()?.id
  if (binding.kind === 'overlay') setOverlayEditShortcut(binding.refId, accelerator)
  else if (userId === undefined) return
  else if (binding.kind === 'clan') setClanSkillShortcut(userId, binding.refId, accelerator)
  else if (binding.kind === 'party') setPartySkillShortcut(userId, binding.refId, accelerator)
  else setPersonalSkillShortcut(userId, binding.refId, accelerator)
  announceShortcuts(binding.kind)
}
