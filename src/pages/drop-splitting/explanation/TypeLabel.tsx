import type { SplitPreviewType } from '@/api/records/dropSplit'
import { Typography } from '@/components/Typography/Typography'
import { ClassAvatar } from '@/pages/parties/ClassAvatar'
import styles from './explanation.module.css'
import { RolePill } from './RolePill'

export function TypeLabel({ type }: { type: SplitPreviewType }) {
  return (
    <div className={styles.identity}>
      <ClassAvatar icon={type.icon} text={type.title.slice(0, 2)} size="s" />
      <div className={styles.names}>
        <Typography type="s-strong" truncate>
          {type.title}
        </Typography>
        <RolePill metric={type.metric} />
      </div>
    </div>
  )
}
