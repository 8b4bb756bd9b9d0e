/*
 * Gives the rules page its common frame: a card that screen readers announce as a region named by
 * its title, with heading and hint above the content, and a wrapper for a section's buttons.
 */
import type { ReactNode } from 'react'
import { Card } from '@/components/Card/Card'
import { Typography } from '@/components/Typography/Typography'
import styles from './RulesSection.module.css'

export function RulesSection({ title, hint, children }: { title: string; hint: string; children: ReactNode }) {
  return (
    <Card role="region" aria-label={title} elevated={false} padding="m" className={styles.section}>
      <div>
        <Typography tag="h2" type="l-strong">
          {title}
        </Typography>
        <p className={styles.hint}>{hint}</p>
      </div>
      {children}
    </Card>
  )
}

export function SectionActions({ children }: { children: ReactNode }) {
  return <div className={styles.actions}>{children}</div>
}
