/*
 * Ties a time input to a form field that holds the time as text; null or undefined is passed on as
 * an empty string.
 */
import { TimeField, type TimeFieldProps } from '@/components/TimeField/TimeField'
import type { FormValues } from './types'
import { useField, type BoundProps } from './useField'

export function BoundTimeField<Values extends FormValues = object>({
  name,
  ...props
}: BoundProps<Values, string, TimeFieldProps, 'onBlur'>) {
  const field = useField<string | null>(name)
  return (
    <TimeField
      {...props}
      value={field.value ?? ''}
      onChange={field.setValue}
      onBlur={field.onBlur}
      error={field.error}
    />
  )
}
