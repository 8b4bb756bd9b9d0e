/*
 * Serves both sides of feedback: users upload attachments, file requests and read their own, while
 * system administrators read everybody's and set the status. An upload is a separate step that
 * returns a kind, url and name, which the client then sends along in the request's `attachments`.
 * The administrators' handlers all reach the data through everybodysRequests, which holds the role
 * check.
 */
import {
  AttachmentKind,
  ErrorCode,
  FEEDBACK_IMAGE_MAX_BYTES,
  FEEDBACK_IMAGE_TYPES,
  FEEDBACK_VIDEO_MAX_BYTES,
  FEEDBACK_VIDEO_TYPES,
  type FeedbackStatus,
} from '@tarnwick/common'
import type { FeedbackAttachment, NewFeedbackRequest } from '@/api/records/feedback'
import { type Call, createRoutes, matchesSearch, paged, pathRecord, refuse } from '../core/http'
import { storeUpload } from '../core/uploads'
import { changeStatus, feedbackOf, fileRequest } from './data'

export const feedbackRoutes = createRoutes()

function everybodysRequests(c: Call) {
  if (!c.var.user.isSystemAdmin) refuse(403, ErrorCode.FORBIDDEN)
  // A reversed copy puts the newest first without disturbing the stored list. The requests inside
  // are the stored objects themselves, so the PUT handler's change lasts.
  return feedbackOf(c.var.world).toReversed()
}

feedbackRoutes.get('/user-feedback/mine', (c) => {
  const { world, user } = c.var
  return c.json({
    data: feedbackOf(world)
      .filter(({ userLogin }) => userLogin === user.login)
      .toReversed(),
  })
})

feedbackRoutes.post('/user-feedback', async (c) =>
  c.json(fileRequest(feedbackOf(c.var.world), c.var, await c.req.json<NewFeedbackRequest>()), 201),
)

feedbackRoutes.post('/user-feedback/attachments', async (c) => {
  const { file } = await c.req.parseBody()
  // A missing field or a plain text value is not a File, so both are refused as a wrong type.
  if (!(file instanceof File)) refuse(400, ErrorCode.FEEDBACK_ATTACHMENT_TYPE)
  const isVideo = FEEDBACK_VIDEO_TYPES.includes(file.type)
  if (!isVideo && !FEEDBACK_IMAGE_TYPES.includes(file.type)) refuse(400, ErrorCode.FEEDBACK_ATTACHMENT_TYPE)
  // The limit depends on the kind, and a file of exactly the maximum size still passes.
  if (file.size > (isVideo ? FEEDBACK_VIDEO_MAX_BYTES : FEEDBACK_IMAGE_MAX_BYTES))
    refuse(413, ErrorCode.FEEDBACK_ATTACHMENT_TOO_LARGE)

  const kind = isVideo ? AttachmentKind.VIDEO : AttachmentKind.IMAGE
  return c.json<FeedbackAttachment>({ kind, url: await storeUpload(c.var.world, file), name: file.name }, 201)
})

feedbackRoutes.get('/user-feedback', (c) => {
  // Without the parameter `statuses` is undefined and no request is filtered out by status.
  const statuses = c.req.query('status')?.split(',')
  const rows = everybodysRequests(c).filter(
    ({ status, title, userNickname, userLogin }) =>
      (!statuses || statuses.includes(status)) && matchesSearch(c, title, userNickname, userLogin),
  )
  return c.json(paged(c, rows))
})

// The role check runs before the lookup, so a user who is no administrator gets 403 whether or not
// the id exists.
feedbackRoutes.get('/user-feedback/:id', (c) => c.json(pathRecord(c, everybodysRequests(c))))

feedbackRoutes.put('/user-feedback/:id', async (c) => {
  const request = pathRecord(c, everybodysRequests(c))
  changeStatus(request, (await c.req.json<{ status: FeedbackStatus }>()).status)
  return c.json(request)
})
