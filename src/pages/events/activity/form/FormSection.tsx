/*
 * Wraps part of the activity form in a section under an h3 title, so that sections share one
 * heading style.
 */
import type { ReactNode } from 'react'
import { Typography } from '@/components/Typography/Typography'
import styles from './form.module.css'

export function FormSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <section className={styles.section}>
      <Typography tag="h3" type="m-strong">
        {title}
      </Typography>
      {children}
    </section>
  )
}
