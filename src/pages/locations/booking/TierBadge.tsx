/*
 * Shows a tier's name as a badge, coloured through a CSS variable that falls back to the secondary
 * text colour for a tier without one.
 */
import { useTranslation } from 'react-i18next'
import type { SpotTier } from '@/api/records/spot'
import type { StyleWithVariables } from '@/utils/cssLength'
import { cx } from '@/utils/cx'
import styles from './TierBadge.module.css'

export function TierBadge({ tier, className }: { tier: SpotTier; className?: string }) {
  const { t } = useTranslation()
  // The filter drops a missing description, so that no colon is left hanging.
  const title = [t('locations.tierTitle', { tier: tier.name }), tier.description].filter(Boolean).join(': ')
  const style: StyleWithVariables = { '--tier-color': tier.color ?? 'var(--gaming-text-secondary)' }
  return (
    <span className={cx(styles.badge, className)} style={style} title={title}>
      {tier.name}
    </span>
  )
}
