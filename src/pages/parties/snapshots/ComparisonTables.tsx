/*
 * Holds the two tables of the comparison dialog. The roster table puts removed, added and
 * unchanged members in columns of their own, so a row there is just a position and its cells are
 * unrelated people. The member table has one member to a row, with the chosen metric from both
 * snapshots next to each other. Both draw members through memberCell and show an empty state when
 * there are no rows.
 */
import { useTranslation } from 'react-i18next'
import type { MemberStats, StatSnapshot } from '@/api/records/partyStatistics'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { Table } from '@/components/Table/Table'
import type { TableColumn } from '@/components/Table/types'
import { Typography, type TypographyColor } from '@/components/Typography/Typography'
import { formatMemberMetric, type MemberMetric, snapshotMemberKey } from '../statistics/metrics'
import { SnapshotMemberCell } from '../statistics/SnapshotMemberCell'
import styles from './CompareStatisticsModal.module.css'
import { type ComparedMember, compareMembers, rosterChanges, type RosterStatus } from './comparison'

/**
 * This order is the order of the columns from left to right.
 */
const ROSTER_STATUSES = ['removed', 'added', 'unchanged'] as const
const ROSTER_STATUS_COLORS: Record<RosterStatus, TypographyColor> = {
  removed: 'danger',
  added: 'success',
  unchanged: 'tertiary',
}

export interface SnapshotPair {
  snapshotA: StatSnapshot
  snapshotB: StatSnapshot
}

/**
 * Without a member the cell stays empty, which is how the shorter roster columns are filled up.
 */
const memberCell = (member?: MemberStats) =>
  member ? <SnapshotMemberCell nickname={member.nickname} characterClass={member.class} /> : null

/**
 * Swapping the snapshots would swap the meaning of removed and added, as the changes are taken
 * from A to B.
 */
export function RosterTable({ snapshotA, snapshotB }: SnapshotPair) {
  const { t } = useTranslation()
  const roster = rosterChanges(snapshotA.members, snapshotB.members)
  // The longest list sets the number of rows. With 2 removed, 0 added and 7 unchanged there are 7
  // rows, and from the third on just the last column is filled. Three empty lists give 0 rows and
  // so the empty state.
  const length = Math.max(...ROSTER_STATUSES.map((status) => roster[status].length))
  const columns = ROSTER_STATUSES.map((status): TableColumn<{ index: number }> => ({
    key: status,
    width: '33.3%',
    renderHeader: () => (
      <Typography type="xs-strong" color={ROSTER_STATUS_COLORS[status]} uppercase>
        {`${t(`my_party.compare_statistics.roster_${status}`)} (${roster[status].length})`}
      </Typography>
    ),
    // An index past the end of a shorter list gives undefined, which memberCell accepts.
    render: ({ index }) => memberCell(roster[status][index]),
  }))

  return (
    <Table
      aria-label={t('my_party.compare_statistics.roster_diff')}
      className={styles.table}
      mobileLayout="scroll"
      columns={columns}
      data={Array.from({ length }, (_, index) => ({ index }))}
      rowKey="index"
      emptyState={<EmptyState title={t('my_party.compare_statistics.member_stats_empty')} />}
    />
  )
}

export function MemberTable({ snapshotA, snapshotB, metric }: SnapshotPair & { metric: MemberMetric }) {
  const { t } = useTranslation()
  const title = t('my_party.compare_statistics.member_stats')
  // The key is both the column's key and the field read from the row, so it has to match the
  // snapshot passed with it.
  const valueColumn = (key: 'valueA' | 'valueB', snapshot: StatSnapshot): TableColumn<ComparedMember> => ({
    key,
    align: 'right',
    renderHeader: () => (
      <Typography type="xs-strong" color="inherit" truncate className={styles.columnTitle}>
        {snapshot.title}
      </Typography>
    ),
    // The same metric goes to compareMembers below, so the values and their format stay in step.
    render: (row) => formatMemberMetric(row[key], metric),
  })

  return (
    <Table
      aria-label={title}
      className={styles.table}
      mobileLayout="scroll"
      columns={[
        { key: 'member', header: title, render: (row) => memberCell(row.member) },
        valueColumn('valueA', snapshotA),
        valueColumn('valueB', snapshotB),
      ]}
      data={compareMembers(snapshotA.members, snapshotB.members, metric)}
      rowKey={(row) => snapshotMemberKey(row.member)}
      emptyState={<EmptyState title={t('my_party.compare_statistics.member_stats_empty')} />}
    />
  )
}
