/*
 * Subscribes to four server events and answers them with toasts or by invalidating cached queries.
 * It renders nothing, but has to stay mounted, inside the toast and query client providers, for
 * the events to be answered.
 */
import { useQueryClient } from '@tanstack/react-query'
import { NotificationType, SocketEvent } from '@tarnwick/common'
import { useCallback } from 'react'
import { useTranslation } from 'react-i18next'
import { queryKeys } from '@/api/queryKeys'
import type { Notification } from '@/api/records/notification'
import { Avatar } from '@/components/Avatar/Avatar'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { useToast } from '@/components/Toast/useToast'
import { useBusEvent } from '@/hooks/useBusEvent'
import {
  buildNotificationText,
  getNotificationThumbnail,
  getNotificationVisual,
} from '../notifications/notificationContent'
import { refreshNotifications } from '../notifications/queries'

/** Answers the server's events that concern every page. */
export function SocketsHandler() {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const queryClient = useQueryClient()

  // The handlers are memoised, so `useBusEvent` gets the same function on each render until a
  // dependency changes, as `t` does with the language.
  const askForScreenshot = useCallback(
    () => showToast('info', t('division.km_window.make_screenshot_small')),
    [showToast, t],
  )
  // The event's content is not used: invalidating marks the cached data as stale, and queries in
  // use are fetched again.
  const refreshPartySkills = useCallback(
    () => void queryClient.invalidateQueries({ queryKey: queryKeys.partySkills }),
    [queryClient],
  )
  const refreshMe = useCallback(() => void queryClient.invalidateQueries({ queryKey: queryKeys.me }), [queryClient])

  const announce = useCallback(
    (notification: Notification) => {
      // The list is refreshed before the toast is built, so it does not depend on the text or the
      // picture working out.
      refreshNotifications(queryClient)
      // A new application also makes the cached recruiting data out of date, so every query whose
      // key starts with `recruiting.all` is invalidated.
      if (notification.type === NotificationType.RECRUITING_APPLICATION) {
        void queryClient.invalidateQueries({ queryKey: queryKeys.recruiting.all })
      }

      const { icon, variant } = getNotificationVisual(notification.type)
      const { title, message } = buildNotificationText(notification, t)
      const picture = getNotificationThumbnail(notification)
      showToast(variant, message, {
        title,
        icon: picture ? <Avatar src={picture} text={title} size="s" shape="square" /> : <IconWrapper icon={icon} />,
      })
    },
    [queryClient, showToast, t],
  )

  useBusEvent(SocketEvent.MAKE_SCREENSHOT, askForScreenshot)
  useBusEvent(SocketEvent.USE_SKILL, refreshPartySkills)
  useBusEvent(SocketEvent.NEW_NOTIFICATION, announce)
  useBusEvent(SocketEvent.ROLE_CHANGED, refreshMe)

  return null
}
