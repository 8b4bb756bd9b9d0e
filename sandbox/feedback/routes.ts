import { FeedbackStatus } from '@tarnwick/common'
import type { NewFeedbackRequest } from '@/api/records/feedback'
import { insert } from '../core/collections'
import { createRoutes } from '../core/http'
import { isoNow } from '../core/time'
import { feedbackOf } from './data'

export const feedbackRoutes = createRoutes()

feedbackRoutes.post('/user-feedback', async (c) => {
  const { world, clan, user } = c.var
  const createdAt = isoNow()
  const request = insert(feedbackOf(world), {
    attachments: [],
    ...(await c.req.json<NewFeedbackRequest>()),
    status: FeedbackStatus.PENDING,
    statusHistory: [{ status: FeedbackStatus.PENDING, at: createdAt }],
    createdAt,
    tenantSlug: clan.slug,
    userNickname: user.nickname,
    userLogin: user.login,
    serverVersion: 'sandbox',
  })
  return c.json(request, 201)
})
