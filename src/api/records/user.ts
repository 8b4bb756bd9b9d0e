/*
 * Shapes for reading, filtering and writing the clan's roster.
 */
import type { CharacterClass, UserRole, UserStatus } from '@tarnwick/common'
import type { PageQuery } from '../paging'

/** One row of the clan's roster. */
export interface User {
  id: number
  login: string
  nickname: string
  class?: CharacterClass | null
  role: UserRole
  status: UserStatus
  party: { id: number; title: string; shortName?: string | null } | null
  lastActivity?: string | null
  twoFactorEnabled: boolean
  avatar?: string | null
}

export interface UserFilter extends PageQuery {
  search?: string
  partyId?: string
  /**
   * Can only be switched on; to list without it, leave the field out.
   */
  online?: 'true'
  /** Orders by last activity. */
  activity?: 'asc' | 'desc'
}

export interface UserInput {
  nickname: string
  class?: CharacterClass
  status: UserStatus
  role: UserRole
}

/**
 * Login and password are set here at creation; a later edit takes plain `UserInput`, which carries
 * neither.
 */
export interface NewUserInput extends UserInput {
  login: string
  password: string
}

export interface PasswordChange {
  currentPassword: string
  newPassword: string
}
