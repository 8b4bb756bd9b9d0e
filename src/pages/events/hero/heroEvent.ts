import type { ClanEvent } from '@/api/records/event'
import { MINUTE_MS } from '@/utils/dates'
import { eventStart } from '../eventTiming'

const HERO_LIVE_WINDOW_MINUTES = 45

/** The nearest event keeps the hero for a while after its start, then yields to the next one, if there is one. */
export function chooseHeroEvent(nearest: ClanEvent | null | undefined, upcoming: readonly ClanEvent[], now: number) {
  if (!nearest) return undefined
  const minutesSinceStart = (event: ClanEvent) => (now - eventStart(event).getTime()) / MINUTE_MS
  if (minutesSinceStart(nearest) <= HERO_LIVE_WINDOW_MINUTES) return nearest
  return (
    upcoming.find((event) => event.id !== nearest.id && minutesSinceStart(event) < HERO_LIVE_WINDOW_MINUTES) ?? nearest
  )
}
