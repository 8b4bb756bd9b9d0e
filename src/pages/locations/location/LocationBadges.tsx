/*
 * Sums up a location as small badges for its level range, its free spots and its hidden state,
 * each shown only when it applies.
 */
import { useTranslation } from 'react-i18next'
import type { MapLocation } from '@/api/records/location'
import { cx } from '@/utils/cx'
import { SPOT_STATUS_COLORS } from '../booking/claims'
import styles from './LocationBadges.module.css'

export function LocationBadges({ location, className }: { location: MapLocation; className?: string }) {
  const { t } = useTranslation()
  const { levelMin: min, levelMax: max, spotsTotal: total, spotsTaken, isHidden } = location
  // Without a minimum level, spots or the hidden flag, no badge below would show, so no empty
  // wrapper is rendered either.
  if (min == null && total === 0 && !isHidden) return null
  // With 5 spots and 4 taken, 1 is free and the dot takes the free colour.
  const free = total - spotsTaken

  return (
    <span className={cx(styles.badges, className)}>
      {min != null && (
        <span className={styles.badge}>
          {max == null ? t('locations.levelFrom', { min }) : t('locations.levels', { min, max })}
        </span>
      )}
      {total > 0 && (
        <span className={styles.badge}>
          <span className={styles.dot} style={{ background: SPOT_STATUS_COLORS[free > 0 ? 'free' : 'busy'] }} />
          <span>{t('locations.spotsFree', { free, total })}</span>
        </span>
      )}
      {isHidden && <span className={cx(styles.badge, styles.hidden)}>{t('locations.hiddenBadge')}</span>}
    </span>
  )
}
