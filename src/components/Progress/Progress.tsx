/*
 * Draws a progress bar with an optional header for the label and the percentage. One share, worked
 * out from `value` and `max`, sets both the bar's width and the printed number, while screen
 * readers get the raw `value` and `max`.
 */
import { useTranslation } from 'react-i18next'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { shareOfRange } from '@/utils/share'
import styles from './Progress.module.css'

interface ProgressProps {
  value: number
  /**
   * In the same unit as `value`. The default of 100 lets a caller pass a percentage directly.
   */
  max?: number
  variant?: 'default' | 'striped' | 'animated'
  label?: string
  showValue?: boolean
  'aria-label'?: string
  /** May set `--progress-color`. */
  className?: string
}

export function Progress({
  value,
  max = 100,
  variant = 'default',
  label,
  showValue = false,
  'aria-label': name,
  className,
}: ProgressProps) {
  const { t } = useTranslation()
  // The width uses the share unrounded and the header rounds it: a share of 66.6 draws 66.6% of
  // the track and prints 67%.
  const share = shareOfRange(value, 0, max)

  return (
    <div className={cx(styles.progress, className)}>
      {(label || showValue) && (
        <div className={styles.header}>
          {label && (
            <Typography type="s-midi" color="secondary" truncate>
              {label}
            </Typography>
          )}
          {showValue && (
            <Typography type="s-midi" className={styles.value}>
              {Math.round(share)}%
            </Typography>
          )}
        </div>
      )}
      <div
        role="progressbar"
        aria-label={name || label || t('common.a11y.progress')}
        aria-valuenow={value}
        aria-valuemin={0}
        aria-valuemax={max}
        className={styles.track}
      >
        <div className={cx(styles.bar, variant !== 'default' && styles[variant])} style={{ width: `${share}%` }} />
      </div>
    </div>
  )
}
