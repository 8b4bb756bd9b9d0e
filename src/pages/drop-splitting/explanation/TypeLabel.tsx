/*
 * Shows a party type as its avatar and title together with the pill of its role metric.
 */
import type { SplitPreviewType } from '@/api/records/dropSplit'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { Typography } from '@/components/Typography/Typography'
import { firstLetters } from '@/utils/text'
import styles from './explanation.module.css'
import { RolePill } from './RolePill'

/**
 * The metric is passed on unchecked because RolePill accepts null. Long titles are truncated, and
 * their first letters serve as the avatar's text.
 */
export function TypeLabel({ type }: { type: SplitPreviewType }) {
  return (
    <div className={styles.identity}>
      <ClassAvatar icon={type.icon} text={firstLetters(type.title)} size="s" />
      <div className={styles.names}>
        <Typography type="s-strong" truncate>
          {type.title}
        </Typography>
        <RolePill metric={type.metric} />
      </div>
    </div>
  )
}
