/*
 * Draws a discharge group's number on the background found for it. The text colour is derived from
 * that same background, so the two change together when the colours arrive or are edited.
 */
import { memo } from 'react'
import { useTranslation } from 'react-i18next'
import { useDischargeGroupColors } from '@/hooks/useDischargeGroupColors'
import { contrastTextColor, dischargeGroupColor } from '@/utils/dischargeGroupColor'
import styles from './DischargeGroupBadge.module.css'

export const DischargeGroupBadge = memo(function DischargeGroupBadge({ group }: { group?: number | null }) {
  const { t } = useTranslation()
  const { data: colors } = useDischargeGroupColors()
  // Zero counts as no group, like null and undefined. The check follows the hooks because they
  // must run on every render.
  if (!group) return null

  const backgroundColor = dischargeGroupColor(colors, group)
  return (
    <span
      className={styles.badge}
      style={{ backgroundColor, color: contrastTextColor(backgroundColor) }}
      title={t('parties.discharge_group.option', { number: group })}
    >
      {group}
    </span>
  )
})
