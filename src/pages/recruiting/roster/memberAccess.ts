/*
 * Decides what the signed-in user may do to a member; deleting asks for everything managing does,
 * and that the account is not one's own.
 */
import type { User } from '@/api/records/user'
import { canManageRole } from '@/store/roles'
import { getStoredUser } from '@/store/session'
import { ADMIN_LOGIN } from '@/utils/logins'

export const isAdminAccount = (member: User) => member.login === ADMIN_LOGIN

/**
 * With no stored user the right side is undefined, which equals no numeric id.
 */
export const isOwnAccount = (member: User) => member.id === getStoredUser()?.id

export const canManage = (member: User) => !isAdminAccount(member) && canManageRole(member.role)

export const canDelete = (member: User) => canManage(member) && !isOwnAccount(member)
