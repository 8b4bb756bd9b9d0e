/*
 * Draws the standard card: picture, title, message, optional action, and the time and mark-as-read
 * button supplied by CardFrame. Text, thumbnail and icon come from notificationContent, which also
 * has answers for unknown types, so this component needs no case per type. RecruitingApplication
 * reuses it and adds its button through the action prop.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { Notification } from '@/api/records/notification'
import { Avatar } from '@/components/Avatar/Avatar'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Typography } from '@/components/Typography/Typography'
import { CardFrame } from './CardFrame'
import { buildNotificationText, getNotificationThumbnail, getNotificationVisual } from './notificationContent'
import styles from './NotificationCard.module.css'

interface NotificationCardProps {
  notification: Notification
  action?: ReactNode
}

export function NotificationCard({ notification, action }: NotificationCardProps) {
  const { t } = useTranslation()
  const { title, message } = buildNotificationText(notification, t)
  // Undefined when the type has no picture or the metadata lacks one. The row then shows the
  // type's icon, hidden from screen readers because the title already carries the meaning.
  const thumbnail = getNotificationThumbnail(notification)

  return (
    <CardFrame notification={notification}>
      {({ time, markButton }) => (
        <div className={styles.row}>
          {thumbnail ? (
            <Avatar src={thumbnail} text={title} size="s" shape="square" />
          ) : (
            <span className={styles.chip} aria-hidden>
              <IconWrapper icon={getNotificationVisual(notification.type).icon} />
            </span>
          )}
          <div className={styles.texts}>
            <Typography type="s-strong" truncate>
              {title}
            </Typography>
            <Typography type="s-body" color="secondary">
              {message}
            </Typography>
            {action && <div className={styles.action}>{action}</div>}
          </div>
          <div className={styles.side}>
            {time}
            {markButton}
          </div>
        </div>
      )}
    </CardFrame>
  )
}
