/*
 * Shares one query definition for clan event types between the hook and any other reader, and
 * unwraps the answer's `data`.
 */
import { queryOptions, useQuery } from '@tanstack/react-query'
import { clanEventsApi } from '@/api/clanEvents'
import { queryKeys } from '@/api/queryKeys'
import type { ClanEventType } from '@/api/records/event'

export const clanEventTypesQuery = queryOptions({
  queryKey: queryKeys.clanEventTypes,
  queryFn: () => clanEventsApi.getTypes(),
})

/**
 * One constant array keeps `types` identical between renders while there is no data, so memos
 * depending on it hold.
 */
const NO_TYPES: ClanEventType[] = []

export function useClanEventTypes() {
  const read = useQuery(clanEventTypesQuery)
  return { types: read.data?.data ?? NO_TYPES, isLoading: read.isLoading, read }
}
