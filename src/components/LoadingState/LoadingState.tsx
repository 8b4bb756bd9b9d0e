/*
 * Shows a spinning ring's place with an optional title, inside a polite status region that screen
 * readers announce without interrupting.
 */
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './LoadingState.module.css'

interface LoadingStateProps {
  /**
   * The only text for screen readers, as the ring is hidden from them.
   */
  title?: string
  /** Tall enough to stand in for a whole page. */
  page?: boolean
  className?: string
}

export function LoadingState({ title, page = false, className }: LoadingStateProps) {
  return (
    <div role="status" aria-live="polite" className={cx(styles.state, page && styles.page, className)}>
      <span className={styles.ring} aria-hidden />
      {title && (
        <Typography type="s-midi" color="tertiary">
          {title}
        </Typography>
      )}
    </div>
  )
}
