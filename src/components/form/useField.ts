import { useCallback } from 'react'
import { valueAt } from '@/utils/records'
import type { FieldName } from './types'
import { useFormState } from './useFormState'

export interface FieldBinding<Value> {
  name: string
  value: Value | undefined
  touched: boolean
  /** The message to show: absent until the field was visited or Submit was tried. */
  error: string | undefined
  setValue: (value: Value | undefined) => void
  setTouched: (isTouched?: boolean) => void
  onBlur: () => void
}

/**
 * A control's props without those that a bound field takes from the form. Each use names the values of its form, as in
 * `<BoundSwitch<EventValues> name="isActive" />`, so that the compiler knows the fields: `Value` is what the control holds.
 */
export type BoundProps<Values, Value, Props, Taken extends string = never> = Omit<
  Props,
  'value' | 'onChange' | 'error' | Taken
> & { name: FieldName<Values, Value> }

/** One field of the enclosing form, by its name or dotted path. */
export function useField<Value>(name: string): FieldBinding<Value> {
  const { values, errors, touched, submitCount, setFieldValue, setFieldTouched } = useFormState()
  const isTouched = touched[name] ?? false

  return {
    name,
    value: valueAt(values, name) as Value | undefined,
    touched: isTouched,
    error: isTouched || submitCount > 0 ? errors[name] : undefined,
    setValue: useCallback((value) => setFieldValue(name, value), [name, setFieldValue]),
    setTouched: useCallback((mark) => setFieldTouched(name, mark), [name, setFieldTouched]),
    onBlur: useCallback(() => setFieldTouched(name), [name, setFieldTouched]),
  }
}
