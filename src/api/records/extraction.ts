import type { CharacterClass, UserRole } from '@tarnwick/common'

/** One line of a party window, as the server read it. */
export interface ExtractMemberRow {
  matchedUserId: number | null
  /** 0 to 1. */
  matchConfidence?: number | null
  rawName: string
  kills: number | null
  deaths: number | null
  pvpDamage: number | null
  pveDamage: number | null
}

/** One recognised screenshot. */
export interface ExtractResult {
  /** The screenshot's position in the list that was sent. */
  index: number
  matchedDivisionId: number | null
  matchedPartyId: number | null
  matchedPartyTitle: string | null
  /** How sure the party match is, 0 to 1. */
  confidence: number
  leaderRawName: string | null
  partyTotals: { points: number | null }
  members: ExtractMemberRow[]
}

export interface ExtractAnswer {
  results: ExtractResult[]
  /** Only for users whose screenshots are counted. */
  quota?: { limit: number; usedThisWeek: number } | null
}

export interface ExtractAllowance {
  /** Null without access. */
  weeklyLimit: number | null
  usedThisWeek: number
}

/** A member's allowance, as the clan's leadership sees it. */
export interface AiExtractPermission extends ExtractAllowance {
  userId: number
  login?: string | null
  nickname: string
  avatar?: string | null
  class?: CharacterClass | null
  role: UserRole
  partyId: number | null
  partyTitle: string | null
  partyTypeIcon: CharacterClass | null
}
