import type { CharacterClass, ClientType, Feature, UserRole, UserStatus } from '@tarnwick/common'
import type { ClanService } from '../clanServices'
import type { OverlayDevice } from '../overlayLink'
import type { AssistantLimits } from './assistant'

export type TenantStatus = 'ACTIVE' | 'INACTIVE' | 'SUSPENDED'

/** A clan as the console sees it. */
export interface Tenant {
  id: number
  name: string
  slug: string
  status: TenantStatus
  logoUrl?: string | null
  membersCount?: number | null
  onlineCount?: number | null
  onlineDesktopCount?: number | null
  onlineWebCount?: number | null
  createdAt: string
  services?: ClanService[] | null
  /** This and the limits come with the detail; a list row need not carry them. */
  disabledFeatures?: Feature[] | null
  aiAssistantLimits?: AssistantLimits | null
}

export type NewTenant = Pick<Tenant, 'name' | 'slug'>

export interface LedParty {
  id: number
  title: string
  isActive: boolean
  icon?: CharacterClass | null
  psl?: { id: number } | null
  members: { userId: number; isMain: boolean }[]
}

export interface TenantUser {
  id: number
  login: string
  nickname: string
  class: CharacterClass | null
  role: UserRole
  status: UserStatus
  twoFactorEnabled: boolean
  lastActivity: string | null
  createdAt: string
  isOnline: boolean
  onlineClients: ClientType[]
  /** The parties this user leads. */
  parties: LedParty[]
}

export interface NewTenantUser {
  login: string
  password: string
  nickname: string
}

export interface ServiceDecision {
  active: boolean
  /** "yyyy-MM-dd", or null for no end. */
  activeUntil: string | null
}

export interface TenantAssistantUsage {
  today: { questions: number; capacity: number }
  month: { questions: number; costUsd: number }
}

export interface TenantDevice extends OverlayDevice {
  clan: Pick<Tenant, 'slug' | 'name'>
  /** Null once the account has been deleted. */
  user: Pick<TenantUser, 'id' | 'role' | 'nickname'> | null
}
