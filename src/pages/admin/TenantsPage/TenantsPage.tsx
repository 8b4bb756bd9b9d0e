/*
 * Lists the tenants with a running total of online users, and hosts the dialogs that create and
 * delete one. The page owns the state of both dialogs: a flag for creation, and the deletion hook,
 * whose request function goes to the table and whose result goes to the dialog. The list is
 * polled, so rows and total follow the server while the page is open.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { IconPlus } from '@/components/icons/IconPlus'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { Typography } from '@/components/Typography/Typography'
import { ONLINE_USERS_POLL_MS } from '@/hooks/useOnlineUsers'
import { OnlineDot } from '../presence/OnlineDot'
import { tenantsQuery } from '../queries'
import { CreateTenantModal } from './CreateTenantModal'
import { DeleteTenantModal, useTenantDeletion } from './DeleteTenantModal'
import styles from './TenantsPage.module.css'
import { TenantsTable } from './TenantsTable'

export function TenantsPage() {
  const { t } = useTranslation()
  // The interval is added here and not in the shared query, so other users of that query don't
  // poll because of it.
  const { data: tenants = [], isLoading } = useQuery({ ...tenantsQuery, refetchInterval: ONLINE_USERS_POLL_MS })
  const [isCreating, setCreating] = useState(false)
  const deletion = useTenantDeletion()
  // A tenant without a count adds nothing: 3, null and 2 give 5.
  const online = tenants.reduce((sum, { onlineCount }) => sum + (onlineCount ?? 0), 0)

  return (
    <Page>
      <PageHeader
        title={t('admin.tenants.title')}
        titleAddon={
          <Typography type="s-body" color="secondary" className={styles.online}>
            <OnlineDot />
            {t('online.total_now', { count: online })}
          </Typography>
        }
        actions={
          <Button size="s" startIcon={<IconPlus />} onClick={() => setCreating(true)}>
            {t('admin.tenants.create_button')}
          </Button>
        }
      />
      <TenantsTable tenants={tenants} isLoading={isLoading} onDelete={deletion.request} />
      <CreateTenantModal open={isCreating} onClose={() => setCreating(false)} />
      <DeleteTenantModal {...deletion} />
    </Page>
  )
}
