/*
 * Lays out one member as a tile with a class avatar, the name and an optional subtitle, followed
 * by a type badge and a slot at the end. `isMain` sets both the tone of the tile and the badge, so
 * the two agree.
 */
import type { CharacterClass } from '@tarnwick/common'
import { memo, type ReactNode } from 'react'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { toneClass } from '@/components/styles/tone'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './MemberItem.module.css'
import { MemberTypeBadge } from './MemberTypeBadge'

interface MemberItemProps {
  nickname: string
  characterClass?: CharacterClass | null
  /**
   * Null and undefined count as an additional member, which gives the warning tone.
   */
  isMain?: boolean | null
  /**
   * Null or an empty string leaves the line out; no class name takes its place.
   */
  subtitle?: ReactNode
  /**
   * An element created anew on each parent render defeats the `memo`, which compares props by
   * identity.
   */
  badge?: ReactNode
  showTypeBadge?: boolean
  endSlot?: ReactNode
  className?: string
}

/** A roster tile. It is a list item: put it in an element with `role="list"`. */
export const MemberItem = memo(function MemberItem({
  nickname,
  characterClass,
  isMain,
  subtitle,
  badge,
  showTypeBadge = true,
  endSlot,
  className,
}: MemberItemProps) {
  return (
    <div
      role="listitem"
      className={cx(styles.tile, toneClass(isMain ? 'accent' : 'warning'), isMain && styles.main, className)}
    >
      <ClassAvatar size="xs" icon={characterClass} text={nickname} />
      <div className={styles.text}>
        <div className={styles.name}>
          <Typography type="xs-strong" truncate>
            {nickname}
          </Typography>
          {badge}
        </div>
        {subtitle && (
          <Typography tag="div" type="xs-body" color="tertiary" truncate>
            {subtitle}
          </Typography>
        )}
      </div>
      {showTypeBadge && <MemberTypeBadge isMain={isMain} />}
      {endSlot}
    </div>
  )
})
