/*
 * Looks up the component for a clan role in a `Map` and renders it without props; CL and CCL share
 * the crown.
 */
import type { ComponentType, ReactElement } from 'react'
import { UserRole } from '@tarnwick/common'
import { IconCrown } from './IconCrown'
import { IconShieldBadge } from './IconShieldBadge'
import { IconStarCircleOutline } from './IconStarCircleOutline'
import { IconSwordwoman } from './IconSwordwoman'

const ICONS = new Map<unknown, ComponentType>([
  [UserRole.CL, IconCrown],
  [UserRole.CCL, IconCrown],
  [UserRole.PL, IconShieldBadge],
  [UserRole.PSL, IconStarCircleOutline],
  [UserRole.MEMBER, IconSwordwoman],
])

/** The icon of a clan role, or nothing for any other value. */
export function roleIcon(role?: string | null): ReactElement | undefined {
  const Icon = ICONS.get(role)
  // A role without an entry gives undefined, which React renders as nothing, so callers can place
  // the result directly.
  return Icon && <Icon />
}
