/*
 * Ties a checkbox to a boolean form field by name; a field that is still null or undefined shows
 * as unchecked.
 */
import { Checkbox, type CheckboxProps } from '@/components/Checkbox/Checkbox'
import type { FormValues } from './types'
import { useField, type BoundProps } from './useField'

export function BoundCheckbox<Values extends FormValues = object>({
  name,
  ...props
}: BoundProps<Values, boolean, CheckboxProps, 'checked' | 'onBlur'>) {
  const field = useField<boolean | null>(name)
  return (
    <Checkbox {...props} name={name} checked={field.value ?? false} onChange={field.setValue} onBlur={field.onBlur} />
  )
}
