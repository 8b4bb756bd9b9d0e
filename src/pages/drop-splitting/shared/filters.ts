import { useCallback, useState } from 'react'
import type { DropSplitFilterValue, DropSplitQuery } from '@/api/records/dropSplit'
import { upperCase } from '@/utils/text'

export const INITIAL_FILTERS: DropSplitFilterValue = { startDate: '', endDate: '', dropType: 'gold', amount: 0 }

export const hasRange = ({ startDate, endDate }: DropSplitFilterValue) => Boolean(startDate && endDate)

export function filtersToQuery({ startDate, endDate, dropType, amount }: DropSplitFilterValue): DropSplitQuery {
  return { start_date: startDate, end_date: endDate, gold: String(amount), currency_unit: upperCase(dropType) }
}

export function filtersToBody({ startDate, endDate, dropType, amount }: DropSplitFilterValue) {
  return { startDate, endDate, gold: amount, currencyUnit: upperCase(dropType) }
}

/**
 * What the filter bar last reported. It reports after a pause, so until `isSettled` the bar shows other values than
 * `filters`, and sharing would book the old ones.
 */
export function useReportedFilters() {
  const [filters, setFilters] = useState(INITIAL_FILTERS)
  const [isSettled, setSettled] = useState(false)
  const onEdit = useCallback(() => setSettled(false), [])
  const onChange = useCallback((reported: DropSplitFilterValue) => {
    setFilters(reported)
    setSettled(true)
  }, [])
  return { filters, isSettled, filterBarProps: { onChange, onEdit } }
}
