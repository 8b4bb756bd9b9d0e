import { UserRole } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import { lowerCase } from '@/utils/text'

/** The roles that a schema may let fill in answers. */
export const EDITOR_ROLES = [UserRole.PL, UserRole.PSL, UserRole.MEMBER]

export function editorRoleLabel(role: UserRole, t: TFunction): string {
  return EDITOR_ROLES.some((known) => known === role) ? t(`common.roles.${lowerCase(role)}`) : role
}
