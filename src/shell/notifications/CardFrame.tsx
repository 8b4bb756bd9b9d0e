/*
 * Wraps a notification card in the shared frame: list semantics, colour variant, read and fading
 * styles, and the mark-as-read action. It builds the time and the button once and passes them to
 * the children function, so the cards choose the layout while the mutation state stays here.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { Notification } from '@/api/records/notification'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconCheck } from '@/components/icons/IconCheck'
import { Typography } from '@/components/Typography/Typography'
import { useLanguage } from '@/hooks/useLanguage'
import { cx } from '@/utils/cx'
import { relativeTime } from '@/utils/dateLabels'
import { getNotificationVisual } from './notificationContent'
import { useMarkAsRead } from './queries'
import styles from './NotificationCard.module.css'

interface CardFrameProps {
  notification: Notification
  /** Cards differ in where they place the time and the mark-as-read button. */
  children: (parts: { time: ReactNode; markButton: ReactNode }) => ReactNode
}

export function CardFrame({ notification: { id, type, isRead, createdAt }, children }: CardFrameProps) {
  const { t } = useTranslation()
  const { currentLanguage } = useLanguage()
  const mark = useMarkAsRead(id, { fade: true })

  const time = (
    <Typography type="xs-body" color="tertiary" noWrap>
      {relativeTime(createdAt, currentLanguage)}
    </Typography>
  )
  // False for a read notification, which React renders as nothing. The button stays disabled after
  // success too, since the card remains unread on screen until the lists are fetched again and a
  // second click would repeat the request.
  const markButton = !isRead && (
    <IconButton
      variant="ghost"
      size="xs"
      icon={<IconCheck />}
      aria-label={t('notifications.mark_as_read')}
      title={t('notifications.mark_as_read')}
      disabled={mark.isPending || mark.isSuccess}
      onClick={() => mark.mutate()}
    />
  )

  // The leaving style covers the gap between a successful request and the refreshed lists. The div
  // needs a parent with the list role, which NotificationList provides.
  return (
    <div
      role="listitem"
      data-variant={getNotificationVisual(type).variant}
      className={cx(
        styles.card,
        isRead && styles.read,
        mark.isPending && styles.marking,
        mark.isSuccess && !isRead && styles.leaving,
      )}
    >
      {children({ time, markButton })}
    </div>
  )
}
