/*
 * Declares the endpoint that lists ratings of the assistant's answers page by page, optionally
 * narrowed to one rating, and the shape of its answer.
 */
import type { AnswerRating } from '@tarnwick/common'
import { jsonEndpoint } from './endpoint'
import type { PagedList, PageQuery } from './paging'
import type { AssistantRatingRow } from './records/assistant'

export interface RatingList extends PagedList<AssistantRatingRow> {
  /** Over all ratings, whatever the filter. */
  totals: { up: number; down: number }
}

export const ratingsApi = {
  list: jsonEndpoint<RatingList, { query: PageQuery & { rating?: AnswerRating } }>('get', '/ai-assistant-ratings'),
}
