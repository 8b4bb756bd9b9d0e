import type { TFunction } from 'i18next'
import { DATE_FORMATS, formatDate, HOUR_MS, isSameDay, MINUTE_MS } from '@/utils/dates'
import type { FreeWindow } from './claims'

export const GRID_MINUTES = 5
const GRID_MS = GRID_MINUTES * MINUTE_MS

export const remainingMinutes = (end: number, now: number) => Math.max(1, Math.ceil((end - now) / MINUTE_MS))

export function remainingFraction(start: number, end: number, now: number): number {
  return end > start ? Math.min(Math.max((end - now) / (end - start), 0), 1) : 0
}

export const startsNow = (start: number, now: number) => start - now <= MINUTE_MS

export const formatClockTime = (instant: number) => formatDate(instant, DATE_FORMATS.TIME)

/** The clock time, with the weekday unless it is today. */
export function formatSpotTime(instant: number, now: number, language: string): string {
  const time = formatClockTime(instant)
  if (isSameDay(instant, now)) return time
  return `${new Date(instant).toLocaleDateString(language, { weekday: 'short' })} ${time}`
}

export function formatSpotRange(start: number, end: number, now: number, language: string): string {
  return `${formatSpotTime(start, now, language)} – ${formatSpotTime(end, now, language)}`
}

export function formatDuration(totalMinutes: number, t: TFunction): string {
  if (totalMinutes < 60) return t('locations.minutes', { count: totalMinutes })
  const hours = Math.floor(totalMinutes / 60)
  const minutes = totalMinutes % 60
  return minutes ? t('locations.hoursMinutes', { hours, minutes }) : t('locations.hours', { count: hours })
}

export const snapToGrid = (instant: number) => Math.floor(instant / GRID_MS) * GRID_MS

export function gridTimeText(instant: number, direction: 'down' | 'up' = 'down'): string {
  return formatClockTime(direction === 'up' ? Math.ceil(instant / GRID_MS) * GRID_MS : snapToGrid(instant))
}

/**
 * The first instant from `earliest` on, on the day of `day` or the next, at which the clock reads `time`. By the
 * calendar and not by adding hours: a day with a clock change has 23 or 25 of them, and may show one of them twice.
 */
function nextClockTime(time: string, day: number, earliest: number): number {
  const [hours = 0, minutes = 0] = time.split(':').map(Number)
  const date = new Date(day)
  const on = (daysLater: number) =>
    new Date(date.getFullYear(), date.getMonth(), date.getDate() + daysLater, hours, minutes).getTime()

  if (on(0) >= earliest) return on(0)
  const repeated = on(0) + HOUR_MS
  return repeated >= earliest && formatClockTime(repeated) === time ? repeated : on(1)
}

/** The nearest range that two "HH:mm" texts can mean. A start within the last five minutes means now. */
export function resolveTimeRange(from: string, to: string, now: number): { start: number; end: number } {
  const start = Math.max(nextClockTime(from, now, now - GRID_MS), now)
  return { start, end: nextClockTime(to, start, start + 1) }
}

export interface TimeTexts {
  from: string
  to: string
}

export function defaultBookingWindow(window: FreeWindow | undefined, now: number, minutes = 60): TimeTexts {
  const start = window?.start ?? now
  const end = Math.min(start + minutes * MINUTE_MS, window?.end ?? Infinity)
  return { from: gridTimeText(start, startsNow(start, now) ? 'down' : 'up'), to: gridTimeText(end) }
}
