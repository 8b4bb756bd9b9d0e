import type { ReactNode } from 'react'
import { Typography } from '@/components/Typography/Typography'
import styles from './Question.module.css'

interface QuestionProps {
  /** For the dialog, which the message describes. */
  id: string
  message: ReactNode
  children?: ReactNode
}

/** The body of a dialog that asks something: the message, and under it the field for the answer. */
export function Question({ id, message, children }: QuestionProps) {
  return (
    <div className={styles.body}>
      <Typography id={id} tag="div" color="secondary" className={styles.message}>
        {message}
      </Typography>
      {children}
    </div>
  )
}
