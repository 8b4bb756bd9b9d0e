/*
 * Requests for feedback: users send and follow their own, and the whole list can be searched and
 * given statuses.
 */
import type { FeedbackStatus } from '@tarnwick/common'
import { jsonEndpoint, multipartEndpoint } from './endpoint'
import type { DataList, PagedList, PageQuery } from './paging'
import type { FeedbackAttachment, FeedbackRequest, NewFeedbackRequest } from './records/feedback'

interface FeedbackQuery extends PageQuery {
  /** Statuses joined with commas. */
  status?: string
  search?: string
}

/**
 * `mine` takes no query and is not paged, unlike `list`. `update` can change only the status.
 * Attachments are uploaded by a separate multipart request, while `create` sends JSON.
 */
export const userFeedbackApi = {
  mine: jsonEndpoint<DataList<FeedbackRequest>>('get', '/user-feedback/mine'),
  create: jsonEndpoint<FeedbackRequest, { body: NewFeedbackRequest }>('post', '/user-feedback'),
  list: jsonEndpoint<PagedList<FeedbackRequest>, { query: FeedbackQuery }>('get', '/user-feedback'),
  get: jsonEndpoint<FeedbackRequest>('get', '/user-feedback/:id'),
  update: jsonEndpoint<FeedbackRequest, { body: { status: FeedbackStatus } }>('put', '/user-feedback/:id'),
  uploadAttachment: multipartEndpoint<FeedbackAttachment>('post', '/user-feedback/attachments'),
}
