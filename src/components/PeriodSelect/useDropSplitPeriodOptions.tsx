/*
 * Turns a list of periods into select options and two renderers, which find the period again by
 * the option's value and draw it as a `PeriodRow`.
 */
import { useMemo } from 'react'
import { formatDate, toDay } from '@/utils/dates'
import { PeriodRow, type DropSplitPeriodSummary } from './PeriodRow'

export function useDropSplitPeriodOptions(periods: readonly DropSplitPeriodSummary[] | undefined) {
  return useMemo(() => {
    const renderAs = (variant: 'option' | 'value') => (option: { value: string }) => {
      // Ids are numbers but option values are text, hence `String(id)`. An option without a
      // matching period draws nothing.
      const period = periods?.find(({ id }) => String(id) === option.value)
      return period ? <PeriodRow period={period} variant={variant} /> : null
    }
    return {
      periodOptions: (periods ?? []).map(({ id, startDate, endDate }) => ({
        value: String(id),
        label: `${formatDate(toDay(startDate))} - ${formatDate(toDay(endDate))}`,
      })),
      renderPeriodOption: renderAs('option'),
      renderPeriodValue: renderAs('value'),
    }
  }, [periods])
}
