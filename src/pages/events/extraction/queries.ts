/*
 * Defines the queries behind extraction: the user's allowance, the events within a range of dates,
 * and one event with its divisions.
 */
import { queryOptions, skipToken } from '@tanstack/react-query'
import { aiExtractApi } from '@/api/aiExtract'
import { clanEventsApi } from '@/api/clanEvents'
import { queryKeys } from '@/api/queryKeys'
import { toIsoDate } from '@/utils/dates'

export const allowanceQuery = queryOptions({
  queryKey: ['ai-extract-my-permission'],
  queryFn: () => aiExtractApi.getMyPermission(),
})

export const recentEventsQuery = (minDate: Date, maxDate: Date) =>
  queryOptions({
    queryKey: queryKeys.clanEvents.recentExtract,
    queryFn: () =>
      clanEventsApi.getList({ query: { min_date: toIsoDate(minDate), max_date: toIsoDate(maxDate), limit: '100' } }),
  })

/**
 * The id may be undefined while no event is chosen. skipToken then keeps the query from running,
 * so no request goes out without an id.
 */
export const eventWithDivisionsQuery = (id: number | undefined) =>
  queryOptions({
    queryKey: queryKeys.clanEvents.detailExtract(id),
    queryFn: id === undefined ? skipToken : () => clanEventsApi.getOne({ params: { id } }),
  })
