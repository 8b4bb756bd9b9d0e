/*
 * Frames a chart with a title, a hint and, if there are entries, a colour legend below it. The
 * chart itself comes in as children, so the card knows nothing of its data.
 */
import type { ReactNode } from 'react'
import { Card } from '@/components/Card/Card'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './ChartCard.module.css'

interface ChartCardProps {
  title: string
  hint: string
  /**
   * Labels serve as React keys and so have to differ within one card. Left out or empty, no list
   * is drawn, which avoids an empty list announced under the card's title.
   */
  legend?: { label: string; color: string }[]
  className?: string
  children: ReactNode
}

export function ChartCard({ title, hint, legend = [], className, children }: ChartCardProps) {
  return (
    <Card elevated={false} padding="m" className={cx(styles.card, className)}>
      <div className={styles.header}>
        <Typography tag="h3" type="s-strong">
          {title}
        </Typography>
        <Typography tag="p" type="xs-body" color="tertiary">
          {hint}
        </Typography>
      </div>
      <div className={styles.content}>{children}</div>
      {legend.length > 0 && (
        <ul aria-label={title} className={styles.legend}>
          {legend.map(({ label, color }) => (
            <li key={label} className={styles.item}>
              <span className={styles.dot} style={{ background: color }} />
              {label}
            </li>
          ))}
        </ul>
      )}
    </Card>
  )
}
