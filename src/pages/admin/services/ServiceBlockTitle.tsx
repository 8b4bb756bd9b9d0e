/*
 * Draws the heading of a block on a service card, hiding the icon from screen readers because the
 * text beside it carries the meaning.
 */
import type { ReactNode } from 'react'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Typography } from '@/components/Typography/Typography'
import styles from './services.module.css'

export function ServiceBlockTitle({ icon, children }: { icon: ReactNode; children: ReactNode }) {
  return (
    <div className={styles.blockTitle}>
      <IconWrapper icon={icon} aria-hidden />
      <Typography tag="h3" type="s-strong">
        {children}
      </Typography>
    </div>
  )
}
