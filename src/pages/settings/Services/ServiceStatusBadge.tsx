/*
 * Turns a service's status into a coloured badge: a warning while requested, success while active,
 * and a plain "off" for everything else.
 */
import { ServiceRequestStatus } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { ClanService } from '@/api/clanServices'
import { Status } from '@/components/Status/Status'
import { formatDate } from '@/utils/dates'

export function ServiceStatusBadge({ service: { status, activeUntil } }: { service: ClanService }) {
  const { t } = useTranslation()
  if (status === ServiceRequestStatus.REQUESTED)
    return (
      <Status dot color="warning">
        {t('services.status.requested')}
      </Status>
    )
  // From here on the service is active. The end date is optional: with one the badge says until
  // when, without one it just says active.
  if (status !== ServiceRequestStatus.ACTIVE) return <Status dot>{t('services.status.off')}</Status>
  return (
    <Status dot color="success">
      {activeUntil ? t('services.status.active_until', { date: formatDate(activeUntil) }) : t('services.status.active')}
    </Status>
  )
}
