/*
 * Ties a multi-line text input to a form field, with null shown as empty text.
 */
import { Textarea, type TextareaProps } from '@/components/Textarea/Textarea'
import type { FormValues } from './types'
import { useField, type BoundProps } from './useField'

export function BoundTextarea<Values extends FormValues = object>({
  name,
  ...props
}: BoundProps<Values, string, TextareaProps> & Pick<TextareaProps, 'value'>) {
  const field = useField<string | null>(name)
  // The caller's props are spread after `value`, so a value passed in is shown instead of the
  // field's.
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
