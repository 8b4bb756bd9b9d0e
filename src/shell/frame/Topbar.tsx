/*
 * Draws the header with a left slot and an actions slot. Content that is undefined, null or false
 * leaves out the slot's wrapper as well, so no empty box takes up room.
 */
import type { ReactNode } from 'react'
import { cx } from '@/utils/cx'
import styles from './Topbar.module.css'

interface TopbarProps {
  logo?: ReactNode
  actions?: ReactNode
  sticky?: boolean
  className?: string
}

export function Topbar({ logo, actions, sticky = true, className }: TopbarProps) {
  return (
    <header className={cx(styles.topbar, sticky && styles.sticky, className)}>
      {logo && <div className={styles.slot}>{logo}</div>}
      {actions && <div className={cx(styles.slot, styles.actions)}>{actions}</div>}
    </header>
  )
}
