/*
 * Defines the recruiting queries in one place, pairing each cache key with its request so that
 * components share cached results.
 */
import { queryOptions, skipToken } from '@tanstack/react-query'
import { queryKeys } from '@/api/queryKeys'
import type { RecruitingFilter } from '@/api/records/recruiting'
import { recruitingApi } from '@/api/recruiting'

export const entriesQuery = (filter: RecruitingFilter) =>
  queryOptions({
    queryKey: queryKeys.recruiting.list(filter),
    // Passing the signal on lets a list request be cancelled when its filter is no longer wanted.
    queryFn: ({ signal }) => recruitingApi.getList({ query: filter, signal }),
  })

export const statusCountsQuery = queryOptions({
  queryKey: queryKeys.recruiting.statusCounts,
  queryFn: () => recruitingApi.getStatusCounts(),
})

/**
 * A null id means no application is open; skipToken then keeps the query idle, so hooks can call
 * it unconditionally.
 */
export const applicationQuery = (id: number | null) =>
  queryOptions({
    queryKey: queryKeys.recruiting.detail(id),
    queryFn: id === null ? skipToken : () => recruitingApi.getOne({ params: { id } }),
  })

export const applicationEventsQuery = (id: number | null) =>
  queryOptions({
    queryKey: queryKeys.recruiting.events(id),
    queryFn: id === null ? skipToken : () => recruitingApi.getEvents({ params: { id } }),
  })
