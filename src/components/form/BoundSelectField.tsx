/*
 * Ties a select to a form field that holds one choice or, with `multiple`, a list of them.
 */
import { SelectField } from '@/components/SelectField/SelectField'
import type { SelectBaseProps } from '@/components/SelectField/types'
import type { FormValues } from './types'
import { useField, type BoundProps } from './useField'

type BoundSelectFieldProps<Values, Value extends string> = BoundProps<
  Values,
  Value | readonly Value[],
  SelectBaseProps<Value>,
  'onBlur'
> & { multiple?: boolean }

export function BoundSelectField<Values extends FormValues = object, Value extends string = string>({
  name,
  multiple,
  ...props
}: BoundSelectFieldProps<Values, Value>) {
  const { value, setValue, onBlur, error } = useField<Value | Value[] | null>(name)
  // The value has to fit the mode. With `multiple` anything but a list becomes [], so a stored "a"
  // is not shown; without it a list becomes undefined.
  const choice = multiple
    ? { multiple, value: Array.isArray(value) ? value : [] }
    : { multiple, value: Array.isArray(value) ? undefined : value }
  return <SelectField<Value> {...props} {...choice} onChange={setValue} onBlur={onBlur} error={error} />
}
