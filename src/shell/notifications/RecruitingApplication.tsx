/*
 * Adds an open button to the standard card for a recruiting application. One click marks the
 * notification as read, navigates to the recruiting page and tells the parent, which closes the
 * panel.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import type { Notification } from '@/api/records/notification'
import { IconArrow } from '@/components/icons/IconArrow'
import { TextButton } from '@/components/TextButton/TextButton'
import { ROUTES } from '@/utils/routes'
import { NotificationCard } from './NotificationCard'
import { useMarkAsRead } from './queries'

interface RecruitingApplicationProps {
  notification: Notification
  onOpen: () => void
}

export function RecruitingApplication({ notification, onOpen }: RecruitingApplicationProps) {
  const { t } = useTranslation()
  const navigate = useNavigate()
  // No fade is needed because the panel closes on the same click. The refresh is set up in the
  // hook itself, so it still runs if this card unmounts before the request ends.
  const mark = useMarkAsRead(notification.id, { fade: false })

  function openApplication() {
    if (!notification.isRead) mark.mutate()
    const id = notification.metadata?.recruitingId
    // Encoding keeps the id a single query value; without an id the page opens with no query.
    void navigate({ pathname: ROUTES.RECRUITING, search: id ? `application=${encodeURIComponent(id)}` : '' })
    onOpen()
  }

  return (
    <NotificationCard
      notification={notification}
      action={
        <TextButton size="s" endIcon={<IconArrow />} onClick={openApplication}>
          {t('notifications.open_application')}
        </TextButton>
      }
    />
  )
}
