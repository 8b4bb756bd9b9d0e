/*
 * Shows a short mark for the member's type and gives assistive technology the full name instead.
 */
import { memo } from 'react'
import { toneClass } from '@/components/styles/tone'
import { cx } from '@/utils/cx'
import styles from './badges.module.css'

const MAIN = { mark: 'M', name: 'Main member', tone: 'accent' } as const
const ADDITIONAL = { mark: 'AD', name: 'Additional member', tone: 'warning' } as const

interface MemberTypeBadgeProps {
  /**
   * Anything but true, null and undefined included, shows the additional mark.
   */
  isMain?: boolean | null
  className?: string
}

export const MemberTypeBadge = memo(function MemberTypeBadge({ isMain, className }: MemberTypeBadgeProps) {
  const { mark, name, tone } = isMain ? MAIN : ADDITIONAL
  return (
    <span role="img" aria-label={name} className={cx(styles.type, toneClass(tone), className)}>
      {mark}
    </span>
  )
})
