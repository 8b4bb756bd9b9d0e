import type { DateRange } from '@/components/DatepickerField/calendar'
import { toIsoDate } from '@/utils/dates'

export interface DayRange {
  minDate?: string
  maxDate?: string
}

/** A range filters only once both of its ends are chosen. */
export function toDayRange({ start, end }: DateRange): DayRange {
  return start && end ? { minDate: toIsoDate(start), maxDate: toIsoDate(end) } : {}
}

export const dayRangeQuery = ({ minDate, maxDate }: DayRange) => ({ min_date: minDate, max_date: maxDate })
