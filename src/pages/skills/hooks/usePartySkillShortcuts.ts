import { isSkillVisibleTo } from '@tarnwick/common'
import { fetchPartySkills, partySkillsApi } from '@/api/partySkills'
import { queryKeys } from '@/api/queryKeys'
import type { PartySkill } from '@/api/records/skill'
import { getStoredUser } from '@/store/session'
import { registerStoredPartySkillShortcuts } from '@/store/shortcuts'
import { useSkillShortcuts, type SkillShortcutKind } from './useSkillShortcuts'

const PARTY_SHORTCUTS: SkillShortcutKind<PartySkill> = {
  name: 'party',
  queryKey: queryKeys.partySkills,
  fetchList: fetchPartySkills,
  register: registerStoredPartySkillShortcuts,
  mayUse: (skill) => skill !== undefined && isSkillVisibleTo(skill, getStoredUser()),
  sendUse: (id) => partySkillsApi.use({ params: { id } }),
}

export function usePartySkillShortcuts(): void {
  useSkillShortcuts(PARTY_SHORTCUTS)
}
