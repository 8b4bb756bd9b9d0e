/*
 * Frames a decorative icon and hides it from screen readers.
 */
import type { ReactNode } from 'react'
import styles from './TitleIcon.module.css'

export function TitleIcon({ children }: { children: ReactNode }) {
  return (
    <span className={styles.frame} aria-hidden>
      {children}
    </span>
  )
}
