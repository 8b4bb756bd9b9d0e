/*
 * Keeps the chosen types and dates of the event list, and derives from them the period to query
 * and whether anything is filtered. With just a start date chosen, period stays undefined and
 * isFiltered false.
 */
import { useState } from 'react'
import { EMPTY_RANGE } from '@/components/DatepickerField/calendar'

export type EventFilterState = ReturnType<typeof useEventFilters>

export function useEventFilters() {
  const [typeIds, setTypeIds] = useState<string[]>([])
  const [range, setRange] = useState(EMPTY_RANGE)
  // A range with only one end chosen filters nothing yet.
  const period = range.start && range.end ? { start: range.start, end: range.end } : undefined

  function reset() {
    setTypeIds([])
    setRange(EMPTY_RANGE)
  }

  return { typeIds, setTypeIds, range, setRange, period, reset, isFiltered: typeIds.length > 0 || period !== undefined }
}
