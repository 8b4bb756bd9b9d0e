/*
 * Ties a date picker to a form field that holds a single date or a range, as `range` decides.
 */
import { DatepickerField, type DatepickerBaseProps, type DateRange } from '@/components/DatepickerField/DatepickerField'
import type { FormValues } from './types'
import { useField, type BoundProps } from './useField'

export function BoundDatepickerField<Values extends FormValues = object>({
  name,
  range,
  ...props
}: BoundProps<Values, Date | DateRange, DatepickerBaseProps> & { range?: boolean }) {
  const { value, setValue, error } = useField<Date | DateRange | null>(name)
  // A value of the other kind is passed as null: a stored Date when `range` is set, or a stored
  // range when it is not.
  const choice = range
    ? { range, value: value instanceof Date ? null : value }
    : { range, value: value instanceof Date ? value : null }
  return <DatepickerField {...props} {...choice} onChange={setValue} error={error} />
}
