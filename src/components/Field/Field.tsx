import type { ComponentProps } from 'react'
import { Label, type LabelConfig } from '@/components/Label/Label'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './Field.module.css'
import type { FieldIds } from './useFieldIds'

export type FieldSize = 's' | 'm'

/** What every labelled control of the kit takes. */
export interface FieldProps {
  label?: string | LabelConfig
  /** Replaces the helper text and marks the control as wrong. */
  error?: string
  helperText?: string
  size?: FieldSize
  disabled?: boolean
  className?: string
}

interface FrameProps extends FieldProps, ComponentProps<'div'> {
  ids: FieldIds
  /** For controls that a label element cannot point at. */
  onLabelClick?: () => void
}

/** The frame of a control: its label above, its error or helper text below. */
export function Field({
  ids,
  label,
  error,
  helperText,
  size = 'm',
  disabled,
  className,
  onLabelClick,
  children,
  ...rest
}: FrameProps) {
  const { text, ...labelProps }: Partial<LabelConfig> = typeof label === 'string' ? { text: label } : (label ?? {})
  const message = error || helperText

  return (
    <div {...rest} data-invalid={error ? '' : undefined} className={cx(styles.field, styles[size], className)}>
      {text && (
        <Label
          {...labelProps}
          id={ids.label}
          htmlFor={onLabelClick ? undefined : ids.control}
          size={size}
          disabled={disabled}
          onClick={onLabelClick}
        >
          {text}
        </Label>
      )}
      {children}
      {message && (
        <div
          key={error ? 'error' : 'helper'}
          id={ids.message}
          role={error ? 'alert' : undefined}
          className={cx(styles.message, error && styles.errorMessage)}
        >
          <Typography type="xs-body" color="inherit">
            {message}
          </Typography>
        </div>
      )}
    </div>
  )
}
