/*
 * Ties a switch to a boolean form field by name; a field that is still null or undefined shows as
 * off.
 */
import { Switch, type SwitchProps } from '@/components/Switch/Switch'
import type { FormValues } from './types'
import { useField, type BoundProps } from './useField'

export function BoundSwitch<Values extends FormValues = object>({
  name,
  ...props
}: BoundProps<Values, boolean, SwitchProps, 'checked' | 'onBlur'>) {
  const field = useField<boolean | null>(name)
  return (
    <Switch {...props} name={name} checked={field.value ?? false} onChange={field.setValue} onBlur={field.onBlur} />
  )
}
