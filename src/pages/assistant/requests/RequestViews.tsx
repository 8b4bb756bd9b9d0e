/*
 * Shows a feedback request in two sizes: a compact row and a full view with its thread. Both build
 * on the same headline with a status badge and the same type tag. They differ in the date: the row
 * tells the age, the full view gives date and time. Neither holds state; what they show follows
 * from the request passed in.
 */
import { useTranslation } from 'react-i18next'
import type { FeedbackRequest } from '@/api/records/feedback'
import { IconPaperclip } from '@/components/icons/IconPaperclip'
import { toneClass } from '@/components/styles/tone'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { timeAgo } from '@/utils/dateLabels'
import { DATE_FORMATS, formatDate } from '@/utils/dates'
import { lowerCase } from '@/utils/text'
import { FeedbackStatusBadge } from '../inbox/FeedbackStatusBadge'
import { FEEDBACK_TYPE_TONES } from '../inbox/feedbackStatusStyle'
import { RequestThread } from '../inbox/RequestThread'
import styles from './RequestViews.module.css'

interface RequestProps {
  request: FeedbackRequest
}

/**
 * The type picks both the colour, through `FEEDBACK_TYPE_TONES`, and the short label, so a new
 * type needs an entry in each.
 */
function RequestTypeTag({ request: { type } }: RequestProps) {
  const { t } = useTranslation()
  return (
    <span className={cx(styles.typeTag, toneClass(FEEDBACK_TYPE_TONES[type]))}>
      {t(`feedback.types.${lowerCase(type)}.short`)}
    </span>
  )
}

/**
 * Returns a fragment, so the element around the row, and any click on it, is up to the caller.
 */
export function RequestRow({ request }: RequestProps) {
  const { t } = useTranslation()
  // A request without an attachment list counts as 0, which hides the paperclip altogether.
  const count = request.attachments?.length ?? 0
  return (
    <>
      <div className={styles.headline}>
        <Typography type="s-midi" truncate className={styles.title}>
          {request.title}
        </Typography>
        <FeedbackStatusBadge status={request.status} />
      </div>
      <div className={styles.meta}>
        <RequestTypeTag request={request} />
        <span>{timeAgo(request.createdAt, t)}</span>
        {count > 0 && (
          <span role="img" aria-label={t('feedback.attachments.count', { count })} className={styles.attachments}>
            <IconPaperclip size={12} aria-hidden />
            {count}
          </span>
        )}
      </div>
    </>
  )
}

export function RequestDetail({ request }: RequestProps) {
  const { t } = useTranslation()
  return (
    <>
      <div className={styles.detailHeader}>
        <div className={styles.headline}>
          <Typography tag="h2" type="l-strong" className={styles.title}>
            {request.title}
          </Typography>
          <FeedbackStatusBadge status={request.status} />
        </div>
        <div className={styles.meta}>
          <RequestTypeTag request={request} />
          <span>{formatDate(request.createdAt, DATE_FORMATS.DATE_TIME)}</span>
        </div>
      </div>
      <RequestThread request={request} author={t('feedback.thread.you')} />
    </>
  )
}
