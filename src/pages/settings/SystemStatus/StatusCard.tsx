/*
 * Provides the row used for one monitored item, the placeholder shown while items load, and a
 * refresh button that also works on its own. A row shows a status badge and, when an action is
 * passed, hands that action's props straight to the button. The rows carry the listitem role, so
 * the parent has to supply the element with the list role.
 */
import { Card } from '@/components/Card/Card'
import { IconRefresh } from '@/components/icons/IconRefresh'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { Status } from '@/components/Status/Status'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { singleClick } from '@/utils/singleClick'
import styles from './SystemStatus.module.css'

interface RefreshAction {
  label: string
  onClick: () => void
  disabled?: boolean
  isLoading?: boolean
}

export interface StatusCardProps {
  name: string
  /**
   * Left out of the card when undefined or empty.
   */
  meta?: string
  status: 'success' | 'danger' | 'default'
  statusLabel: string
  action?: RefreshAction
}

/**
 * Loading both spins the icon and disables the button, so a caller needs to pass only isLoading to
 * block further presses while its request runs.
 */
export function RefreshButton({ label, onClick, disabled, isLoading }: RefreshAction) {
  const icon = <IconRefresh className={cx(isLoading && styles.spinning)} />
  return (
    <TextButton size="s" startIcon={icon} disabled={disabled || isLoading} onClick={singleClick(onClick)}>
      {label}
    </TextButton>
  )
}

export function StatusCard({ name, meta, status, statusLabel, action }: StatusCardProps) {
  return (
    <Card role="listitem" size="s" elevated={false} className={styles.card}>
      <div className={styles.text}>
        <Typography type="m-midi">{name}</Typography>
        {meta && (
          <Typography type="s-body" color="tertiary">
            {meta}
          </Typography>
        )}
      </div>
      {action && <RefreshButton {...action} />}
      <Status dot color={status}>
        {statusLabel}
      </Status>
    </Card>
  )
}

/**
 * Repeats the card's role, size and class so that the list keeps its structure and the rows keep a
 * similar shape when real data replaces them. The third block stands in for the status badge.
 */
export function StatusCardSkeleton() {
  return (
    <Card role="listitem" size="s" elevated={false} className={styles.card}>
      <div className={styles.text}>
        <Skeleton variant="text" width={120} height={14} />
        <Skeleton variant="text" width={80} height={11} />
      </div>
      <Skeleton width={70} height={22} className={styles.pill} />
    </Card>
  )
}
