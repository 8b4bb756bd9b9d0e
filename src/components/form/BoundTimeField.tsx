import { TimeField, type TimeFieldProps } from '@/components/TimeField/TimeField'
import { useField, type BoundProps } from './useField'

export function BoundTimeField({ name, ...props }: BoundProps<TimeFieldProps, 'onBlur'>) {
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
