import type { CharacterClass, PartyRoleMetric, UserRole } from '@tarnwick/common'

/** A party as it appears inside other records. */
export interface PartySummary {
  id: number
  title: string
  shortName?: string | null
  partyType?: { id: number; title: string; icon: CharacterClass } | null
  pl?: { id: number; nickname: string; class?: CharacterClass | null } | null
  /** Null, 0 and absent all mean no group. */
  dischargeGroup?: number | null
}

export interface Party extends PartySummary {
  partyTypeId: number | null
  partyLeaderId: number | null
  partySubLeaderId: number | null
  order: number | null
  membersCount: number
  /** Absent means active. */
  isActive?: boolean | null
  deactivatedAt: string | null
  /** A percentage applied to the party's drop points. */
  dropPointsMultiplier: number
  /** The running totals; only in list answers. */
  statistics?: { allKills: number; allDeaths: number; pvpDamage: number; eventCount: number } | null
}

export interface PartyWithMembers extends Party {
  members: PartyMember[]
}

export interface PartyMember {
  id: number
  userId: number
  /** May be empty; the user's own nickname then stands in. */
  nickname: string
  /** Missing until the leader of a new party has chosen one. */
  class?: CharacterClass | null
  /** One of the party's nine main members, as opposed to an additional character. */
  isMain: boolean
  user?: { nickname: string; role: UserRole; class?: CharacterClass | null } | null
}

export interface PartyType {
  id: number
  title: string
  /** HTML. */
  description?: string | null
  icon: CharacterClass
  /** Absent counts as 1. */
  coefficient?: number | null
  role: string | null
  roleMetric: PartyRoleMetric | null
  order: number | null
  isActive: boolean
  setups?: PartySetup[] | null
}

export interface PartySetup {
  id: number
  title: string
  /** HTML. */
  description?: string | null
  /** One class per slot; a class may repeat. */
  classes: CharacterClass[]
  icon: CharacterClass
}

export interface DischargeGroupColors {
  /** Group number → "#rrggbb". */
  colors: Record<string, string>
}

export interface PartyInput {
  title: string
  partyTypeId: number
  partyLeaderId: number
  order?: number
  shortName: string
  dischargeGroup: number | null
}

/** A change may name a single field. */
export type PartyUpdate = Partial<PartyInput & Pick<Party, 'isActive' | 'dropPointsMultiplier'>>

export interface PartyMemberInput extends Pick<PartyMember, 'nickname' | 'isMain'> {
  class: CharacterClass
}

/** Without a nickname the member keeps the one they have. */
export type PartyMemberUpdate = Omit<PartyMemberInput, 'nickname'> & { nickname?: string }

export type PartyTypeInput = Omit<PartyType, 'id' | 'order' | 'setups'> & { order?: number }

export type PartySetupInput = Omit<PartySetup, 'id'>

export interface PartyLeaderCandidate {
  id: number
  nickname: string
  avatar?: string | null
  class?: CharacterClass | null
}

export interface GeneratedCredentials {
  /** The whole content of the file to hand to the member. */
  text: string
}
