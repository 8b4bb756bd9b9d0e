import { Textarea, type TextareaProps } from '@/components/Textarea/Textarea'
import { useField, type BoundProps } from './useField'

export function BoundTextarea({ name, ...props }: BoundProps<TextareaProps> & Pick<TextareaProps, 'value'>) {
  const field = useField<string | null>(name)
  return (
    <Textarea
      name={name}
      value={field.value ?? ''}
      onBlur={field.onBlur}
      {...props}
      onChange={field.setValue}
      error={field.error}
    />
  )
}
