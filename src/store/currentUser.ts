import type { CharacterClass, Feature, UserRole } from '@tarnwick/common'

/** One clan's isolated space on the server. */
export interface Tenant {
  slug: string
}

/** The clan's name and logo, and its own name and icon for the `GOLD` currency. */
export interface ClanData {
  clanName?: string | null
  clanLogo?: string | null
  goldName?: string | null
  goldIcon?: string | null
}

export interface CurrentUser {
  id: number
  login: string
  /** The character's name. */
  nickname: string
  class?: CharacterClass | null
  role: UserRole
  avatar?: string | null
  party: { id: number; title: string; partyTypeId: number | null; dischargeGroup: number | null } | null
  /** The console's administrator: a kind of session, not a role. */
  isSystemAdmin?: boolean | null
  /** The password must be changed before anything else. */
  isTemporaryPassword?: boolean | null
  /** Present only while the system administrator views the program as this user. */
  viewAs?: { readOnly: boolean; expiresAt: string } | null
  clanData?: ClanData | null
  disabledFeatures?: Feature[] | null
  isTelegramLinked?: boolean | null
  telegramUsername?: string | null
  weeklyDigest?: boolean | null
  /** Null without access to screenshot extraction. */
  aiExtractWeeklyLimit?: number | null
  /** Only in the answers that open a session, and so in the stored copy. */
  token?: string | null
}

/** The answer that opens a session: a completed sign-in, or a view-as. */
export interface Session extends CurrentUser {
  token: string
  tenant?: Tenant | null
}
