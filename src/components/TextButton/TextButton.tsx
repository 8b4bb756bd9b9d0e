/*
 * A button drawn as text with an optional icon on either side, passing other button props on to
 * the element. The `type` defaults to `button`, because a plain HTML button inside a form would
 * submit it.
 */
import type { ComponentProps, ReactNode } from 'react'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './TextButton.module.css'

export interface TextButtonProps extends ComponentProps<'button'> {
  variant?: 'default' | 'danger' | 'success' | 'muted'
  size?: 's' | 'm'
  startIcon?: ReactNode
  endIcon?: ReactNode
}

export function TextButton({
  variant = 'default',
  size = 'm',
  type = 'button',
  startIcon,
  endIcon,
  className,
  children,
  ...attributes
}: TextButtonProps) {
  // Numeric 0 is drawn as text, while an empty string or no children leaves out the text element.
  return (
    <button type={type} className={cx(styles.button, styles[variant], styles[size], className)} {...attributes}>
      <IconWrapper icon={startIcon} aria-hidden />
      {(children || children === 0) && (
        <Typography type={`${size}-midi`} color="inherit" truncate>
          {children}
        </Typography>
      )}
      <IconWrapper icon={endIcon} aria-hidden />
    </button>
  )
}
