/*
 * Lets the signed-in user list, count and mark their notifications, always working on the inbox
 * that notificationsOf finds for them.
 */
import { createRoutes, done, paged, pathRecord } from '../core/http'
import { notificationsOf } from './data'

export const notificationRoutes = createRoutes()

notificationRoutes.get('/notifications', (c) => {
  const wanted = c.req.query('is_read')
  // The query value is text, so isRead is compared as 'true' or 'false'. Without is_read,
  // everything is listed.
  const rows = notificationsOf(c.var).filter(({ isRead }) => !wanted || String(isRead) === wanted)
  return c.json(paged(c, rows))
})

notificationRoutes.get('/notifications/unread-count', (c) =>
  c.json({ count: notificationsOf(c.var).filter(({ isRead }) => !isRead).length }),
)

notificationRoutes.post('/notifications/:id/mark-as-read', (c) => {
  pathRecord(c, notificationsOf(c.var)).isRead = true
  return done(c)
})

notificationRoutes.post('/notifications/mark-all-as-read', (c) => {
  for (const notification of notificationsOf(c.var)) notification.isRead = true
  return done(c)
})
