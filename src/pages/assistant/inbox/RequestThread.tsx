/*
 * Draws a feedback request as an ordered thread: the author's message with its attachments, then
 * one entry for each later status with a translated title and text. Both kinds of entry share one
 * header with the title and the time. Statuses pass through `knownFeedbackStatus` first, so the
 * icon, the colour and the texts of an entry agree.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { FeedbackRequest } from '@/api/records/feedback'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { toneClass } from '@/components/styles/tone'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { DATE_FORMATS, formatDate } from '@/utils/dates'
import { lowerCase } from '@/utils/text'
import { AttachmentsView } from './AttachmentsView'
import { FEEDBACK_STATUS_STYLE, knownFeedbackStatus } from './feedbackStatusStyle'
import styles from './RequestThread.module.css'

/** A request as a conversation: the author's message, then every change of its status. */
export function RequestThread({ request, author }: { request: FeedbackRequest; author: string | null | undefined }) {
  const { t } = useTranslation()
  // The key on `AttachmentsView` remounts it when another request is shown. Without it, an
  // attachment opened in its state would stay open over the next request.
  return (
    <ol className={styles.thread}>
      <li className={styles.entry}>
        <EntryHeader title={author} at={request.createdAt} />
        <Typography tag="p" type="s-body" className={styles.description}>
          {request.description}
        </Typography>
        <AttachmentsView key={request.id} attachments={request.attachments ?? []} />
      </li>
      {request.statusHistory.slice(1).map(({ at, ...change }, index) => {
        // The first entry of the history gets no item of its own, since the thread already opens
        // with the request. A history of PENDING, then RESOLVED adds just the RESOLVED entry.
        const status = knownFeedbackStatus(change.status)
        const { color, icon } = FEEDBACK_STATUS_STYLE[status]
        return (
          <li key={index} className={cx(styles.entry, styles.change, toneClass(color))}>
            <EntryHeader icon={icon} title={t(`feedback.thread.${lowerCase(status)}`)} at={at} />
            <Typography tag="p" type="s-body" color="secondary">
              {t(`feedback.thread.${lowerCase(status)}_text`)}
            </Typography>
          </li>
        )
      })}
    </ol>
  )
}

/**
 * The author's message has no icon, and its author may be missing, so `title` accepts null and
 * undefined.
 */
function EntryHeader({ icon, title, at }: { icon?: ReactNode; title: string | null | undefined; at: string }) {
  return (
    <div className={styles.header}>
      <IconWrapper icon={icon} aria-hidden />
      <Typography type="s-strong" color="inherit" className={styles.title}>
        {title}
      </Typography>
      <Typography type="xs-body" color="secondary" noWrap>
        {formatDate(at, DATE_FORMATS.DATE_TIME)}
      </Typography>
    </div>
  )
}
