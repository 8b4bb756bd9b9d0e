/*
 * Shows the roster as a table with identity, party, role, status and last activity, plus selection
 * and an actions column for the clan leadership. Rows, filter, selection and pagination all come
 * from the roster object, and changes are sent back to its handlers, so the table keeps no copy of
 * them. The columns are built once and reused until something they display changes.
 */
import type { TFunction } from 'i18next'
import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import type { User } from '@/api/records/user'
import { UserAvatar } from '@/components/Avatar/UserAvatar'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconCalendar } from '@/components/icons/IconCalendar'
import { IconUsers } from '@/components/icons/IconUsers'
import { MemberIdentity } from '@/components/Member/MemberIdentity'
import { Table } from '@/components/Table/Table'
import type { TableColumn } from '@/components/Table/types'
import { useOnlineUsers } from '@/hooks/useOnlineUsers'
import { useStableHandlers } from '@/hooks/useStableHandlers'
import { isClanLeadership } from '@/store/roles'
import { cx } from '@/utils/cx'
import { DATE_FORMATS, formatDate } from '@/utils/dates'
import { lowerCase } from '@/utils/text'
import { canDelete, isAdminAccount } from './memberAccess'
import { type MemberActions, MemberMenu } from './MemberMenu'
import styles from './MembersTable.module.css'
import { MemberStatus } from './MemberStatus'
import type { Roster } from './useRoster'

const ADMIN_NAME = '\u2694\uFE0F Admin'

interface CellProps {
  member: User
  /**
   * Worked out by the column from the set of online ids, so the cells need no presence
   * subscription either.
   */
  isOnline: boolean
  /** Handed down, so that the cells do not each subscribe to the language. */
  t: TFunction
}

/**
 * An admin account is shown under a fixed name and role instead of its nickname.
 */
function Identity({ member, isOnline, t }: CellProps) {
  const isAdmin = isAdminAccount(member)
  return (
    <MemberIdentity
      avatar={<UserAvatar user={member} size="sm" status={isOnline ? 'online' : undefined} />}
      nickname={isAdmin ? ADMIN_NAME : member.nickname}
      characterClass={member.class}
      subtitle={isAdmin ? t('common.roles.overwatcher') : undefined}
      fallback={t('common.states.no_information')}
    />
  )
}

/**
 * Being online wins over the stored time: an online member reads as present now even if the last
 * activity is old or missing.
 */
function LastActivity({ member: { lastActivity }, isOnline, t }: CellProps) {
  const lastSeen = lastActivity
    ? formatDate(lastActivity, DATE_FORMATS.DATE_TIME_SECONDS)
    : t('common.states.no_information')
  return (
    <span className={cx(styles.activity, isOnline && styles.online)}>
      <IconCalendar size={14} aria-hidden />
      {isOnline ? t('online.now') : lastSeen}
    </span>
  )
}

/**
 * Builds the columns for the current language, presence and rights. The handlers are made stable
 * first because they are a dependency of the memo: a caller that passes a fresh object on each
 * render would otherwise rebuild every column each time.
 */
function useColumns(latestActions: MemberActions, manages: boolean) {
  const { t } = useTranslation()
  // When presence is not enabled, the activity column remains but cannot be sorted.
  const { enabled: knowsPresence, onlineIds } = useOnlineUsers()
  const actions = useStableHandlers(latestActions)

  return useMemo(() => {
    const columns: TableColumn<User>[] = [
      {
        key: 'nickname',
        header: t('members.columns.nickname'),
        width: 280,
        // The column closes over the online ids, so a change of presence has to rebuild the
        // columns for the cells to show it.
        render: (member) => <Identity member={member} isOnline={onlineIds.has(member.id)} t={t} />,
      },
      { key: 'party', header: t('members.columns.party'), render: ({ party }) => party?.title || '-' },
      {
        key: 'role',
        header: t('members.columns.role'),
        // The admin check comes before the role, so an admin account never shows the role stored
        // on it.
        render: (member) =>
          isAdminAccount(member) ? (
            <span className={styles.admin}>{t('common.roles.admin')}</span>
          ) : (
            t(`common.roles.${lowerCase(member.role)}`)
          ),
      },
      { key: 'status', header: t('members.columns.status'), render: ({ status }) => <MemberStatus status={status} /> },
      {
        key: 'lastActivity',
        header: t('members.columns.last_active'),
        sortable: knowsPresence,
        className: styles.activityColumn,
        render: (member) => <LastActivity member={member} isOnline={onlineIds.has(member.id)} t={t} />,
      },
    ]
    // Added last and only for the leadership, so other viewers get no empty column. Within it,
    // MemberMenu still decides row by row whether there is anything to show.
    if (manages) {
      columns.push({
        key: 'actions',
        header: t('members.columns.actions'),
        width: 80,
        align: 'center',
        className: styles.actionsColumn,
        render: (member) => <MemberMenu member={member} actions={actions} />,
      })
    }
    return columns
  }, [t, knowsPresence, onlineIds, manages, actions])
}

export function MembersTable({ roster, actions }: { roster: Roster; actions: MemberActions }) {
  const { t } = useTranslation()
  // One flag controls both the checkboxes and the actions column.
  const manages = isClanLeadership()
  const columns = useColumns(actions, manages)

  // The same check decides whether a row can be selected and whether it is styled as protected, so
  // the look matches the behaviour. The activity filter doubles as the sort direction: while it is
  // set, lastActivity is the sorted column, and while it is unset, no column is. Selected members
  // are held as whole records, and only their ids are given to the table, to match rowKey.
  return (
    <Table
      className={styles.roster}
      aria-label={t('members.title')}
      columns={columns}
      data={roster.rows}
      rowKey="id"
      isLoading={roster.isLoading}
      selectable={manages}
      isRowSelectable={canDelete}
      rowClassName={(member) => !canDelete(member) && styles.protected}
      selectedRows={roster.selected.map(({ id }) => id)}
      onSelectionChange={roster.selectOnPage}
      sortKey={roster.filter.activity && 'lastActivity'}
      sortDirection={roster.filter.activity}
      onSortChange={roster.cycleSort}
      pagination={roster.pagination}
      emptyState={
        <EmptyState
          icon={<IconUsers />}
          title={t('members.empty.title')}
          description={t('members.empty.description')}
        />
      }
    />
  )
}
