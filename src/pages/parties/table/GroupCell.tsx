/*
 * Shows what a table row stands for, with an avatar, a title and a line of small remarks. The
 * row's `kind` decides the look: a total has no avatar, a type states its number of groups, and a
 * party is indented when rows are grouped by type. The leader and the inactive mark depend on the
 * row's data instead.
 */
import { useTranslation } from 'react-i18next'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import type { DisplayRow } from './displayRows'
import styles from './GroupCell.module.css'

export function GroupCell({ row, groupByType }: { row: DisplayRow; groupByType: boolean }) {
  const { t } = useTranslation()
  // The avatar text falls back to the party title when the type title is missing or empty.
  // `isActive` is compared with `false` below, so a row that leaves it undefined is not marked
  // inactive.
  const { kind, partyTitle, partyLeaderNickname } = row
  return (
    <div className={cx(styles.cell, groupByType && kind === 'party' && styles.indented)}>
      {kind !== 'total' && <ClassAvatar size="s" icon={row.partyTypeIcon} text={row.partyTypeTitle || partyTitle} />}
      <div className={styles.text}>
        <Typography tag="div" type={kind === 'party' ? 's-body' : 's-strong'} truncate>
          {partyTitle}
        </Typography>
        <div className={styles.meta}>
          {kind === 'type' && (
            <Typography type="xs-body" color="tertiary">
              {t('parties.statistics.groups_count', { number: row.partyCount })}
            </Typography>
          )}
          {partyLeaderNickname && (
            <Typography type="xs-body" color="accent" truncate>
              {partyLeaderNickname}
            </Typography>
          )}
          {row.isActive === false && (
            <Typography type="xs-body" color="warning" noWrap>
              {t('parties.statistics.inactive')}
            </Typography>
          )}
        </div>
      </div>
    </div>
  )
}
