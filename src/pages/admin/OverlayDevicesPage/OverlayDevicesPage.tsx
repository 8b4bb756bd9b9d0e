/*
 * Shows the overlay devices under a page header and passes no `slug`, whereas the overlay tab of
 * `TenantDetailPage` passes one.
 */
import { useTranslation } from 'react-i18next'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { OverlayDevices } from '../devices/OverlayDevices'

export function OverlayDevicesPage() {
  const { t } = useTranslation()
  return (
    <Page>
      <PageHeader title={t('tools.overlay.name')} subtitle={t('admin.overlay.subtitle')} />
      <OverlayDevices />
    </Page>
  )
}
