import type { ReactNode } from 'react'
import styles from './FieldRow.module.css'

/** Form fields side by side, in equal columns unless `columns` gives a grid template. */
export function FieldRow({ columns, children }: { columns?: string; children: ReactNode }) {
  return (
    <div className={styles.row} style={{ gridTemplateColumns: columns }}>
      {children}
    </div>
  )
}
