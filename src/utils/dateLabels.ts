import type { TFunction } from 'i18next'
import {
  currentDate,
  type DateValue,
  DAY_MS,
  differenceInCalendarDays,
  formatDate,
  HOUR_MS,
  MINUTE_MS,
  NO_DATE,
  parseDate,
} from './dates'

/** In the order of `Date.getDay`; each completes the key `common.date.weekdays.`. */
export const WEEKDAY_NAMES = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const

/** In the order of `Date.getMonth`; each completes the key `common.date.months.`. */
export const MONTH_NAMES = [
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
] as const

/** "Wednesday, March 5", or in a language that puts the day first "Середа, 5 березня". */
export function longDayLabel(value: DateValue, t?: TFunction): string {
  const date = parseDate(value)
  const weekday = date && WEEKDAY_NAMES[date.getDay()]
  const month = date && MONTH_NAMES[date.getMonth()]
  if (!weekday || !month) return NO_DATE
  if (!t) return date.toLocaleDateString('en-US', { weekday: 'long', month: 'long', day: 'numeric' })
  return t('common.date.long_day', {
    weekday: t(`common.date.weekdays.${weekday}`),
    month: t(`common.date.months.${month}`),
    day: date.getDate(),
  })
}

/** "Today", "Yesterday", "3 days ago", then the date. Counts midnights, not periods of 24 hours. */
export function relativeDayLabel(value: DateValue, t: TFunction): string {
  const date = parseDate(value)
  if (!date) return NO_DATE
  const days = differenceInCalendarDays(currentDate(), date)
  if (days <= 0) return t('common.time.today')
  if (days === 1) return t('common.time.yesterday')
  return days < 7 ? t('common.time.days_ago', { count: days }) : formatDate(date)
}

/** How long ago, in the platform's own wording for the language. */
export function relativeTime(value: DateValue, language = 'en'): string {
  const date = parseDate(value)
  if (!date) return NO_DATE
  const elapsed = Date.now() - date.getTime()
  const wording = new Intl.RelativeTimeFormat(language, { numeric: 'auto' })
  if (elapsed >= DAY_MS) return wording.format(-Math.floor(elapsed / DAY_MS), 'day')
  if (elapsed >= HOUR_MS) return wording.format(-Math.floor(elapsed / HOUR_MS), 'hour')
  if (elapsed >= MINUTE_MS) return wording.format(-Math.floor(elapsed / MINUTE_MS), 'minute')
  return wording.format(0, 'second')
}

/** How long ago, in the catalogue's wording; after a week, the date. */
export function timeAgo(value: DateValue, t: TFunction, now: Date | number = Date.now()): string {
  const date = parseDate(value)
  if (!date) return NO_DATE
  const elapsed = Number(now) - date.getTime()
  if (elapsed < MINUTE_MS) return t('guides.detail.time.just_now')
  if (elapsed < HOUR_MS) return t('guides.detail.time.minutes_ago', { count: Math.floor(elapsed / MINUTE_MS) })
  if (elapsed < DAY_MS) return t('guides.detail.time.hours_ago', { count: Math.floor(elapsed / HOUR_MS) })
  if (elapsed < 7 * DAY_MS) return t('guides.detail.time.days_ago', { count: Math.floor(elapsed / DAY_MS) })
  return formatDate(date)
}
