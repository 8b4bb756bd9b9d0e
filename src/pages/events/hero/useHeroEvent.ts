import { useQuery } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { clanEventsApi } from '@/api/clanEvents'
import { queryKeys } from '@/api/queryKeys'
import { useNow } from '@/hooks/useNow'
import { MINUTE_MS, todayIso } from '@/utils/dates'
import { chooseHeroEvent } from './heroEvent'

const EVENTS_CLOCK_TICK_MS = MINUTE_MS
const LONGEST_WAIT_MS = 2000

/** The hero pushes down what is below it, so the page waits while `isHeroAwaited`: not for long, and only once. */
export function useHeroEvent() {
  const now = useNow(EVENTS_CLOCK_TICK_MS)
  const [isWaitOver, setWaitOver] = useState(false)

  useEffect(() => {
    const timer = setTimeout(() => setWaitOver(true), LONGEST_WAIT_MS)
    return () => clearTimeout(timer)
  }, [])

  const nearest = useQuery({
    queryKey: queryKeys.clanEvents.nearest,
    // With no event ahead the answer has an empty body.
    queryFn: async () => (await clanEventsApi.getNearest()) || null,
  })
  const upcoming = useQuery({
    queryKey: queryKeys.clanEvents.upcoming,
    queryFn: () => clanEventsApi.getList({ query: { page: '0', limit: '10', min_date: todayIso() } }),
  })

  return {
    heroEvent: chooseHeroEvent(nearest.data?.id ? nearest.data : null, upcoming.data?.data ?? [], now),
    isHeroAwaited: !nearest.isFetched && !isWaitOver,
  }
}
