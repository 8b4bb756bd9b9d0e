/*
 * Derives an event's state and labels from its date and time, and splits the time left until a
 * target into countdown parts. `getEventTiming` compares calendar days first and consults the
 * clock only on the day of the event.
 */
import type { TFunction } from 'i18next'
import type { ClanEvent } from '@/api/records/event'
import { DAY_MS, differenceInCalendarDays, HOUR_MS, MINUTE_MS, NO_DATE, parseDate, toDate } from '@/utils/dates'

type Scheduled = Pick<ClanEvent, 'date' | 'time'>

export interface EventTiming {
  startsAt: Date
  state: 'past' | 'live' | 'today' | 'upcoming'
  stateLabel: string
  dateLabel: string
}

export const eventStart = ({ date, time }: Scheduled) => toDate(`${date}T${time}`)

function shortDayLabel(date: Date, language: string): string {
  if (!parseDate(date)) return NO_DATE
  // Some languages shorten weekdays in lower case or with a dot, so 'пн' becomes 'Пн'.
  const weekday = date.toLocaleDateString(language, { weekday: 'short' }).replace('.', '')
  const day = date.toLocaleDateString(language, { day: 'numeric', month: 'long' })
  return `${weekday.charAt(0).toUpperCase()}${weekday.slice(1)}, ${day}`
}

/** Goes by calendar days: an event is live from its start until midnight. */
export function getEventTiming(event: Scheduled, t: TFunction, language: string, now = new Date()): EventTiming {
  const startsAt = eventStart(event)
  // Negative once the event's date has passed, 0 on that date and 1 on the day before.
  const days = differenceInCalendarDays(startsAt, now)
  const timing = (state: EventTiming['state'], stateLabel: string) => ({
    startsAt,
    state,
    stateLabel,
    dateLabel: shortDayLabel(startsAt, language),
  })

  if (days < 0) return timing('past', t('events.card.finished'))
  if (days === 0)
    return startsAt <= now ? timing('live', t('events.card.live')) : timing('today', t('events.card.today'))
  return timing('upcoming', days === 1 ? t('events.card.tomorrow') : t('events.card.in_days', { count: days }))
}

export function splitCountdown(target: Date, now = Date.now()) {
  // Stops at zero after the target; `|| 0` also turns the NaN of an invalid date into zero.
  const left = Math.max(target.getTime() - now, 0) || 0
  // Each smaller unit works on the remainder of the larger one: 183845 seconds are 2 days, and the
  // 11045 left over give 3 hours, 4 minutes and 5 seconds.
  return {
    days: Math.floor(left / DAY_MS),
    hours: Math.floor((left % DAY_MS) / HOUR_MS),
    minutes: Math.floor((left % HOUR_MS) / MINUTE_MS),
    seconds: Math.floor((left % MINUTE_MS) / 1000),
  }
}
