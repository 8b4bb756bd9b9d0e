/*
 * Query options for the list of clan event periods, cached under a single key.
 */
import { queryOptions } from '@tanstack/react-query'
import { clanEventPeriodsApi } from '../clanEventPeriods'

export const CLAN_PERIODS_KEY = 'clan-event-periods'

export const clanPeriodsQuery = queryOptions({
  queryKey: [CLAN_PERIODS_KEY],
  queryFn: () => clanEventPeriodsApi.getList(),
})
