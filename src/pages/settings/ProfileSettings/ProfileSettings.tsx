/*
 * Lays out the profile page: a summary panel at the side and a card with three tabs for the
 * profile, security and connections. The URL holds the chosen tab, so a reload or a link opens the
 * same one, and choosing a tab is a navigation. One read of the user supplies the panel, the
 * profile form and the connections tab.
 */
import { Feature } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { Card } from '@/components/Card/Card'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { Tabs } from '@/components/Tabs/Tabs'
import { useFeatureEnabled } from '@/hooks/useFeatureEnabled'
import { useHashScroll } from '@/hooks/useHashScroll'
import { useMe } from '@/hooks/useMe'
import { ConnectionsTab } from '../connections/ConnectionsTab'
import { CharacterPanel } from './CharacterPanel'
import { InterfaceRow } from './InterfaceRow'
import { ProfileForm } from './ProfileForm'
import styles from './ProfileSettings.module.css'
import { activeTab, PROFILE_TABS, tabRoute } from './profileTabs'
import { SecurityTab } from './SecurityTab'

/**
 * Ties the tab buttons to the panel. The panel's label refers to ids such as
 * `profile-tabpanel-tab-security`, so `Tabs` has to give its buttons ids of that form.
 */
const PANEL_ID = 'profile-tabpanel'

export function ProfileSettings() {
  const { t } = useTranslation()
  const navigate = useNavigate()
  // There is no tab state beside the URL. `onChange` replaces the history entry, so Back leaves
  // the page instead of stepping through tabs.
  const tab = activeTab(useLocation())
  const { data: user, dataUpdatedAt } = useMe()
  const hasOverlay = useFeatureEnabled(Feature.MUMBLE)

  // Each section's scroll is enabled only while its tab is shown, since a hidden section has no
  // position to scroll to. The pairs must agree with `ANCHOR_TABS`, and a new anchor needs a call
  // here. The overlay also depends on its feature being enabled.
  useHashScroll('password', tab === 'security')
  useHashScroll('two-factor', tab === 'security')
  useHashScroll('telegram', tab === 'connections')
  useHashScroll('overlay', tab === 'connections' && hasOverlay)

  return (
    <Page className={styles.page}>
      <PageHeader title={t('profile_settings.title')} />
      <div className={styles.columns}>
        <CharacterPanel user={user} />
        <Card className={styles.sheet}>
          <Tabs
            size="m"
            panelId={PANEL_ID}
            aria-label={t('profile_settings.title')}
            items={PROFILE_TABS.map((value) => ({ value, label: t(`profile_settings.tabs.${value}`) }))}
            value={tab}
            onChange={(chosen) => void navigate(tabRoute(chosen), { replace: true })}
          />
          {/* Hidden tabs stay mounted: typed values and a running link code must outlive a switch. */}
          <div id={PANEL_ID} role="tabpanel" aria-labelledby={`${PANEL_ID}-tab-${tab}`}>
            <div hidden={tab !== 'profile'}>
              <ProfileForm user={user} readAt={dataUpdatedAt} />
              <InterfaceRow />
            </div>
            <div hidden={tab !== 'security'}>
              <SecurityTab />
            </div>
            <div hidden={tab !== 'connections'} className={styles.connections}>
              <ConnectionsTab user={user} />
            </div>
          </div>
        </Card>
      </div>
    </Page>
  )
}
