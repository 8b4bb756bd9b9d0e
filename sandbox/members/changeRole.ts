import { SocketEvent, type UserRole } from '@tarnwick/common'
import type { Clan, StoredUser } from '../core/model'
import type { World } from '../core/world'

/** Gives a user another role and tells their open pages, which then read the user again. */
export function changeRole({ world, clan }: { world: World; clan: Clan }, user: StoredUser, role: UserRole): void {
  if (user.role === role) return
  user.role = role
  world.realtime.push({ clan, userId: user.id }, SocketEvent.ROLE_CHANGED, { role })
}
