import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useNow } from '@/hooks/useNow'
import { parseDate } from '@/utils/dates'
import { refreshSpotViews, spotsQuery } from '../queries'
import { useMapRoom } from '../useMapRoom'

const CLOCK_TICK_MS = 5000

/** A location's spots, kept current, and the time by the server's clock: a player's own may be hours off. */
export function useLiveSpots(locationId: number) {
  const client = useQueryClient()
  const query = useQuery(spotsQuery(locationId))
  useMapRoom(() => refreshSpotViews(client))

  const tick = useNow(CLOCK_TICK_MS)

  const serverTime = parseDate(query.data?.serverTime)
  const offset = serverTime ? serverTime.getTime() - query.dataUpdatedAt : 0
  return { query, spots: query.data?.data ?? [], now: Math.max(tick, query.dataUpdatedAt) + offset }
}
