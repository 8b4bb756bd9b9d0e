import type { ReactNode } from 'react'
import { Typography } from '@/components/Typography/Typography'
import styles from './Question.module.css'

/** The body of a dialog that asks something: the message, and under it the field for the answer. */
export function Question({ message, children }: { message: ReactNode; children?: ReactNode }) {
  return (
    <div className={styles.body}>
      <Typography tag="div" color="secondary" className={styles.message}>
        {message}
      </Typography>
      {children}
    </div>
  )
}
