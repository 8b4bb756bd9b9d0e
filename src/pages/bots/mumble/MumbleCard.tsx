/*
 * Gives the Mumble cards a common frame: a header with icon, title and optional status, a
 * description, then the caller's content. It is layout alone and holds no state.
 */
import type { ReactNode } from 'react'
import { Card } from '@/components/Card/Card'
import { IconHeadphones } from '@/components/icons/IconHeadphones'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './MumbleCard.module.css'

interface MumbleCardProps {
  title: string
  description: string
  /**
   * Sits after the title in the header; React renders nothing there when it is omitted.
   */
  status?: ReactNode
  /**
   * Joined with the card's own class, so it adds to that styling instead of replacing it.
   */
  className?: string
  children: ReactNode
}

export function MumbleCard({ title, description, status, className, children }: MumbleCardProps) {
  return (
    <Card elevated={false} padding="m" className={cx(styles.card, className)}>
      <div>
        <div className={styles.header}>
          <IconHeadphones size={20} className={styles.icon} aria-hidden />
          <Typography tag="h2" type="l-strong" className={styles.title}>
            {title}
          </Typography>
          {status}
        </div>
        <Typography tag="p" type="s-body" color="tertiary">
          {description}
        </Typography>
      </div>
      {children}
    </Card>
  )
}
