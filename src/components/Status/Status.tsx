/*
 * Shows a short label in the colours of a tone, with an optional dot, icon or pill shape. Given a
 * dot and no content, it draws the dot alone, without a status role.
 */
import type { ReactNode } from 'react'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { type Tone, toneClass } from '@/components/styles/tone'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './Status.module.css'

export type StatusColor = Tone

interface StatusProps {
  children?: ReactNode
  variant?: 'solid' | 'filled' | 'outline'
  color?: StatusColor
  startIcon?: ReactNode
  dot?: boolean
  pill?: boolean
  /** Whether a screen reader announces changes; switch it off in long lists. */
  live?: boolean
  className?: string
}

export function Status({
  children,
  variant = 'solid',
  color = 'default',
  startIcon,
  dot = false,
  pill = false,
  live = true,
  className,
}: StatusProps) {
  // 0 is falsy but counts as content, so a dot with the number 0 keeps its label. The bare dot is
  // hidden from screen readers and ignores variant, startIcon, pill and live.
  if (dot && !children && children !== 0)
    return <span aria-hidden className={cx(styles.bareDot, toneClass(color), className)} />

  return (
    <span
      role={live ? 'status' : undefined}
      className={cx(styles.status, styles[variant], toneClass(color), pill && styles.pill, className)}
    >
      {dot && <span className={styles.dot} />}
      <IconWrapper icon={startIcon} aria-hidden />
      <Typography type={pill ? 'xs-strong' : 'xs-midi'} color="inherit" uppercase={pill} truncate>
        {children}
      </Typography>
    </span>
  )
}
