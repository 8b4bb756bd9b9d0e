import { NumberField, type NumberFieldProps } from '@/components/NumberField/NumberField'
import { useField, type BoundProps } from './useField'

export function BoundNumberField({ name, ...props }: BoundProps<NumberFieldProps, 'onBlur'>) {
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
