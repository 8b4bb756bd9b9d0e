/*
 * Turns the notifications it is given into cards in the same order, choosing the component by
 * type, or shows an empty state. The key joins id and read state, so when notification 12 goes
 * from '12-false' to '12-true' React mounts a new card and the finished mutation of the old one
 * does not carry over.
 */
import { NotificationType } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { Notification } from '@/api/records/notification'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconBell } from '@/components/icons/IconBell'
import { CandidateWaiting } from './CandidateWaiting'
import { NotificationCard } from './NotificationCard'
import { RecruitingApplication } from './RecruitingApplication'
import styles from './Notifications.module.css'

interface NotificationListProps {
  notifications: Notification[]
  /**
   * Handed to application cards alone; the other cards do not leave the panel through it.
   */
  onApplicationOpen: () => void
}

export function NotificationList({ notifications, onApplicationOpen }: NotificationListProps) {
  const { t } = useTranslation()

  if (notifications.length === 0) {
    return (
      <EmptyState
        icon={<IconBell />}
        title={t('notifications.empty_title')}
        description={t('notifications.empty_description')}
      />
    )
  }

  return (
    <div role="list" aria-label={t('notifications.title')} className={styles.list}>
      {notifications.map((notification) => {
        // The two lists are fetched apart, so for a moment one notification can be in both.
        const key = `${notification.id}-${notification.isRead}`
        switch (notification.type) {
          case NotificationType.CANDIDATE_WAITING:
            return <CandidateWaiting key={key} notification={notification} />
          case NotificationType.RECRUITING_APPLICATION:
            return <RecruitingApplication key={key} notification={notification} onOpen={onApplicationOpen} />
          default:
            // Types without a card of their own, including ones unknown to this version, end up
            // here and get their wording from buildNotificationText.
            return <NotificationCard key={key} notification={notification} />
        }
      })}
    </div>
  )
}
