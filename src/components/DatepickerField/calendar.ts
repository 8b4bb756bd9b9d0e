import { MONTH_NAMES } from '@/utils/dateLabels'
import { toIsoDate } from '@/utils/dates'

export interface DateRange {
  start: Date | null
  end: Date | null
}

export interface DatePreset {
  label: string
  /** Sets the value itself, through the page's own change handler. */
  onSelect: () => void
}

export interface DayLimits {
  minDate?: Date | null
  maxDate?: Date | null
  /** Day keys ("yyyy-MM-dd") marked with a dot. Outside range mode, also the only days that may be chosen. */
  highlightedDates?: ReadonlySet<string>
}

export interface CalendarCell {
  day: number
  date: Date
  isCurrentMonth: boolean
}

export const EMPTY_RANGE: DateRange = { start: null, end: null }

export const WEEKDAYS = ['su', 'mo', 'tu', 'we', 'th', 'fr', 'sa'] as const

export function monthKey(date: Date) {
  return `common.datepicker.months.${MONTH_NAMES[date.getMonth()] ?? 'january'}` as const
}

export function firstOfMonth(date: Date, monthsLater = 0): Date {
  return new Date(date.getFullYear(), date.getMonth() + monthsLater, 1)
}

/** Whole weeks from Sunday, filled up with days of the neighbouring months. */
export function monthGrid(view: Date): CalendarCell[] {
  const [year, month] = [view.getFullYear(), view.getMonth()]
  const leading = firstOfMonth(view).getDay()
  const weeks = Math.ceil((leading + new Date(year, month + 1, 0).getDate()) / 7)
  return Array.from({ length: weeks * 7 }, (_, index) => {
    const date = new Date(year, month, index - leading + 1)
    return { day: date.getDate(), date, isCurrentMonth: date.getMonth() === month }
  })
}

export function isDayDisabled(date: Date, { minDate, maxDate, highlightedDates }: DayLimits, range: boolean): boolean {
  const key = toIsoDate(date)
  if (minDate && key < toIsoDate(minDate)) return true
  if (maxDate && key > toIsoDate(maxDate)) return true
  return !range && highlightedDates !== undefined && !highlightedDates.has(key)
}

/** A day starts a new range, or completes a half-chosen one with its ends in order. */
export function rangeWithDay({ start, end }: DateRange, day: Date): DateRange {
  if (!start || end) return { start: day, end: null }
  return day < start ? { start: day, end: start } : { start, end: day }
}

/** In this field's own pattern language "mm" is the month. */
function displayDate(date: Date, pattern: string): string {
  const [year = '', month = '', day = ''] = toIsoDate(date).split('-')
  return pattern.replace('dd', day).replace('mm', month).replace('yyyy', year)
}

export function displayValue({ start, end }: DateRange, pattern: string, range: boolean): string {
  if (!start) return ''
  const first = displayDate(start, pattern)
  return range ? `${first} - ${end ? displayDate(end, pattern) : '...'}` : first
}
