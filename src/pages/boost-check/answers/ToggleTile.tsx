import type { ComponentProps, ReactNode } from 'react'
import { cx } from '@/utils/cx'
import styles from './AttributeCard.module.css'

/** A hint longer than this gets the whole width. */
const LONG_HINT_LENGTH = 40

interface ToggleTileProps extends Pick<ComponentProps<'div'>, 'className' | 'children'> {
  checked: boolean
  disabled: boolean
  onToggle: () => void
  /** The switch or box that shows the state. The tile itself is the control. */
  mark: ReactNode
  /** Decides the tile's width. */
  hint?: string
}

export function ToggleTile({
  checked,
  disabled,
  onToggle,
  mark,
  hint = '',
  className,
  children,
  ...rest
}: ToggleTileProps) {
  return (
    <div
      {...rest}
      role="button"
      aria-pressed={checked}
      aria-disabled={disabled}
      tabIndex={disabled ? undefined : 0}
      className={cx(styles.toggle, checked && styles.on, hint.length > LONG_HINT_LENGTH && styles.wide, className)}
      onClick={disabled ? undefined : onToggle}
      onKeyDown={(event) => {
        if (!disabled && event.key === 'Enter') onToggle()
      }}
    >
      {children}
      <span inert aria-hidden className={styles.mark}>
        {mark}
      </span>
    </div>
  )
}
