/*
 * Shows its children to a stored user whose role is listed, or to any stored user when `ALL` is
 * listed. Without a user even `ALL` shows nothing.
 */
import type { UserRole } from '@tarnwick/common'
import { useSyncExternalStore, type ReactNode } from 'react'
import { getStoredUser, subscribeToSession } from '@/store/session'

interface PermissionsProps {
  /** Exact roles: listing `PL` does not admit `CL`. */
  allowedRoles: readonly (UserRole | 'ALL')[]
  children: ReactNode
}

export function Permissions({ allowedRoles, children }: PermissionsProps) {
  const user = useSyncExternalStore(subscribeToSession, getStoredUser)
  return user && (allowedRoles.includes('ALL') || allowedRoles.includes(user.role)) ? children : null
}
