/*
 * A multi-line input with the label, message and box that the shared field parts provide. The text
 * belongs to the caller, and each change is reported as a string followed by the event.
 */
import type { ChangeEvent, ComponentProps } from 'react'
import { Field, type FieldProps } from '@/components/Field/Field'
import fieldStyles from '@/components/Field/Field.module.css'
import { FieldBox } from '@/components/Field/FieldBox'
import { useFieldIds } from '@/components/Field/useFieldIds'
import { cx } from '@/utils/cx'
import styles from './Textarea.module.css'

export interface TextareaProps extends FieldProps, Omit<ComponentProps<'textarea'>, 'value' | 'onChange'> {
  value?: string
  onChange?: (value: string, event: ChangeEvent<HTMLTextAreaElement>) => void
  resize?: 'none' | 'vertical' | 'horizontal' | 'both'
}

export function Textarea({
  id,
  label,
  error,
  helperText,
  size,
  disabled,
  className,
  resize = 'vertical',
  placeholder,
  style,
  onChange,
  ...textareaProps
}: TextareaProps) {
  const { ids, controlProps } = useFieldIds({ id, label, error, helperText })
  // Dragging sideways changes the width of the textarea, so the box around it gets an extra class
  // in these two cases.
  const resizesSideways = resize === 'horizontal' || resize === 'both'

  // `rows` comes before the spreads, so a caller can replace the 3. `resize` comes after `style`,
  // so the prop wins over a `resize` in the style, and a disabled field cannot be dragged.
  return (
    <Field {...{ ids, label, error, helperText, size, disabled, className }}>
      <FieldBox invalid={Boolean(error)} disabled={disabled} className={cx(resizesSideways && styles.followsWidth)}>
        <textarea
          rows={3}
          {...controlProps}
          {...textareaProps}
          className={cx(fieldStyles.input, styles.textarea)}
          style={{ ...style, resize: disabled ? 'none' : resize }}
          placeholder={placeholder || ' '}
          disabled={disabled}
          onChange={(event) => onChange?.(event.target.value, event)}
        />
      </FieldBox>
    </Field>
  )
}
