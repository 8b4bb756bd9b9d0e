/*
 * Draws a settings page with a segmented tab bar in its header and one panel below it. The page
 * owns the chosen tab and the text of the grant search, while the panels load their own data. Just
 * the panel of the chosen tab is mounted, so whatever a panel keeps in its own state is gone once
 * the user switches away.
 */
import { isClanLeadershipRole } from '@tarnwick/common'
import { useId, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { IconImage } from '@/components/icons/IconImage'
import { IconInbox } from '@/components/icons/IconInbox'
import { IconPeopleTeam } from '@/components/icons/IconPeopleTeam'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { Tabs, type TabItem } from '@/components/Tabs/Tabs'
import { useMe } from '@/hooks/useMe'
import { ROUTES } from '@/utils/routes'
import styles from './MediaLibraryAccess.module.css'
import { MediaLibraryGrants } from './MediaLibraryGrants'
import { MediaLibraryManager } from './MediaLibraryManager'
import { MediaLibraryUnsortedManager } from './MediaLibraryUnsortedManager'

type Tab = 'library' | 'access' | 'unsorted'

export function MediaLibraryAccess() {
  const { t } = useTranslation()
  const panelId = useId()
  // The role is read on each render, so the extra tab follows the user's record when that loads or
  // changes.
  const seesUnsorted = isClanLeadershipRole(useMe().data?.role)
  const [tab, setTab] = useState<Tab>('library')
  // Kept here, so that it survives a visit to another tab.
  const [grantSearch, setGrantSearch] = useState('')

  // A new array is built on each render, which is why the push below can't add the third tab
  // twice.
  const tabs: TabItem<Tab>[] = [
    { value: 'library', label: t('media_library_access.tabs.library'), icon: <IconImage /> },
    { value: 'access', label: t('media_library_access.tabs.access'), icon: <IconPeopleTeam /> },
  ]
  if (seesUnsorted)
    tabs.push({ value: 'unsorted', label: t('media_library_access.tabs.unsorted'), icon: <IconInbox /> })

  return (
    <Page>
      <PageHeader
        breadcrumbs={[
          { label: t('settings.title'), href: ROUTES.SETTINGS },
          { label: t('settings.media_library_access.title') },
        ]}
        actions={<Tabs items={tabs} value={tab} onChange={setTab} variant="segmented" panelId={panelId} />}
      />
      <div id={panelId} role="tabpanel" aria-label={t(`media_library_access.tabs.${tab}`)} className={styles.tabPanel}>
        {tab === 'library' && <MediaLibraryManager />}
        {tab === 'access' && <MediaLibraryGrants search={grantSearch} onSearchChange={setGrantSearch} />}
        {tab === 'unsorted' && <MediaLibraryUnsortedManager />}
      </div>
    </Page>
  )
}
