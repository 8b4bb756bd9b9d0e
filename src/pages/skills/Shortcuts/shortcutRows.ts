/*
 * Turns skills into rows that join a binding (kind and refId) with what is needed to display it,
 * and searches the stored shortcuts for another skill using a combination.
 */
import type { ClanSkill, PersonalSkill } from '@/api/records/skill'
import { bindingKey, readShortcuts, type Binding } from '../bindings/bindings'

export type ShortcutRow = Binding & { title: string; imageUrl?: string | null }

export const SKILL_KINDS = ['clan', 'party', 'personal'] as const

/**
 * Clan skills are bound by type, not by id as in timerRow.
 */
export const clanSkillRow = ({ type, title, imageUrl }: ClanSkill): ShortcutRow => ({
  kind: 'clan',
  refId: type,
  title,
  imageUrl,
})

export const timerRow = (kind: 'party' | 'personal', { id, title, imageUrl }: PersonalSkill): ShortcutRow => ({
  kind,
  refId: id,
  title,
  imageUrl,
})

/** The first other skill bound to the combination. A binding outlives its skill, so it may have no row to name it. */
export function findShortcutConflict(
  accelerator: string,
  binding: Binding,
  known: readonly ShortcutRow[],
): Pick<ShortcutRow, 'title' | 'imageUrl'> | undefined {
  if (binding.kind === 'overlay') return undefined
  for (const kind of SKILL_KINDS) {
    for (const [refId, bound] of Object.entries(readShortcuts(kind))) {
      // Object.entries yields refId as a string even for numeric ids, so bindings are compared
      // through bindingKey and not by refId.
      const key = bindingKey({ kind, refId })
      if (bound !== accelerator || key === bindingKey(binding)) continue
      // Without a row, party skill 42 is named "#42", while a clan refId is its type and is shown
      // as it is.
      return known.find((row) => bindingKey(row) === key) ?? { title: kind === 'clan' ? refId : `#${refId}` }
    }
  }
  return undefined
}
