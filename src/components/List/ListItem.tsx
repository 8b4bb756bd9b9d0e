/*
 * Lays out one list row: a start slot, a label with optional second line, and an end slot. With an
 * `onClick` and not disabled, the row also acts as a button for mouse and keyboard.
 */
import type { ComponentProps, ReactNode } from 'react'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Typography } from '@/components/Typography/Typography'
import { onActivationKey } from '@/utils/activationKeys'
import { cx } from '@/utils/cx'
import styles from './List.module.css'

/**
 * The own `onClick` below takes no event, so the element's version is left out.
 */
interface ListItemProps extends Omit<ComponentProps<'div'>, 'onClick' | 'children'> {
  label: ReactNode
  secondaryText?: ReactNode
  startSlot?: ReactNode
  /**
   * Left out for null and undefined alone, so a count of 0 still shows.
   */
  endSlot?: ReactNode
  onClick?: () => void
  disabled?: boolean
  selected?: boolean
}

export function ListItem({
  label,
  secondaryText,
  startSlot,
  endSlot,
  onClick,
  disabled = false,
  selected = false,
  className,
  ...rest
}: ListItemProps) {
  // Falsy for a row without a handler or a disabled one. Spreading that adds nothing, so such a
  // row has no role, tab stop or handlers. The arrow keeps the click event from reaching
  // `onClick`.
  const asButton = onClick &&
    !disabled && { role: 'button', tabIndex: 0, onClick: () => onClick(), onKeyDown: onActivationKey(onClick) }

  return (
    <li>
      <div
        {...asButton}
        aria-disabled={disabled}
        aria-current={selected}
        className={cx(styles.item, asButton && styles.interactive, selected && styles.selected, className)}
        {...rest}
      >
        <IconWrapper icon={startSlot} className={styles.aside} />
        <div className={styles.text}>
          <Typography type="s-midi" color="inherit">
            {label}
          </Typography>
          {secondaryText && (
            <Typography type="xs-body" color="inherit" className={styles.aside}>
              {secondaryText}
            </Typography>
          )}
        </div>
        {endSlot != null && <div className={cx(styles.aside, styles.end)}>{endSlot}</div>}
      </div>
    </li>
  )
}
