/*
 * Renders a native button whose whole content is an icon. The icon is hidden from assistive
 * technology, which is why the type demands an `aria-label`.
 */
import type { ComponentProps, ReactNode } from 'react'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { cx } from '@/utils/cx'
import styles from './IconButton.module.css'

export interface IconButtonProps extends Omit<ComponentProps<'button'>, 'color' | 'children'> {
  icon: ReactNode
  variant?: 'primary' | 'secondary' | 'outline' | 'ghost'
  size?: 'xs' | 's' | 'm'
  color?: 'default' | 'success' | 'danger'
  'aria-label': string
}

/**
 * The type defaults to `button` because a native button inside a form would otherwise submit it.
 */
export function IconButton({
  icon,
  variant = 'primary',
  size = 'm',
  color = 'default',
  type = 'button',
  className,
  ...attributes
}: IconButtonProps) {
  // The default colour adds no class, which leaves the look to the variant.
  return (
    <button
      type={type}
      className={cx(styles.button, styles[variant], styles[size], color !== 'default' && styles[color], className)}
      {...attributes}
    >
      <IconWrapper icon={icon} aria-hidden />
    </button>
  )
}
