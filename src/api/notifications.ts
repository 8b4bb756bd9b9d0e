/*
 * Typed calls that list notifications, count the unread and mark them read, one by id or all at
 * once. The list and the count are separate answers.
 */
import { jsonEndpoint } from './endpoint'
import type { PagedList } from './paging'
import type { Notification } from './records/notification'

export const notificationsApi = {
  getNotifications: jsonEndpoint<PagedList<Notification>>('get', '/notifications'),
  getUnreadCount: jsonEndpoint<{ count: number }>('get', '/notifications/unread-count'),
  markAsRead: jsonEndpoint('post', '/notifications/:id/mark-as-read'),
  markAllAsRead: jsonEndpoint('post', '/notifications/mark-all-as-read'),
  notifyUsers: jsonEndpoint('post', '/notifications/notify-users'),
}
