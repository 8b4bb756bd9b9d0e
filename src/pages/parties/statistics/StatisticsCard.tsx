/*
 * Gives blocks of statistics a shared frame: a card with a heading, optional controls in the
 * header and the content below. The skeleton uses the same card class and padding, so a block can
 * swap one for the other as its data arrives.
 */
import type { ReactNode } from 'react'
import { Card } from '@/components/Card/Card'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { Typography } from '@/components/Typography/Typography'
import styles from './StatisticsCard.module.css'

interface StatisticsCardProps {
  title: string
  description: string
  actions?: ReactNode
  children: ReactNode
}

/** The frame of every block of figures on a party's page. */
export function StatisticsCard({ title, description, actions, children }: StatisticsCardProps) {
  return (
    <Card padding="m" className={styles.card}>
      <div className={styles.header}>
        <div className={styles.heading}>
          <Typography tag="h2" type="l-strong">
            {title}
          </Typography>
          <Typography tag="p" type="s-body" color="tertiary">
            {description}
          </Typography>
        </div>
        {actions && <div className={styles.actions}>{actions}</div>}
      </div>
      {children}
    </Card>
  )
}

/**
 * `height` should come close to that of the content it stands in for, or the page jumps when the
 * real block replaces it.
 */
export function StatisticsCardSkeleton({ height }: { height: number }) {
  return (
    <Card padding="m" className={styles.card} aria-busy>
      <Skeleton variant="text" width={180} height={20} />
      <Skeleton height={height} />
    </Card>
  )
}
