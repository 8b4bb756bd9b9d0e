import { fetchPersonalSkills, personalSkillsApi } from '@/api/personalSkills'
import { queryKeys } from '@/api/queryKeys'
import type { PersonalSkill } from '@/api/records/skill'
import { registerStoredPersonalSkillShortcuts } from '@/store/shortcuts'
import { useSkillShortcuts, type SkillShortcutKind } from './useSkillShortcuts'

const PERSONAL_SHORTCUTS: SkillShortcutKind<PersonalSkill> = {
  name: 'personal',
  queryKey: queryKeys.personalSkills,
  fetchList: fetchPersonalSkills,
  register: registerStoredPersonalSkillShortcuts,
  mayUse: () => true,
  sendUse: (id) => personalSkillsApi.use({ params: { id } }),
}

export function usePersonalSkillShortcuts(): void {
  useSkillShortcuts(PERSONAL_SHORTCUTS)
}
