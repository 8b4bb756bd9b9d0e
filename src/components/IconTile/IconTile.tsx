import type { ReactNode } from 'react'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { cx } from '@/utils/cx'
import styles from './IconTile.module.css'

/** A decorative icon on a tinted square. It takes the tone of whatever holds it, or else the accent. */
export function IconTile({ icon, className }: { icon: ReactNode; className?: string }) {
  return (
    <span className={cx(styles.tile, className)} aria-hidden>
      <IconWrapper icon={icon} className={styles.icon} />
    </span>
  )
}
