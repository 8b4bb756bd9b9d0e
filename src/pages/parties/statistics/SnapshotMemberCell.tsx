/*
 * Shows a member as a small class avatar beside a nickname that is cut off when too long. Its
 * styles come from `MemberStatsCard.module.css`, so a change to `member` there alters this cell
 * too.
 */
import type { CharacterClass } from '@tarnwick/common'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { Typography } from '@/components/Typography/Typography'
import styles from './MemberStatsCard.module.css'

export function SnapshotMemberCell({
  nickname,
  characterClass,
}: {
  nickname: string
  characterClass?: CharacterClass | null
}) {
  return (
    <span className={styles.member}>
      <ClassAvatar size="xs" icon={characterClass} text={nickname} />
      <Typography type="xs-strong" truncate>
        {nickname}
      </Typography>
    </span>
  )
}
