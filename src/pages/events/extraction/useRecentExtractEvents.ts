import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import type { ClanEvent } from '@/api/records/event'
import { currentDate, parseDate, subtractDays, toIsoDate } from '@/utils/dates'
import { recentEventsQuery } from './queries'

const RECENT_DAYS = 30

const dayOf = (event: ClanEvent) => event.date.slice(0, 10)

/**
 * The choice of a day among the recent ones, and of an event of that day. Both default to the newest, but no other event
 * takes the place of a chosen one that is gone.
 */
export function useRecentExtractEvents() {
  const [maxDate] = useState(currentDate)
  const minDate = subtractDays(maxDate, RECENT_DAYS)
  const [pickedDate, setPickedDate] = useState<Date | null>(null)
  const [pickedIdByDay, setPickedIdByDay] = useState<Record<string, string | undefined>>({})

  const { data } = useQuery(recentEventsQuery(minDate, maxDate))
  const events = (data?.data ?? []).toSorted((a, b) => b.date.localeCompare(a.date))
  const eventsOn = (day: string) => events.filter((event) => dayOf(event) === day)
  const selectedDate = pickedDate ?? parseDate(events[0] && dayOf(events[0]))
  const selectedDay = selectedDate ? toIsoDate(selectedDate) : ''
  const dayEvents = eventsOn(selectedDay)
  const pickedId = pickedIdByDay[selectedDay]
  const matchedEvent = pickedId ? dayEvents.find(({ id }) => String(id) === pickedId) : dayEvents[0]

  /** Chooses the day's event along with it, unless one was chosen there before. */
  function setSelectedDate(date: Date | null) {
    setPickedDate(date)
    const day = date ? toIsoDate(date) : ''
    const [first] = eventsOn(day)
    if (first) setPickedIdByDay((ids) => ({ [day]: String(first.id), ...ids }))
  }

  return {
    selectedDate,
    setSelectedDate,
    selectedEventId: matchedEvent ? String(matchedEvent.id) : '',
    setSelectedEventId: (eventId?: string) => setPickedIdByDay((ids) => ({ ...ids, [selectedDay]: eventId })),
    minDate,
    maxDate,
    eventDateSet: new Set(events.map(dayOf)),
    eventOptions: dayEvents.map(({ id, title, type }) => ({
      value: String(id),
      label: title,
      avatar: { src: type?.logoUrl || type?.imageUrl, text: title },
    })),
    matchedEvent,
  }
}

export type ExtractEventChoice = ReturnType<typeof useRecentExtractEvents>
