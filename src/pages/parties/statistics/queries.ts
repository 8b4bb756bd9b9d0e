/*
 * Pairs the cache key of each party statistics query with its API call. Where a query takes a day
 * range, the range is part of the key, so each range is cached separately and the previous answer
 * stays visible while the next one loads.
 */
import { keepPreviousData, queryOptions } from '@tanstack/react-query'
import { partiesApi } from '@/api/parties'
import { queryKeys } from '@/api/queryKeys'
import { type DayRange, dayRangeQuery } from '../dayRange'

/**
 * Sent with the request but absent from the cache key, so it has to be the same for every caller
 * using that key.
 */
export const PARTY_STATISTICS_MONTHS = 6

export const weeklyStatisticsQuery = (id: number) =>
  queryOptions({
    queryKey: queryKeys.partyManagerStatistics.byParty(id),
    queryFn: () => partiesApi.getStatistics({ params: { id }, query: { months: String(PARTY_STATISTICS_MONTHS) } }),
  })

export const memberStatsQuery = (id: string, days: DayRange) =>
  queryOptions({
    queryKey: queryKeys.partyMemberStats.list(id, days),
    queryFn: () => partiesApi.getMemberStats({ params: { id }, query: dayRangeQuery(days) }),
    placeholderData: keepPreviousData,
  })

export const eventDatesQuery = (id: string, days: DayRange) =>
  queryOptions({
    queryKey: ['party-event-dates', id, days.minDate, days.maxDate],
    queryFn: () => partiesApi.getEventDates({ params: { id }, query: dayRangeQuery(days) }),
    placeholderData: keepPreviousData,
  })

/**
 * Sends no day range, and has a key prefix of its own so that it never shares an entry with
 * `eventDatesQuery`.
 */
export const allEventDatesQuery = (id: string) =>
  queryOptions({
    queryKey: ['party-event-dates-all', id],
    queryFn: () => partiesApi.getEventDates({ params: { id } }),
  })
