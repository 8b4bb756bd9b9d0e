/*
 * Ties a text input to a form field, with an optional formatter between typing and storing.
 */
import { TextField, type TextFieldProps } from '@/components/TextField/TextField'
import type { FormValues } from './types'
import { useField, type BoundProps } from './useField'

type BoundTextFieldProps<Values> = BoundProps<Values, string, TextFieldProps> &
  Pick<TextFieldProps, 'value'> & {
    /** Applied to every typed text before it is stored. */
    format?: (text: string) => string
  }

export function BoundTextField<Values extends FormValues = object>({
  name,
  format,
  ...props
}: BoundTextFieldProps<Values>) {
  const field = useField<string | null>(name)
  // The order of props matters: a caller's `value` replaces the field's, but `onChange` and
  // `error` come after the spread and can't be replaced.
  return (
    <TextField
      name={name}
      value={field.value ?? ''}
      onBlur={field.onBlur}
      {...props}
      onChange={(text) => field.setValue(format ? format(text) : text)}
      error={field.error}
    />
  )
}
