/*
 * Connects the personal skills to the shared shortcut hook. The settings object lives outside the
 * hook because a new one per render would register the shortcuts again each time.
 */
import { fetchPersonalSkills } from '@/api/personalSkills'
import type { PersonalSkill } from '@/api/records/skill'
import { registerStoredPersonalSkillShortcuts } from '@/store/shortcuts'
import { PERSONAL_SKILLS } from '../timers'
import { useSkillShortcuts, type SkillShortcutKind } from './useSkillShortcuts'

const PERSONAL_SHORTCUTS: SkillShortcutKind<PersonalSkill> = {
  name: 'personal',
  timers: PERSONAL_SKILLS,
  fetchList: fetchPersonalSkills,
  register: registerStoredPersonalSkillShortcuts,
  // Accepts even an uncached skill.
  mayUse: () => true,
}

export function usePersonalSkillShortcuts(): void {
  useSkillShortcuts(PERSONAL_SHORTCUTS)
}
