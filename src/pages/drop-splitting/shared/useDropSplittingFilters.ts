import { useEffectEvent, useLayoutEffect, useState } from 'react'
import type { DropSplitFilterValue } from '@/api/records/dropSplit'
import type { DateRange } from '@/components/DatepickerField/calendar'
import { useNow } from '@/hooks/useNow'
import {
  addDays,
  currentDate,
  fourteenDaysAgo,
  MINUTE_MS,
  parseDate,
  startOfDay,
  toDay,
  toIsoDate,
} from '@/utils/dates'
import { INITIAL_FILTERS } from './filters'

const SETTLE_MS = 300
const AMOUNT_TEXT = /^\d*\.?\d*$/

export interface DropSplittingFiltersOptions {
  /** Called once the values have rested. */
  onChange: (filters: DropSplitFilterValue) => void
  /** Called as soon as a value changes. */
  onEdit?: () => void
  lastPeriodEndDate?: string
  firstEventDate?: string
}

function dayAfter(date: string | undefined): Date | undefined {
  const day = parseDate(toDay(date))
  return day ? addDays(startOfDay(day), 1) : undefined
}

export function defaultDropSplitRange(lastPeriodEndDate?: string, firstEventDate?: string): DateRange {
  const now = currentDate()
  const firstFreeDay = dayAfter(lastPeriodEndDate)
  if (firstFreeDay) return firstFreeDay > now ? { start: null, end: null } : { start: firstFreeDay, end: now }
  // A new clan's first event may still lie ahead, and a range cannot run backwards.
  const firstEvent = parseDate(toDay(firstEventDate))
  return { start: firstEvent && firstEvent <= now ? firstEvent : fourteenDaysAgo(), end: now }
}

export function useDropSplittingFilters({
  onChange,
  onEdit,
  lastPeriodEndDate,
  firstEventDate,
}: DropSplittingFiltersOptions) {
  const [range, setRange] = useState(() => defaultDropSplitRange(lastPeriodEndDate, firstEventDate))
  const [dropType, setDropType] = useState(INITIAL_FILTERS.dropType)
  // Kept as text: a number would lose the zero of "1500.0", and the next digit would make it ten times as much.
  const [amountText, setAmountText] = useState('')
  // Once a period has been shared the first event plays no part, and its late answer undoes no choice.
  const openingEventDate = lastPeriodEndDate ? undefined : firstEventDate
  const [resetFor, setResetFor] = useState({ lastPeriodEndDate, openingEventDate, range })

  const hasNewPeriod = resetFor.lastPeriodEndDate !== lastPeriodEndDate
  if (hasNewPeriod || resetFor.openingEventDate !== openingEventDate) {
    const opening = defaultDropSplitRange(lastPeriodEndDate, firstEventDate)
    setResetFor({ lastPeriodEndDate, openingEventDate, range: opening })
    // The first event's date may come late, and then moves only a range that nobody has touched.
    if (hasNewPeriod || resetFor.range === range) setRange(opening)
  }

  const amount = Number(amountText) || 0
  const typeAmount = (text: string) => setAmountText(AMOUNT_TEXT.test(text) ? text : '')
  const startDate = range.start ? toIsoDate(range.start) : ''
  const endDate = range.end ? toIsoDate(range.end) : ''
  const reportEdit = useEffectEvent(() => onEdit?.())
  const report = useEffectEvent((filters: DropSplitFilterValue) => onChange(filters))

  useLayoutEffect(() => {
    reportEdit()
    const timer = setTimeout(() => report({ startDate, endDate, dropType, amount }), SETTLE_MS)
    return () => clearTimeout(timer)
  }, [startDate, endDate, dropType, amount])

  // Drawn anew each minute, so that a page left open past midnight offers the new day.
  useNow(MINUTE_MS)
  const maxDate = currentDate()
  const firstFreeDay = dayAfter(lastPeriodEndDate)
  const nothingLeft = firstFreeDay !== undefined && firstFreeDay > maxDate
  const minDate = nothingLeft ? undefined : firstFreeDay

  return { range, setRange, dropType, setDropType, amountText, typeAmount, minDate, maxDate, nothingLeft }
}
