/*
 * Draws a coloured message box with optional icon, title, body, actions and close button. It holds
 * no state: the close button only calls `onClose`, and the owner has to stop rendering the alert.
 */
import type { ReactNode } from 'react'
import { CloseButton } from '@/components/IconButton/CloseButton'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { STATUS_ICONS } from '@/components/Toast/statusIcons'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './Alert.module.css'

export type AlertColor = 'success' | 'warning' | 'danger' | 'info'

export interface AlertProps {
  children?: ReactNode
  variant?: 'subtle' | 'solid'
  color?: AlertColor
  title?: string
  /** Replaces the colour's own icon; null shows none. */
  icon?: ReactNode
  /**
   * The close button is drawn only when this is given.
   */
  onClose?: () => void
  actions?: ReactNode
  /** One slim row with the actions at its end. */
  compact?: boolean
  className?: string
}

/**
 * `color` has to be destructured before `icon`, whose default reads it; with the order reversed,
 * that default would throw.
 */
export function Alert({
  children,
  variant = 'subtle',
  color = 'info',
  title,
  icon = STATUS_ICONS[color],
  onClose,
  actions,
  compact,
  className,
}: AlertProps) {
  // Only `danger` takes the `alert` role, which screen readers announce at once; the other colours
  // are a quiet `note`.
  return (
    <div
      role={color === 'danger' ? 'alert' : 'note'}
      data-alert={color}
      className={cx(
        styles.alert,
        styles[color],
        styles[variant],
        title && styles.titled,
        compact && styles.compact,
        className,
      )}
    >
      <IconWrapper icon={icon} className={styles.icon} aria-hidden />
      <div className={styles.content}>
        <div className={styles.text}>
          {title && (
            <Typography type={compact ? 's-strong' : 'm-strong'} tag="div" className={styles.title}>
              {title}
            </Typography>
          )}
          {children && (
            <Typography type="s-body" tag="div" color={compact && variant === 'subtle' ? 'secondary' : 'primary'}>
              {children}
            </Typography>
          )}
        </div>
        {actions && <div className={styles.actions}>{actions}</div>}
      </div>
      {onClose && <CloseButton size="xs" className={styles.close} onClick={() => onClose()} />}
    </div>
  )
}
