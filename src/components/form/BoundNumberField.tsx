/*
 * Ties a number input to a form field by name.
 */
import { NumberField, type NumberFieldProps } from '@/components/NumberField/NumberField'
import type { FormValues } from './types'
import { useField, type BoundProps } from './useField'

export function BoundNumberField<Values extends FormValues = object>({
  name,
  ...props
}: BoundProps<Values, number, NumberFieldProps, 'onBlur'>) {
  // An absent number is handed on as it is: a fallback of 0 would make an emptied field look
  // filled in.
  const field = useField<NumberFieldProps['value']>(name)
  return (
    <NumberField
      {...props}
      name={name}
      value={field.value}
      onChange={field.setValue}
      onBlur={field.onBlur}
      error={field.error}
    />
  )
}
