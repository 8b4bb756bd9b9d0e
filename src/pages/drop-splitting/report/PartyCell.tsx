import type { DropSplitReportRow } from '@/api/records/dropSplit'
import { IconCrown } from '@/components/icons/IconCrown'
import { Typography } from '@/components/Typography/Typography'
import { ClassAvatar } from '@/pages/parties/ClassAvatar'
import { cx } from '@/utils/cx'
import styles from './cells.module.css'

export function PartyCell({ row, isTop = false }: { row: DropSplitReportRow; isTop?: boolean }) {
  const { title, partyType, pl } = row.partyInfo
  return (
    <div className={styles.party}>
      <ClassAvatar icon={partyType?.icon} text={title.slice(0, 2)} size="sm" />
      <div className={styles.partyText}>
        <div className={cx(styles.partyTitle, isTop && styles.top)} title={title}>
          {isTop && <IconCrown size={14} aria-hidden />}
          <Typography type="s-strong" color="inherit" truncate>
            {title}
          </Typography>
        </div>
        {pl?.nickname && (
          <Typography type="xs-body" color="tertiary" tag="div" truncate>
            {pl.nickname}
          </Typography>
        )}
      </div>
    </div>
  )
}
