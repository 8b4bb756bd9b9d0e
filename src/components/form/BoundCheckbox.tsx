import { Checkbox, type CheckboxProps } from '@/components/Checkbox/Checkbox'
import { useField, type BoundProps } from './useField'

export function BoundCheckbox({ name, ...props }: BoundProps<CheckboxProps, 'checked' | 'onBlur'>) {
  const field = useField<boolean | null>(name)
  return (
    <Checkbox {...props} name={name} checked={field.value ?? false} onChange={field.setValue} onBlur={field.onBlur} />
  )
}
