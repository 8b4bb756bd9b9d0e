import { SelectField } from '@/components/SelectField/SelectField'
import type { SelectBaseProps } from '@/components/SelectField/types'
import { useField, type BoundProps } from './useField'

type BoundSelectFieldProps<Value extends string> = BoundProps<SelectBaseProps<Value>, 'onBlur'> & { multiple?: boolean }

export function BoundSelectField<Value extends string>({ name, multiple, ...props }: BoundSelectFieldProps<Value>) {
  const { value, setValue, onBlur, error } = useField<Value | Value[] | null>(name)
  const choice = multiple
    ? { multiple, value: Array.isArray(value) ? value : [] }
    : { multiple, value: Array.isArray(value) ? undefined : value }
  return <SelectField<Value> {...props} {...choice} onChange={setValue} onBlur={onBlur} error={error} />
}
