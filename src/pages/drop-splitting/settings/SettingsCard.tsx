import type { ReactNode } from 'react'
import type { DropSplitSettings } from '@/api/records/dropSplit'
import { Card } from '@/components/Card/Card'
import { Typography } from '@/components/Typography/Typography'
import styles from './settings.module.css'

export interface SettingsCardProps {
  settings: DropSplitSettings
  /** The patch holds the changed top-level fields, each whole. */
  onChange: (patch: Partial<DropSplitSettings>) => void
}

/** An emptied number field reports no value; the setting then keeps the one it has. */
export const unlessEmptied = (change: (value: number) => void) => (value: number | undefined) => {
  if (value !== undefined) change(value)
}

export function SettingsCard({
  title,
  hint,
  actions,
  children,
}: {
  title: string
  hint?: ReactNode
  actions?: ReactNode
  children: ReactNode
}) {
  const heading = (
    <div className={styles.line}>
      <Typography type="m-strong" tag="h2">
        {title}
      </Typography>
      {hint}
    </div>
  )
  return (
    <Card elevated={false} padding="m" title={heading} actions={actions}>
      <div className={styles.column}>{children}</div>
    </Card>
  )
}
