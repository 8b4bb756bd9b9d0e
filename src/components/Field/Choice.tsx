/*
 * Builds the common frame of check boxes, radios and switches, and a container that lays several
 * of them out. The native input keeps the state and keyboard behaviour, while the mark beside it
 * is decoration hidden from assistive technology. The checked state belongs to the owner: a change
 * is reported as a boolean and shows once `checked` comes back changed.
 */
import type { ComponentProps, ReactNode } from 'react'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './Choice.module.css'
import type { FieldSize } from './Field'

/**
 * Four native props are left out because `size` means the field size here, `onChange` gets a
 * boolean instead of an event, and the frame sets the type and children itself.
 */
export interface ChoiceProps extends Omit<ComponentProps<'input'>, 'size' | 'type' | 'onChange' | 'children'> {
  onChange?: (checked: boolean) => void
  label?: ReactNode
  size?: FieldSize
}

export interface ChoiceOption<Value extends string = string> {
  value: Value
  label: string
  disabled?: boolean
}

export interface ChoiceGroupProps {
  size?: FieldSize
  disabled?: boolean
  direction?: 'vertical' | 'horizontal'
  className?: string
  'aria-label'?: string
  'aria-labelledby'?: string
}

interface FrameProps extends ChoiceProps {
  type: 'checkbox' | 'radio'
  /**
   * The label stays in the document for screen readers, so the control keeps its name.
   */
  hideLabel?: boolean
  markClassName?: string
  /** The content of the drawn box, circle or track. */
  children?: ReactNode
}

/** What check boxes, radios and switches share: an invisible native input, the mark drawn for it, and a text. */
export function Choice({
  checked = false,
  onChange,
  label,
  hideLabel,
  size = 'm',
  className,
  markClassName,
  children,
  ...inputProps
}: FrameProps) {
  // The input sits inside the label, so a press on the mark or the text toggles it even without an
  // id. `inputProps` is spread first so that it cannot displace the controlled `checked`.
  return (
    <label htmlFor={inputProps.id} className={cx(styles.choice, styles[size], className)}>
      <input
        {...inputProps}
        className={styles.input}
        checked={checked}
        onChange={(event) => onChange?.(event.target.checked)}
      />
      <span className={cx(styles.mark, markClassName)} aria-hidden>
        {children}
      </span>
      {label && (
        <Typography type={`${size}-body`} color="inherit" className={hideLabel ? 'visually-hidden' : styles.text}>
          {label}
        </Typography>
      )}
    </label>
  )
}

/**
 * Sets no role of its own; a caller passes the role and the aria names through `rest`.
 */
export function ChoiceGroup({
  direction = 'vertical',
  className,
  ...rest
}: Pick<ChoiceGroupProps, 'direction'> & ComponentProps<'div'>) {
  return <div {...rest} className={cx(styles.group, styles[direction], className)} />
}
