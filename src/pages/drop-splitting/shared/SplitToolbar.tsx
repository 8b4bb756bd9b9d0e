import type { ReactNode } from 'react'
import { Card } from '@/components/Card/Card'
import { ActionButton, type ActionButtonProps } from '@/components/IconButton/ActionButton'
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

export function ToolbarButton(props: ActionButtonProps) {
  return <ActionButton variant="outline" size="m" {...props} />
}
