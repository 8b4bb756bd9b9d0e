/*
 * Draws a feedback request in two forms, a row for the list and the full detail, and offers the
 * status icon that the filter uses too. Nothing here loads or saves: a status chosen in the detail
 * goes to the caller through onChangeStatus, and the display follows when a changed request comes
 * back as a prop.
 */
import { FeedbackStatus, type FeedbackType } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { FeedbackRequest } from '@/api/records/feedback'
import type { Tenant } from '@/api/records/tenant'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { SelectField } from '@/components/SelectField/SelectField'
import { toneClass } from '@/components/styles/tone'
import { Typography } from '@/components/Typography/Typography'
import {
  FEEDBACK_STATUS_STYLE,
  FEEDBACK_TYPE_TONES,
  knownFeedbackStatus,
} from '@/pages/assistant/inbox/feedbackStatusStyle'
import { RequestThread } from '@/pages/assistant/inbox/RequestThread'
import { cx } from '@/utils/cx'
import { DATE_FORMATS, formatDate } from '@/utils/dates'
import { lowerCase } from '@/utils/text'
import { ClanTag } from '../../clan/ClanTag'
import { InboxRow } from '../ConsoleInbox'
import inboxStyles from '../inbox.module.css'
import styles from './RequestViews.module.css'

/**
 * The choices of the detail's select, in the order they are shown. A status left out here could
 * not be set from the console.
 */
const REQUEST_STATUS_OPTIONS = [
  FeedbackStatus.PENDING,
  FeedbackStatus.IN_PROGRESS,
  FeedbackStatus.RESOLVED,
  FeedbackStatus.DISMISSED,
]

/**
 * Hidden from screen readers, so it must stand next to a text that names the status, as it does in
 * the select options.
 */
export function StatusIcon({ status }: { status: FeedbackStatus }) {
  const { color, icon } = FEEDBACK_STATUS_STYLE[status]
  return <IconWrapper icon={icon} className={cx(inboxStyles.toned, toneClass(color))} aria-hidden />
}

/**
 * The lower-cased type is the last part of the translation key, so a new type needs a text under
 * admin.feedback.types as well as a tone.
 */
function FeedbackTypeTag({ type }: { type: FeedbackType }) {
  const { t } = useTranslation()
  return (
    <span className={cx(inboxStyles.toned, toneClass(FEEDBACK_TYPE_TONES[type]))}>
      {t(`admin.feedback.types.${lowerCase(type)}`)}
    </span>
  )
}

interface RequestProps {
  request: FeedbackRequest
  clans: readonly Tenant[]
}

export function RequestRow({ request, clans }: RequestProps) {
  const { t } = useTranslation()
  // The status is passed through knownFeedbackStatus before it is used as an index: for a value
  // without an entry in the style table, reading the color would throw.
  const status = knownFeedbackStatus(request.status)
  // The dot has no text, so its role and label are what tells a screen reader the status. Only
  // pending requests glow.
  const dot = (
    <span
      role="img"
      aria-label={t(`admin.feedback.status_buttons.${lowerCase(status)}`)}
      className={cx(
        styles.dot,
        status === FeedbackStatus.PENDING && styles.glowing,
        toneClass(FEEDBACK_STATUS_STYLE[status].color),
      )}
    />
  )
  return (
    <InboxRow marker={dot} title={request.title} at={request.createdAt} nickname={request.userNickname}>
      <FeedbackTypeTag type={request.type} />
      <ClanTag slug={request.tenantSlug} clans={clans} />
    </InboxRow>
  )
}

interface RequestDetailProps extends RequestProps {
  /**
   * Locks the status select while a change is being sent, so that a second choice cannot overlap
   * the first.
   */
  isSaving: boolean
  onChangeStatus: (status: FeedbackStatus) => void
}

export function RequestDetail({ request, clans, isSaving, onChangeStatus }: RequestDetailProps) {
  const { t } = useTranslation()
  // An empty string counts as not provided too, which ?? would let through as a blank line.
  const orMissing = (value: string | null | undefined) => value || t('admin.feedback.modal.not_provided')
  // The login and the error stack appear only when the request has them. The select passes a
  // status on only if it differs from the one stored in the request, so choosing the current
  // status again sends nothing. That comparison uses the raw status, while the select displays the
  // result of knownFeedbackStatus.
  return (
    <>
      <div className={styles.header}>
        <Typography tag="h2" type="l-strong" className={inboxStyles.title}>
          {request.title}
        </Typography>
        <div className={inboxStyles.meta}>
          <FeedbackTypeTag type={request.type} />
          <ClanTag slug={request.tenantSlug} clans={clans} />
          <span>
            {request.userNickname}
            {request.userLogin && ` (${request.userLogin})`}
          </span>
          <span>{formatDate(request.createdAt, DATE_FORMATS.DATE_TIME)}</span>
        </div>
      </div>
      <RequestThread request={request} author={request.userNickname} />
      <dl className={styles.facts}>
        <dt>{t('admin.feedback.modal.app_version')}</dt>
        <dd>{orMissing(request.appVersion)}</dd>
        <dt>{t('admin.feedback.modal.server_version')}</dt>
        <dd>{orMissing(request.serverVersion)}</dd>
        <dt>{t('admin.feedback.modal.user_agent')}</dt>
        <dd>{orMissing(request.userAgent)}</dd>
      </dl>
      {request.errorStack && (
        <details className={styles.stack}>
          <summary>{t('admin.feedback.modal.error_stack')}</summary>
          <pre>{request.errorStack}</pre>
        </details>
      )}
      <div className={styles.footer}>
        <SelectField
          size="s"
          label={t('admin.feedback.status_label')}
          className={styles.status}
          disabled={isSaving}
          value={knownFeedbackStatus(request.status)}
          onChange={(status) => status && status !== request.status && onChangeStatus(status)}
          options={REQUEST_STATUS_OPTIONS.map((status) => ({
            value: status,
            label: t(`admin.feedback.status_buttons.${lowerCase(status)}`),
            startIcon: <StatusIcon status={status} />,
          }))}
        />
      </div>
    </>
  )
}
