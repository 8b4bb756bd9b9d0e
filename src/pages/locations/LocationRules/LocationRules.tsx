/*
 * Lays out the rules page, which clan leadership can edit and other members can only read. Leaders
 * start in the editor and switch with tabs to the view members get; everyone else starts in that
 * view and has no tabs to leave it. The sections fetch their own data, and the map room
 * subscription refreshes the spot queries they share.
 */
import { useQueryClient } from '@tanstack/react-query'
import { Activity, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { IconEye } from '@/components/icons/IconEye'
import { IconMap } from '@/components/icons/IconMap'
import { IconSettings } from '@/components/icons/IconSettings'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { type TabItem, Tabs } from '@/components/Tabs/Tabs'
import { isClanLeadership } from '@/store/roles'
import { ROUTES } from '@/utils/routes'
import { refreshSpotViews } from '../queries'
import { useMapRoom } from '../useMapRoom'
import { RulesSection } from './RulesSection'
import { SpotRulesTable } from './SpotRulesTable'
import { SpotRulesView } from './SpotRulesView'
import { SpotSettingsForm } from './SpotSettingsForm'
import { TierEditor } from './TierEditor'

type Mode = 'edit' | 'preview'

export function LocationRules() {
  const { t } = useTranslation()
  // The function itself is passed, so React calls it once on mount. A role that changes while the
  // page is open has no effect until the page is mounted again.
  const [isLeader] = useState(isClanLeadership)
  const [mode, setMode] = useState<Mode>(isLeader ? 'edit' : 'preview')
  const client = useQueryClient()
  // What other leaders change shows in both views. The editor also saves a spot's party types as a whole.
  useMapRoom(() => refreshSpotViews(client))

  const title = t('locations.rulesPage')
  const modes: TabItem<Mode>[] = [
    { value: 'edit', label: t('locations.rulesModeEdit'), icon: <IconSettings /> },
    { value: 'preview', label: t('locations.rulesModePreview'), icon: <IconEye /> },
  ]

  // The settings form and the class editor sit inside Activity because they hold unsaved input,
  // and hiding keeps their state. The spots table is simply unmounted, as it has no draft to lose.
  return (
    <Page>
      <PageHeader
        title={title}
        breadcrumbs={[{ label: t('sidebar.locations'), icon: <IconMap />, href: ROUTES.LOCATIONS }, { label: title }]}
        actions={
          isLeader && <Tabs variant="segmented" aria-label={title} items={modes} value={mode} onChange={setMode} />
        }
      />
      {isLeader && (
        // Keeps what was typed through a look at the members' view. The spots' rules save at once.
        <Activity mode={mode === 'edit' ? 'visible' : 'hidden'}>
          <RulesSection title={t('locations.rulesBookingTitle')} hint={t('locations.rulesBookingHint')}>
            <SpotSettingsForm />
          </RulesSection>
          <RulesSection title={t('locations.rulesClassesTitle')} hint={t('locations.tierRulesHint')}>
            <TierEditor />
          </RulesSection>
        </Activity>
      )}
      {mode === 'edit' ? (
        <RulesSection title={t('locations.rulesSpotsTitle')} hint={t('locations.rulesSpotsHint')}>
          <SpotRulesTable />
        </RulesSection>
      ) : (
        <SpotRulesView />
      )}
    </Page>
  )
}
