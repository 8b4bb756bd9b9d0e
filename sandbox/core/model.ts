import type { CharacterClass, ClanSkillType, DivisionTier, Feature, UserRole, UserStatus } from '@tarnwick/common'
import type { BorrowedMember, PartyActivity } from '@/api/records/activity'
import type { ClanEvent, ClanEventType } from '@/api/records/event'
import type { Party, PartyMember, PartyType } from '@/api/records/party'
import type { ClanSetting } from '@/api/records/setting'

// What several features read. A feature keeps what only it knows in a slice of its own (see slice.ts).

export interface StoredUser {
  id: number
  login: string
  password: string
  nickname: string
  class?: CharacterClass
  avatar?: string
  role: UserRole
  status: UserStatus
  createdAt: string
  lastActivity: string | null
  /** Demo members who count as online without a connection, so that presence has something to show. */
  seemsOnline?: boolean
  isSystemAdmin?: boolean
  isTemporaryPassword?: boolean
  /** Present while two-factor sign-in is on. */
  recoveryCodes?: string[]
  telegramUsername?: string
  weeklyDigest?: boolean
  aiExtractWeeklyLimit: number | null
  aiExtractUsedThisWeek: number
}

export interface StoredMember extends Omit<PartyMember, 'user'> {
  class: CharacterClass
}

export interface StoredParty extends Omit<Party, 'partyType' | 'pl' | 'membersCount' | 'statistics'> {
  members: StoredMember[]
}

export type StoredEvent = Omit<ClanEvent, 'type' | 'divisions'>

export interface StoredDivision {
  id: number
  clanEventId: number
  division: DivisionTier
}

/** A party's place in a division: its activity report, and the clan skills it brought. */
export interface StoredReport extends Required<
  Pick<
    PartyActivity,
    | 'id'
    | 'clanEventDivisionId'
    | 'partyId'
    | 'status'
    | 'screenshot'
    | 'points'
    | 'kills'
    | 'deaths'
    | 'pvpDamage'
    | 'pveDamage'
    | 'bonus'
    | 'penalty'
    | 'excludeFromStats'
    | 'memberActivities'
  >
> {
  borrowedMembers: BorrowedMember[]
  /** How many charges the party has, and when (epoch milliseconds) each spent one was used. */
  skills: Partial<Record<ClanSkillType, { count: number; usedAt: number[] }>>
}

export interface Clan {
  id: number
  slug: string
  name: string
  createdAt: string
  disabledFeatures: Feature[]
  users: StoredUser[]
  partyTypes: PartyType[]
  parties: StoredParty[]
  dischargeGroupColors: Record<string, string>
  eventTypes: ClanEventType[]
  events: StoredEvent[]
  divisions: StoredDivision[]
  reports: StoredReport[]
  settings: ClanSetting[]
}

export interface Session {
  token: string
  clan: Clan
  user: StoredUser
  expired?: boolean
  viewAs?: { readOnly: boolean; expiresAt: string }
}
