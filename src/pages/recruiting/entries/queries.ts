import { queryOptions, skipToken, useQueryClient } from '@tanstack/react-query'
import { shouldRetryQuery } from '@/api/errors'
import { invalidateKeys } from '@/api/invalidation'
import { queryKeys } from '@/api/queryKeys'
import type { RecruitingFilter } from '@/api/records/recruiting'
import { recruitingApi } from '@/api/recruiting'

export const entriesQuery = (filter: RecruitingFilter) =>
  queryOptions({
    queryKey: queryKeys.recruiting.list(filter),
    queryFn: ({ signal }) => recruitingApi.getList({ query: filter, signal }),
  })

export const statusCountsQuery = queryOptions({
  queryKey: queryKeys.recruiting.statusCounts,
  queryFn: () => recruitingApi.getStatusCounts(),
  retry: shouldRetryQuery,
})

export const applicationQuery = (id: number | null) =>
  queryOptions({
    queryKey: queryKeys.recruiting.detail(id),
    queryFn: id === null ? skipToken : () => recruitingApi.getOne({ params: { id } }),
    retry: shouldRetryQuery,
  })

export const applicationEventsQuery = (id: number | null) =>
  queryOptions({
    queryKey: queryKeys.recruiting.events(id),
    queryFn: id === null ? skipToken : () => recruitingApi.getEvents({ params: { id } }),
    retry: shouldRetryQuery,
  })

/** After any write the list, the counts and the open application are all read again. */
export function useRefreshRecruiting() {
  const client = useQueryClient()
  return () => invalidateKeys(client, [queryKeys.recruiting.all])
}
