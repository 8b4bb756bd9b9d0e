import type { ComponentProps, ReactNode } from 'react'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { cx } from '@/utils/cx'
import styles from './Field.module.css'

interface FieldButtonProps extends ComponentProps<'button'> {
  icon: ReactNode
  'aria-label': string
  /** Draws a thin line between this button and whatever follows it. */
  divided?: boolean
}

/** A small button at the end of a field's box. It stays out of the tab order and leaves the focus where it is. */
export function FieldButton({ icon, divided, className, ...rest }: FieldButtonProps) {
  return (
    <button
      type="button"
      tabIndex={-1}
      onMouseDown={(event) => event.preventDefault()}
      {...rest}
      className={cx(styles.button, divided && styles.divided, className)}
    >
      <IconWrapper icon={icon} aria-hidden />
    </button>
  )
}
