/*
 * Wraps its children in one element with the pair styling.
 */
import type { ReactNode } from 'react'
import styles from './forms.module.css'

export function FieldPair({ children }: { children: ReactNode }) {
  return <div className={styles.pair}>{children}</div>
}
