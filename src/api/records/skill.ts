import type { CharacterClass, ClanSkillType } from '@tarnwick/common'

interface Skill {
  id: number
  title: string
  /** Seconds. */
  cooldown: number
  order: number
}

export interface ClanSkill extends Skill {
  /** Links the record to a division's charges. The server assigns it. */
  type: ClanSkillType
  imageUrl: string
  isActiveClanEvent: boolean
}

export interface PersonalSkill extends Skill {
  imageUrl?: string | null
  isActive: boolean
  /** Null means ready. */
  lastUsedAt: string | null
}

/** With neither a member nor classes assigned, the skill is everyone's. */
export interface PartySkill extends PersonalSkill {
  assignedUserId: number | null
  assignedClasses: CharacterClass[]
}

export type ClanSkillInput = Omit<ClanSkill, 'id' | 'type'>
export type PersonalSkillInput = Omit<PersonalSkill, 'id' | 'lastUsedAt'>
export type PartySkillInput = Omit<PartySkill, 'id' | 'lastUsedAt'>
