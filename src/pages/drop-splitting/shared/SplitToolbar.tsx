import type { ReactNode } from 'react'
import { Card } from '@/components/Card/Card'
import { IconButton, type IconButtonProps } from '@/components/IconButton/IconButton'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import styles from './SplitToolbar.module.css'

/** The card above a split's table: the filters on the left, `actions` on the right. */
export function SplitToolbar({ children, actions }: { children: ReactNode; actions?: ReactNode }) {
  return (
    <Card padding="m" className={styles.toolbar}>
      <div className={styles.filters}>{children}</div>
      <div className={styles.actions}>{actions}</div>
    </Card>
  )
}

export function ToolbarButton({ label, ...props }: Omit<IconButtonProps, 'aria-label'> & { label: string }) {
  return (
    <Tooltip content={label}>
      <IconButton variant="outline" size="m" aria-label={label} {...props} />
    </Tooltip>
  )
}
