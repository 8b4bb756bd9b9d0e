/*
 * Shows the members' figures of an activity in a sortable table. The sort state lives here: the
 * table reports a new key and direction, the state changes, and sortMembers orders the rows on the
 * next render. The column keys therefore double as the sort keys understood by memberSortValue.
 */
import { safeRatio } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { BorrowedMember, MemberActivity } from '@/api/records/activity'
import { MemberIdentity } from '@/components/Member/MemberIdentity'
import { Table } from '@/components/Table/Table'
import type { SortDirection, TableColumn } from '@/components/Table/types'
import { Typography } from '@/components/Typography/Typography'
import { formatCompact } from '@/utils/numbers'
import styles from './eventDetails.module.css'
import { borrowedNote, memberDisplayName, sortMembers } from './memberStats'

/**
 * `as const` keeps 'right' a literal type; widened to string it wouldn't fit a column type that
 * allows only certain alignments.
 */
const FIGURE = { sortable: true, align: 'right' } as const

export function MemberStatsTable({
  rows,
  borrowedMembers,
}: {
  rows: MemberActivity[]
  borrowedMembers: BorrowedMember[]
}) {
  const { t } = useTranslation()
  // Key and direction share one state, so both change in a single update. The table starts with
  // the highest PvP damage on top.
  const [sort, setSort] = useState<{ key: string; direction: SortDirection }>({ key: 'pvpDamage', direction: 'desc' })
  const title = t('drop_splitting.event_details.member_stats')

  // A key that memberSortValue doesn't know sorts by PvP damage, so a new sortable column needs a
  // case there as well. 'kd' is worked out from kills and deaths, the same way for display and for
  // sorting.
  const columns: TableColumn<MemberActivity>[] = [
    {
      key: 'name',
      header: t('drop_splitting.event_details.member'),
      sortable: true,
      // A row without a linked user still gets a name, from rawName, but no class.
      render: (row) => (
        <MemberIdentity
          size="s"
          className={styles.member}
          nickname={memberDisplayName(row)}
          characterClass={row.user?.class}
          subtitle={borrowedNote(row, borrowedMembers, t) ?? null}
        />
      ),
    },
    { ...FIGURE, key: 'kills', header: t('activities.stats.kills') },
    { ...FIGURE, key: 'deaths', header: t('activities.stats.deaths') },
    { ...FIGURE, key: 'kd', header: 'K/D', render: (row) => safeRatio(row.kills, row.deaths) },
    {
      ...FIGURE,
      key: 'pvpDamage',
      header: 'PvP',
      // The short form is for display only. Sorting uses the full number, so two rows that read
      // alike can still have a definite order.
      render: (row) => <span className={styles.pvp}>{formatCompact(row.pvpDamage)}</span>,
    },
    { ...FIGURE, key: 'pveDamage', header: 'PvE', render: (row) => formatCompact(row.pveDamage) },
  ]

  return (
    <section aria-label={title} className={styles.section}>
      <Typography type="m-strong" tag="h3">
        {title}
      </Typography>
      <Table
        className={styles.members}
        columns={columns}
        data={sortMembers(rows, sort.key, sort.direction)}
        rowKey="id"
        mobileLayout="scroll"
        sortKey={sort.key}
        sortDirection={sort.direction}
        onSortChange={(key, direction) => setSort({ key, direction })}
      />
    </section>
  )
}
