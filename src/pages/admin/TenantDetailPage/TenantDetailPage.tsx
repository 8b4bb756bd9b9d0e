/*
 * Shows one clan to an administrator, with its members, sections, services and overlay devices on
 * separate tabs. The `slug` from the route selects the clan and its users, and is passed on to the
 * user actions, the create dialog and some of the tabs. The open tab is kept in the address, so a
 * reload or a shared address returns to it. The clan decides whether the page can be drawn at all,
 * while the users may arrive later.
 */
import { useQuery } from '@tanstack/react-query'
import { SERVICE_FEATURES, ServiceRequestStatus } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useParams, useSearchParams } from 'react-router'
import { Button } from '@/components/Button/Button'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconPlus } from '@/components/icons/IconPlus'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { Tabs } from '@/components/Tabs/Tabs'
import { ROUTES } from '@/utils/routes'
import { ClanLogo } from '../clan/ClanLogo'
import { OverlayDevices } from '../devices/OverlayDevices'
import { tenantQuery, tenantUsersQuery } from '../queries'
import { ClanStructure } from '../roster/ClanStructure'
import { ClanFeatures } from '../sections/ClanFeatures'
import { ClanServices } from '../services/ClanServices'
import { CreateUserModal } from '../user-actions/CreateUserModal'
import { useUserActions } from '../user-actions/useUserActions'
import styles from './TenantDetailPage.module.css'

/**
 * These values appear in the address as `tab`, so renaming one makes existing addresses fall back
 * to the members tab. The `TenantTab` type is derived from this list.
 */
const TABS = ['members', 'sections', 'services', 'overlay'] as const
/**
 * Shared by `Tabs` and the panel below, whose `aria-labelledby` is built from it, for example
 * `clan-tab-panel-tab-members`. The two must agree for a screen reader to name the panel after its
 * tab.
 */
const PANEL_ID = 'clan-tab-panel'

type TenantTab = (typeof TABS)[number]

export function TenantDetailPage() {
  const { t } = useTranslation()
  const { slug = '' } = useParams()
  const [params, setParams] = useSearchParams()
  const { data: tenant, isLoading } = useQuery(tenantQuery(slug))
  const { data: users } = useQuery(tenantUsersQuery(slug))
  // `users` is undefined until its query has data. The hooks all stand above the early returns
  // because React needs them called in the same order on every render.
  const { handlers, dialogs } = useUserActions(slug, users)
  const [isCreating, setCreating] = useState(false)
  // A missing or unknown `tab` gives the members tab.
  const tab = TABS.find((known) => known === params.get('tab')) ?? 'members'

  function changeTab(next: TenantTab) {
    // The default tab is written as no parameter, which keeps its address short. Replacing the
    // history entry means that Back leaves the page instead of stepping through the tabs visited.
    setParams(next === 'members' ? {} : { tab: next }, { replace: true })
  }

  // Loading is tested first, because `tenant` is undefined during that time too and the page would
  // otherwise claim that the clan was not found.
  if (isLoading) return <LoadingState page title={t('common.states.loading')} />
  if (!tenant) return <EmptyState title={t('admin.tenants.not_found')} />

  // Service features are left out of this count. With three features disabled and one of them a
  // service feature, the sections tab shows 2.
  const sectionsOff = tenant.disabledFeatures?.filter((feature) => !SERVICE_FEATURES.includes(feature)).length
  // Counts only the services whose status is requested. In the tabs, `|| undefined` turns a zero
  // into no number at all for sections and services.
  const requested = tenant.services?.filter(({ status }) => status === ServiceRequestStatus.REQUESTED).length

  // Only the open tab's content is mounted, so local state inside a tab is lost on switching. The
  // `key` on `ClanServices` does the same when the slug changes, so nothing held for one clan
  // carries over to the next. Members are drawn from an empty list until the users arrive.
  return (
    <Page>
      <PageHeader
        breadcrumbs={[{ label: t('admin.tenants.title'), href: ROUTES.ADMIN_TENANTS }, { label: tenant.name }]}
        startSlot={<ClanLogo src={tenant.logoUrl} name={tenant.name} size="m" />}
        title={tenant.name}
        actions={
          <Button size="s" startIcon={<IconPlus />} onClick={() => setCreating(true)}>
            {t('admin.users.create_button')}
          </Button>
        }
      />
      <Tabs<TenantTab>
        aria-label={tenant.name}
        panelId={PANEL_ID}
        value={tab}
        onChange={changeTab}
        items={[
          { value: 'members', label: t('admin.tenants.tabs.members'), count: users?.length },
          { value: 'sections', label: t('admin.tenants.tabs.sections'), count: sectionsOff || undefined },
          { value: 'services', label: t('admin.tenants.tabs.services'), count: requested || undefined },
          { value: 'overlay', label: t('tools.overlay.name') },
        ]}
      />
      <div id={PANEL_ID} role="tabpanel" aria-labelledby={`${PANEL_ID}-tab-${tab}`} className={styles.panel}>
        {tab === 'members' && <ClanStructure users={users ?? []} {...handlers} />}
        {tab === 'sections' && <ClanFeatures tenant={tenant} />}
        {tab === 'services' && <ClanServices key={slug} tenant={tenant} />}
        {tab === 'overlay' && <OverlayDevices slug={slug} />}
      </div>
      <CreateUserModal open={isCreating} onClose={() => setCreating(false)} tenantSlug={slug} />
      {dialogs}
    </Page>
  )
}
