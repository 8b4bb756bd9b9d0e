/*
 * Draws who a table row is about: the class avatar with the title's first letters as its text, the
 * title, and a nickname line that is left out when there is no nickname.
 */
import type { DropSplitReportRow } from '@/api/records/dropSplit'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { IconCrown } from '@/components/icons/IconCrown'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { firstLetters } from '@/utils/text'
import styles from './cells.module.css'

/**
 * `isTop` adds the crown and the `top` class. The title text inherits its colour from the wrapper
 * that carries this class, and the wrapper's `title` attribute keeps a truncated title readable on
 * hover.
 */
export function PartyCell({ row, isTop = false }: { row: DropSplitReportRow; isTop?: boolean }) {
  const { title, partyType, pl } = row.partyInfo
  return (
    <div className={styles.party}>
      <ClassAvatar icon={partyType?.icon} text={firstLetters(title)} size="sm" />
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
