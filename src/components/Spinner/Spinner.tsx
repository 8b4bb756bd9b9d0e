/*
 * Draws a loading indicator that screen readers know by its status role and translated label,
 * since the span itself holds no text.
 */
import { useTranslation } from 'react-i18next'
import { cx } from '@/utils/cx'
import styles from './Spinner.module.css'

interface SpinnerProps {
  size?: 's' | 'm' | 'l'
  color?: 'primary' | 'secondary' | 'white' | 'inherit'
  className?: string
}

export function Spinner({ size = 'm', color = 'primary', className }: SpinnerProps) {
  const { t } = useTranslation()
  return (
    <span
      role="status"
      aria-label={t('common.states.loading')}
      className={cx(styles.spinner, styles[size], styles[color], className)}
    />
  )
}
