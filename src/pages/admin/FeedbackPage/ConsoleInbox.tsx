/*
 * Adapts the assistant's Inbox component to the console's lists. ConsoleInbox turns a query result
 * into items and a footer button, and InboxRow gives the rows returned from renderRow a common
 * layout. Selection and list length belong to the caller, which is told of changes through
 * onSelect and onMore.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { PagedList } from '@/api/paging'
import type { Tenant } from '@/api/records/tenant'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import { Inbox } from '@/pages/assistant/inbox/Inbox'
import { timeAgo } from '@/utils/dateLabels'
import styles from './inbox.module.css'

export interface InboxTabProps {
  clans: readonly Tenant[]
  selectedId: number | undefined
  onSelect: (id: number) => void
}

interface ConsoleInboxProps<Row> extends Omit<InboxTabProps, 'clans'> {
  /**
   * The part of a query result that is needed here, so a useQuery result can be passed as it is.
   */
  list: { data: PagedList<Row> | undefined; isLoading: boolean; isPlaceholderData: boolean }
  onMore: () => void
  renderRow: (row: Row) => ReactNode
  header: ReactNode
  detail: ReactNode
  label: string
  empty: string
}

/** An inbox over a list that grows by "Show more". */
export function ConsoleInbox<Row extends { id: number }>({
  list,
  selectedId,
  onMore,
  ...props
}: ConsoleInboxProps<Row>) {
  const { t } = useTranslation()
  const rows = list.data?.data ?? []
  // With 45 matches and 20 rows loaded the button shows; once all 45 are loaded it goes. Before
  // the first answer both sides are 0, so there is no button.
  const hasMore = (list.data?.pagination.totalRows ?? 0) > rows.length

  // The button is disabled while the shorter list stays up as placeholder data, so a second press
  // cannot lengthen the list again before the first has loaded.
  return (
    <Inbox
      {...props}
      items={rows}
      itemKey={({ id }) => id}
      selectedKey={selectedId}
      isLoading={list.isLoading}
      footer={
        hasMore && (
          <TextButton disabled={list.isPlaceholderData} className={styles.more} onClick={onMore}>
            {t('admin.feedback.more')}
          </TextButton>
        )
      }
    />
  )
}

interface InboxRowProps {
  marker: ReactNode
  title: string
  at: string
  nickname: string | null | undefined
  /** The tags before the nickname. */
  children: ReactNode
}

/**
 * The dot belongs to the nickname, so a row without one does not end in a stray separator.
 */
export function InboxRow({ marker, title, at, nickname, children }: InboxRowProps) {
  const { t } = useTranslation()
  return (
    <>
      <div className={styles.headline}>
        {marker}
        <Typography type="s-midi" truncate className={styles.title}>
          {title}
        </Typography>
        <Typography type="xs-body" color="tertiary" noWrap>
          {timeAgo(at, t)}
        </Typography>
      </div>
      <div className={styles.meta}>
        {children}
        {nickname && <span>· {nickname}</span>}
      </div>
    </>
  )
}
