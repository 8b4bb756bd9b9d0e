import { useQuery } from '@tanstack/react-query'
import { clanEventsApi } from '@/api/clanEvents'
import { queryKeys } from '@/api/queryKeys'
import { useNow } from '@/hooks/useNow'
import { MINUTE_MS, todayIso } from '@/utils/dates'
import { chooseHeroEvent } from './heroEvent'

const EVENTS_CLOCK_TICK_MS = MINUTE_MS

export function useHeroEvent() {
  const now = useNow(EVENTS_CLOCK_TICK_MS)

  const nearest = useQuery({
    queryKey: queryKeys.clanEvents.nearest,
    // With no event ahead the answer has an empty body.
    queryFn: async () => (await clanEventsApi.getNearest()) || null,
  })
  const upcoming = useQuery({
    queryKey: queryKeys.clanEvents.upcoming,
    queryFn: () => clanEventsApi.getList({ query: { page: '0', limit: '10', min_date: todayIso() } }),
  })

  return chooseHeroEvent(nearest.data?.id ? nearest.data : null, upcoming.data?.data ?? [], now)
}
