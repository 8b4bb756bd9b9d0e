/*
 * Lists a card for each of the clan's services, or just the description when there are none; the
 * feature as key keeps each card's unsaved draft with its service.
 */
import { useTranslation } from 'react-i18next'
import type { Tenant } from '@/api/records/tenant'
import { Typography } from '@/components/Typography/Typography'
import { ServiceAdminCard } from './ServiceAdminCard'

export function ClanServices({ tenant }: { tenant: Tenant }) {
  const { t } = useTranslation()
  return (
    <>
      <Typography tag="p" type="s-body" color="secondary">
        {t('services.admin.description')}
      </Typography>
      {tenant.services?.map((service) => (
        <ServiceAdminCard key={service.feature} tenant={tenant} service={service} />
      ))}
    </>
  )
}
