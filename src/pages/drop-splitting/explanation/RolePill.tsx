/*
 * Shows a role metric as a coloured pill with its icon and translated name.
 */
import type { PartyRoleMetric } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { Status } from '@/components/Status/Status'
import { PARTY_ROLE_COLORS, PARTY_ROLE_ICONS } from '@/pages/parties/partyRoleIcon'

export function RolePill({ metric }: { metric: PartyRoleMetric | null }) {
  const { t } = useTranslation()
  // null becomes the key NONE, so one lookup serves colour, icon and translation, and each of them
  // needs an entry under that key.
  const role = metric ?? 'NONE'
  return (
    <Status pill live={false} color={PARTY_ROLE_COLORS[role]} startIcon={PARTY_ROLE_ICONS[role]}>
      {t(`party_roles.metrics.${role}`)}
    </Status>
  )
}
