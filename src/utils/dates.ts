import { addDays, endOfWeek as endOfAnyWeek, isValid, lightFormat, startOfWeek as startOfAnyWeek } from 'date-fns'

export { addDays, addMonths, addWeeks, differenceInCalendarDays, isSameDay, startOfDay } from 'date-fns'

export const DATE_FORMATS = {
  DATE: 'dd/MM/yyyy',
  DATE_ISO: 'yyyy-MM-dd',
  DATE_MONTH: 'dd.MM',
  TIME: 'HH:mm',
  DATE_TIME_SECONDS: 'dd/MM/yyyy HH:mm:ss',
  DATE_TIME: 'dd/MM/yyyy HH:mm',
} as const

export const MINUTE_MS = 60_000
export const HOUR_MS = 60 * MINUTE_MS
export const DAY_MS = 24 * HOUR_MS

/** Shown in place of a missing or unreadable date. */
export const NO_DATE = '—'

export type DateValue = Date | string | number | null | undefined

const DATE_ONLY = /^\d{4}-\d{2}-\d{2}$/

/**
 * The one way to read a date; gives an invalid `Date` for what is none. `new Date` takes "2025-03-05" as midnight
 * UTC, which west of Greenwich is the evening before, so a date without a time is read as that local day.
 */
export function toDate(value: DateValue): Date {
  if (typeof value === 'string' && DATE_ONLY.test(value)) return new Date(`${value}T00:00:00`)
  return new Date(value ?? Number.NaN)
}

/** What follows the date in a day sent as midnight UTC. */
const UTC_MIDNIGHT = /(?<=^\d{4}-\d{2}-\d{2})T00:00(:00(\.0+)?)?(Z|[+-]00:?00)$/

/**
 * For a day without an hour, such as a deadline: the server may send one as midnight UTC, which west of Greenwich is
 * still the evening before.
 */
export function toDay(value: DateValue): Date {
  return toDate(typeof value === 'string' ? value.replace(UTC_MIDNIGHT, '') : value)
}

/** `toDate`, with null for what is no date. */
export function parseDate(value: DateValue): Date | null {
  const date = toDate(value)
  return isValid(date) ? date : null
}

/** In local time. The pattern takes numeric fields only: names of months and days come from the catalogue. */
export function formatDate(value: DateValue, pattern: string = DATE_FORMATS.DATE): string {
  const date = parseDate(value)
  return date ? lightFormat(date, pattern) : NO_DATE
}

/** @public `formatDate`, named for the places where a date is often absent. */
export function formatDateOrDash(value: DateValue, pattern?: string): string {
  return formatDate(value, pattern)
}

export function toIsoDate(value: DateValue): string {
  return formatDate(value, DATE_FORMATS.DATE_ISO)
}

export function currentDate(): Date {
  return new Date()
}

export function todayIso(): string {
  return toIsoDate(currentDate())
}

export function isoDatePlus14Days(): string {
  return toIsoDate(addDays(currentDate(), 14))
}

export function subtractDays(date: Date, days: number, options?: Parameters<typeof addDays>[2]): Date {
  return addDays(date, -days, options)
}

export function fourteenDaysAgo(): Date {
  return subtractDays(currentDate(), 14)
}

/** Monday, at midnight. */
export function startOfWeek(date: Date): Date {
  return startOfAnyWeek(date, { weekStartsOn: 1 })
}

/** The last moment of Sunday. */
export function endOfWeek(date: Date): Date {
  return endOfAnyWeek(date, { weekStartsOn: 1 })
}

export function daysUntil(value: DateValue): number {
  // Adding 0 turns the -0 of a deadline just passed into 0.
  return Math.ceil((toDate(value).getTime() - Date.now()) / DAY_MS) + 0
}

export type DeadlineUrgency = 'urgent' | 'warning' | 'normal'

export function deadlineUrgency(value: DateValue, urgentDays = 3, warningDays = 7): DeadlineUrgency {
  const days = daysUntil(value)
  if (days <= urgentDays) return 'urgent'
  return days <= warningDays ? 'warning' : 'normal'
}
