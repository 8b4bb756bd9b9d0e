/*
 * Shows one application in a side panel, with its summary, conversation and, for clan leadership,
 * the decision bar. The id from the parent drives everything: it opens the panel, selects the
 * queries and starts a fresh conversation whenever it changes. Until the detail query answers, the
 * list's copy stands in for it. The chosen tab and the enlarged image are held here because
 * several children, or several applications in turn, share them.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { isOutage, serverErrorStatus } from '@/api/errors'
import type { RecruitingEntry } from '@/api/records/recruiting'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { ImagePreviewModal } from '@/components/ImagePreviewModal/ImagePreviewModal'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { SideModal } from '@/components/SideModal/SideModal'
import { Typography } from '@/components/Typography/Typography'
import { isClanLeadership } from '@/store/roles'
import { applicantName } from '../entries/applicant'
import { applicationEventsQuery, applicationQuery } from '../entries/queries'
import { StatusPill } from '../entries/StatusPill'
import styles from './ApplicationPanel.module.css'
import { ApplicationSummary } from './ApplicationSummary'
import { type ConversationTab, latestStatusEvent } from './conversation'
import { ConversationSection } from './ConversationSection'
import { DecisionBar } from './DecisionBar'
import { useChangeStatus, useMarkViewed } from './mutations'

interface ApplicationPanelProps {
  /**
   * Null closes the panel; the component itself stays mounted, so its state has to be reset by
   * hand.
   */
  applicationId: number | null
  /** The list's copy, shown until the panel's own read answers. */
  preview: RecruitingEntry | undefined
  onClose: () => void
}

export function ApplicationPanel({ applicationId, preview, onClose }: ApplicationPanelProps) {
  const { t } = useTranslation()
  const detail = useQuery(applicationQuery(applicationId))
  // Defaults to an empty list, so the children can read events before the query answers.
  const { data: events = [], isLoading: areEventsLoading } = useQuery(applicationEventsQuery(applicationId))
  const changeStatus = useChangeStatus()
  const [tab, setTab] = useState<ConversationTab>('chat')
  const [imageUrl, setImageUrl] = useState<string | null>(null)

  // Each opening has a conversation of its own, so neither an unsent text nor a late answer reaches the next one.
  const [opening, setOpening] = useState({ id: applicationId, count: 0 })
  // Runs during render, so the children never appear with the previous opening's state. Closing
  // and opening the same application also counts, as the id passes through null: count goes from 1
  // to 2 to 3, and the new key remounts the decision bar and the conversation.
  if (opening.id !== applicationId) {
    setOpening({ id: applicationId, count: opening.count + 1 })
    setImageUrl(null)
    // The tab returns to chat only on closing; going straight from one application to another
    // keeps it.
    if (applicationId === null) setTab('chat')
  }

  // A new status may take the application off the list before the panel's own read has answered.
  const [listed, setListed] = useState(preview)
  // Remembers the last copy seen, even after preview becomes undefined. The comparison stops the
  // render from setting state again and again.
  if (preview && preview !== listed) setListed(preview)
  // A 404 means the application is gone, so the remembered copy must not be shown as if it still
  // existed.
  const isDeleted = serverErrorStatus(detail.error) === 404
  // The panel's own read wins over the list's copy. The id check is needed because listed may
  // still hold the application opened before.
  const entry = detail.data ?? (listed?.id === applicationId && !isDeleted ? listed : undefined)
  // Called on every render, as hooks require, with undefined until an entry is available.
  useMarkViewed(entry)
  const name = entry ? (applicantName(entry) ?? t('recruiting.card.no_name')) : t('recruiting.panel.title')

  // The body shows an entry if there is one, then an error, then loading. A failed read other than
  // 404 therefore stays unseen while the list's copy can be shown. An outage gets a different
  // title from other failures, so a connection problem is not reported as a missing application.
  return (
    <>
      <SideModal
        size="l"
        open={applicationId !== null}
        onClose={onClose}
        title={
          <div className={styles.title}>
            <Typography tag="h2" type="l-strong" truncate>
              {name}
            </Typography>
            {entry && <StatusPill status={entry.status} />}
          </div>
        }
        footer={
          entry &&
          isClanLeadership() && (
            <DecisionBar
              key={opening.count}
              status={entry.status}
              decision={latestStatusEvent(events, entry.status)}
              playerName={name}
              isChanging={changeStatus.isPending}
              onChange={(status) => changeStatus.mutate({ id: entry.id, status })}
            />
          )
        }
      >
        {entry && (
          <div className={styles.body}>
            <ApplicationSummary entry={entry} onOpenImage={setImageUrl} />
            <ConversationSection
              key={opening.count}
              entry={entry}
              events={events}
              isLoading={areEventsLoading}
              playerName={name}
              tab={tab}
              onTabChange={setTab}
              onOpenImage={setImageUrl}
            />
          </div>
        )}
        {!entry && detail.isError && (
          <EmptyState
            title={t(isOutage(detail.error) ? 'common.page_error.partial_title' : 'recruiting.panel.not_found')}
          />
        )}
        {!entry && !detail.isError && <LoadingState title={t('common.states.loading')} />}
      </SideModal>
      <ImagePreviewModal
        open={imageUrl !== null}
        onClose={() => setImageUrl(null)}
        imageUrl={imageUrl ?? ''}
        title={name}
      />
    </>
  )
}
