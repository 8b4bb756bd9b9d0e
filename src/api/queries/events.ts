/*
 * Query options that load one event by id; refreshing `queryKeys.clanEvents.all` reaches this
 * entry too.
 */
import { queryOptions } from '@tanstack/react-query'
import { clanEventsApi } from '../clanEvents'
import { queryKeys } from '../queryKeys'

/** One event with its divisions. */
export const eventQuery = (id: number | string) =>
  queryOptions({
    queryKey: queryKeys.clanEvents.detail(id),
    queryFn: () => clanEventsApi.getOne({ params: { id } }),
  })
