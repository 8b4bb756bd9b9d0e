/*
 * Builds the query options for the statistics report and for the list of events in its filter.
 * Both start from the same StatisticsFilter, turn its range into days and keep the previous result
 * on display while a changed filter loads.
 */
import { keepPreviousData, queryOptions } from '@tanstack/react-query'
import { clanEventsApi } from '@/api/clanEvents'
import { partiesApi } from '@/api/parties'
import { queryKeys } from '@/api/queryKeys'
import type { DateRange } from '@/components/DatepickerField/calendar'
import { formatDate, todayIso } from '@/utils/dates'
import { dayRangeQuery, toDayRange } from '../dayRange'

export interface StatisticsFilter {
  range: DateRange
  eventTypeIds: string[]
  eventIds: string[]
}

/**
 * An empty selection means no restriction, so it is sent as undefined and not as an empty list.
 */
const ifAny = (ids: string[]) => (ids.length > 0 ? ids : undefined)

export function statisticsReportQuery({ range, eventTypeIds, eventIds }: StatisticsFilter) {
  const days = toDayRange(range)
  const query = { ...dayRangeQuery(days), eventTypeIds: ifAny(eventTypeIds), eventIds: ifAny(eventIds) }
  // The key is made from the days and not from the raw range, so ranges that come to the same days
  // share one cache entry.
  return queryOptions({
    queryKey: queryKeys.partiesStatistics.list({ ...days, eventTypeIds, eventIds }),
    queryFn: () => partiesApi.getAllStatistics({ query }),
    placeholderData: keepPreviousData,
  })
}

/** The newest events that fit the range and the types; without a range, those up to today. */
export function eventOptionsQuery({ range, eventTypeIds }: StatisticsFilter) {
  const { minDate, maxDate } = toDayRange(range)
  return queryOptions({
    queryKey: ['parties-statistics-events', minDate, maxDate, eventTypeIds],
    queryFn: () =>
      clanEventsApi.getList({
        query: {
          limit: '100',
          order: 'desc',
          min_date: minDate,
          max_date: maxDate ?? todayIso(),
          typeId: ifAny(eventTypeIds),
        },
      }),
    // Ids become strings here because eventIds in the filter holds strings.
    select: ({ data }) =>
      data.map(({ id, date, title }) => ({ value: String(id), label: `${formatDate(date)} ${title}` })),
    placeholderData: keepPreviousData,
  })
}
