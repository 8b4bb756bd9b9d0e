import { TextField, type TextFieldProps } from '@/components/TextField/TextField'
import { useField, type BoundProps } from './useField'

interface BoundTextFieldProps extends BoundProps<TextFieldProps>, Pick<TextFieldProps, 'value'> {
  /** Applied to every typed text before it is stored. */
  format?: (text: string) => string
}

export function BoundTextField({ name, format, ...props }: BoundTextFieldProps) {
  const field = useField<string | null>(name)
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
