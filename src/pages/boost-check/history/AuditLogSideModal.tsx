/*
 * Shows a user's audit log, page by page, in a side modal. The chosen page is stored together with
 * the user it belongs to, and the query, the pagination and the reset for another user all follow
 * from that pair.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconHistory } from '@/components/icons/IconHistory'
import { Pagination } from '@/components/Pagination/Pagination'
import { SideModal } from '@/components/SideModal/SideModal'
import { Spinner } from '@/components/Spinner/Spinner'
import { auditLogQuery } from '../queries'
import styles from './AuditLog.module.css'
import { AuditLogItem } from './AuditLogItem'

interface AuditLogSideModalProps {
  open: boolean
  onClose: () => void
  userId: number | undefined
  userName?: string
}

export function AuditLogSideModal({ open, onClose, userId, userName }: AuditLogSideModalProps) {
  const { t } = useTranslation()
  const [place, setPlace] = useState({ userId, page: 1 })
  // Worked out during render, so the first query for a new user already asks for the right page:
  // with user 5 on page 3 stored, user 8 gets page 1.
  const page = place.userId === userId ? place.page : 1
  // Setting state during render is fine here because the condition is false on the next pass. An
  // undefined user is skipped, so the last user's page survives until another user is chosen.
  if (userId !== undefined && userId !== place.userId) setPlace({ userId, page })

  // Nothing is fetched while the modal is closed. The flag comes after the spread, so it overrides
  // one set by the query itself.
  const { data: log, isLoading } = useQuery({ ...auditLogQuery(userId, page), enabled: open })
  const title = t('boost_check.audit_log.title')

  function renderBody() {
    if (isLoading)
      return (
        <div className={styles.loading}>
          <Spinner size="s" />
        </div>
      )
    // Covers an empty page and also a log that has no data yet without loading, as with a disabled
    // query.
    if (!log?.data.length) return <EmptyState icon={<IconHistory />} title={t('boost_check.audit_log.empty')} />
    return (
      <div className={styles.entries}>
        {log.data.map((entry) => (
          <AuditLogItem key={entry.id} entry={entry} />
        ))}
        <Pagination
          currentPage={page}
          totalPages={log.pagination?.totalPages ?? 1}
          onChange={(next) => setPlace({ userId, page: next })}
        />
      </div>
    )
  }

  return (
    <SideModal
      open={open}
      onClose={onClose}
      size="m"
      icon={<IconHistory />}
      title={userName ? `${title} - ${userName}` : title}
    >
      {renderBody()}
    </SideModal>
  )
}
