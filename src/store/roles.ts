/*
 * Answers questions about the signed-in user's role. The stored user is read again at each call,
 * so the answers follow a change of session.
 */
import { isClanLeadershipRole, UserRole } from '@tarnwick/common'
import { getStoredUser } from './session'

export function isClanLeadership(): boolean {
  return isClanLeadershipRole(getStoredUser()?.role)
}

export function isClanLeader(): boolean {
  return getStoredUser()?.role === UserRole.CL
}

export function isPartyLeader(): boolean {
  return getStoredUser()?.role === UserRole.PL
}

export function isPartySubLeader(): boolean {
  return getStoredUser()?.role === UserRole.PSL
}

export function isPartyLeadership(): boolean {
  return isPartyLeader() || isPartySubLeader()
}

/**
 * A role without an entry, such as MEMBER, manages nobody. CL and CCL include their own role; PL
 * and PSL do not.
 */
const MANAGED_ROLES: Partial<Record<UserRole, readonly UserRole[]>> = {
  CL: Object.values(UserRole),
  CCL: [UserRole.CCL, UserRole.PL, UserRole.PSL, UserRole.MEMBER],
  PL: [UserRole.PSL, UserRole.MEMBER],
  PSL: [UserRole.MEMBER],
}

/** Whether the signed-in user may act on a member of this role. */
export function canManageRole(role: UserRole | null | undefined): boolean {
  // A missing role counts as MEMBER on both sides: such a user manages nobody, yet a PSL may
  // manage them.
  const ownRole = getStoredUser()?.role ?? UserRole.MEMBER
  return MANAGED_ROLES[ownRole]?.includes(role ?? UserRole.MEMBER) ?? false
}
