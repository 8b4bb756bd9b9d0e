/*
 * Connects the party skills' list, timers and shortcut registration to the shared shortcut hook,
 * which does the listening and sending.
 */
import { isSkillVisibleTo } from '@tarnwick/common'
import { fetchPartySkills } from '@/api/partySkills'
import type { PartySkill } from '@/api/records/skill'
import { getStoredUser } from '@/store/session'
import { registerStoredPartySkillShortcuts } from '@/store/shortcuts'
import { PARTY_SKILLS } from '../timers'
import { useSkillShortcuts, type SkillShortcutKind } from './useSkillShortcuts'

const PARTY_SHORTCUTS: SkillShortcutKind<PartySkill> = {
  name: 'party',
  timers: PARTY_SKILLS,
  fetchList: fetchPartySkills,
  register: registerStoredPartySkillShortcuts,
  // Refuses a skill that the cache does not hold, since its visibility cannot be checked. The user
  // is read at each press.
  mayUse: (skill) => skill !== undefined && isSkillVisibleTo(skill, getStoredUser()),
}

export function usePartySkillShortcuts(): void {
  useSkillShortcuts(PARTY_SHORTCUTS)
}
