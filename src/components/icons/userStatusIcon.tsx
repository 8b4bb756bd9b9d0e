import type { ComponentType, ReactElement } from 'react'
import { UserStatus } from '@tarnwick/common'
import { IconBan } from './IconBan'
import { IconBolt } from './IconBolt'
import { IconDotsCircle } from './IconDotsCircle'

const ICONS = new Map<unknown, ComponentType>([
  [UserStatus.PENDING, IconDotsCircle],
  [UserStatus.ACTIVE, IconBolt],
  [UserStatus.UNACTIVE, IconBan],
])

/** The icon of an account status, or nothing for any other value. */
export function userStatusIcon(status?: string | null): ReactElement | undefined {
  const Icon = ICONS.get(status)
  return Icon && <Icon />
}
