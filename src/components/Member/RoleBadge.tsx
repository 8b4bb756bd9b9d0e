/*
 * Draws the icon of a role, hidden from assistive technology, so the role must also be told in
 * text where it matters.
 */
import type { UserRole } from '@tarnwick/common'
import { memo } from 'react'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { roleIcon } from '@/components/icons/roleIcon'
import { cx } from '@/utils/cx'
import styles from './badges.module.css'

/**
 * A role without an entry still shows its icon, only without a class of its own.
 */
const ROLE_CLASSES: Partial<Record<UserRole, string>> = { CL: styles.cl, PL: styles.pl, MEMBER: styles.member }

interface RoleBadgeProps {
  role?: UserRole | null
  className?: string
}

export const RoleBadge = memo(function RoleBadge({ role, className }: RoleBadgeProps) {
  const icon = role && roleIcon(role)
  if (!icon) return null
  return (
    <span aria-hidden className={cx(styles.role, ROLE_CLASSES[role], className)}>
      <IconWrapper icon={icon} />
    </span>
  )
})
