/*
 * Builds the query options of the feedback inboxes: growing lists, counts for labels and a single
 * request. The keys for requests all start with REQUESTS_KEY, so one invalidation after a status
 * change reaches lists, counts and the open request together.
 */
import { type QueryKey, queryOptions, skipToken } from '@tanstack/react-query'
import { type AnswerRating, FeedbackStatus } from '@tarnwick/common'
import { queryKeys } from '@/api/queryKeys'
import { ratingsApi } from '@/api/ratings'
import { userFeedbackApi } from '@/api/userFeedback'

/**
 * A page count of 3 asks for page 1 with a limit of 60, so the rows already shown are fetched
 * again along with the new ones.
 */
const ROWS_PER_STEP = 20

export const REQUESTS_KEY = ['admin-feedback-requests']

export const REQUEST_STATUS_FILTERS = {
  new: [FeedbackStatus.PENDING],
  in_progress: [FeedbackStatus.IN_PROGRESS],
  closed: [FeedbackStatus.RESOLVED, FeedbackStatus.DISMISSED],
  all: [],
}

export type RequestFilter = keyof typeof REQUEST_STATUS_FILTERS

/** The inboxes don't page: each "Show more" asks for a longer first page. */
const firstRows = (pageCount: number) => ({ page: '1', limit: String(ROWS_PER_STEP * pageCount) })

/** Rows stay while a longer list loads, but not under another filter. A list's key ends with its page count. */
const differsOnlyInLength = (key: QueryKey, other: QueryKey | undefined) =>
  key.slice(0, -1).every((part, index) => part === other?.[index])

export function requestsQuery(filter: RequestFilter, search: string, pageCount: number) {
  const queryKey = [...REQUESTS_KEY, 'list', filter, search, pageCount]
  // The closed filter sends its two statuses joined by a comma. The empty list of the all filter
  // joins to an empty string, which becomes undefined so that no status is named.
  const status = REQUEST_STATUS_FILTERS[filter].join(',') || undefined
  return queryOptions({
    queryKey,
    queryFn: () => userFeedbackApi.list({ query: { ...firstRows(pageCount), status, search: search || undefined } }),
    placeholderData: (previous, query) => (differsOnlyInLength(queryKey, query?.queryKey) ? previous : undefined),
  })
}

export const requestCountQuery = (status: FeedbackStatus) =>
  queryOptions({
    queryKey: [...REQUESTS_KEY, 'count', status],
    // One row is enough, since only the total from the pagination is read.
    queryFn: () => userFeedbackApi.list({ query: { page: '1', limit: '1', status } }),
    select: ({ pagination }) => pagination.totalRows,
  })

/**
 * Without an id nothing is fetched. A failure is reported at once instead of after retries,
 * because RequestsInbox waits for it before it moves to another request.
 */
export const requestQuery = (id: number | undefined) =>
  queryOptions({
    queryKey: [...REQUESTS_KEY, 'one', id],
    queryFn: id === undefined ? skipToken : () => userFeedbackApi.get({ params: { id } }),
    retry: false,
  })

export function ratingsQuery(rating: AnswerRating | undefined, pageCount: number) {
  const queryKey = queryKeys.adminAiRatings.list(rating, pageCount)
  return queryOptions({
    queryKey,
    queryFn: () => ratingsApi.list({ query: { ...firstRows(pageCount), rating } }),
    placeholderData: (previous, query) => (differsOnlyInLength(queryKey, query?.queryKey) ? previous : undefined),
  })
}
