/*
 * Groups the roles into party and clan leadership and decides who sees a skill. `isSkillVisibleTo`
 * takes the first rule that applies, so the order of its checks is part of the result.
 */
import { UserRole } from './enums/users'

export const PARTY_LEADERSHIP_ROLES: readonly UserRole[] = [UserRole.PL, UserRole.PSL]
export const CLAN_LEADERSHIP_ROLES: readonly UserRole[] = [UserRole.CL, UserRole.CCL]
export const LEADERSHIP_ROLES: readonly UserRole[] = [...CLAN_LEADERSHIP_ROLES, ...PARTY_LEADERSHIP_ROLES]

export function isClanLeadershipRole(role: UserRole | null | undefined): boolean {
  return !!role && CLAN_LEADERSHIP_ROLES.includes(role)
}

interface SkillAssignment {
  assignedUserId?: number | null
  assignedClasses?: readonly string[] | null
}

interface SkillViewer {
  id: number
  role: UserRole
  class?: string | null
}

/** Leaders see every party and personal skill; others see those assigned to them, to their class or to nobody. */
export function isSkillVisibleTo(skill: SkillAssignment, user: SkillViewer | null | undefined): boolean {
  if (!user) return false
  if (LEADERSHIP_ROLES.includes(user.role)) return true
  // A personal assignment settles it, and the class list is not read even if the user's class is
  // in it.
  if (typeof skill.assignedUserId === 'number') return skill.assignedUserId === user.id
  if (!skill.assignedClasses?.length) return true
  // A user without a class sees no skill that is tied to classes.
  return !!user.class && skill.assignedClasses.includes(user.class)
}
