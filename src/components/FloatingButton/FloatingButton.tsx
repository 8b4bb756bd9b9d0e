import type { ComponentProps, ReactNode } from 'react'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './FloatingButton.module.css'

export interface FloatingButtonProps extends Omit<ComponentProps<'button'>, 'children'> {
  icon: ReactNode
  size?: 's' | 'm' | 'l'
  /** Turns the round button into a pill. Without one, give an `aria-label`. */
  label?: string
}

const LABEL_TYPES = { s: 'xs-strong', m: 's-strong', l: 'm-strong' } as const

/** It does not place itself: the caller does, through `className`. */
export function FloatingButton({
  icon,
  size = 'm',
  label,
  type = 'button',
  className,
  ...attributes
}: FloatingButtonProps) {
  return (
    <button type={type} className={cx(styles.button, styles[size], label && styles.pill, className)} {...attributes}>
      <IconWrapper icon={icon} aria-hidden />
      {label && (
        <Typography type={LABEL_TYPES[size]} color="inherit" noWrap>
          {label}
        </Typography>
      )}
    </button>
  )
}
