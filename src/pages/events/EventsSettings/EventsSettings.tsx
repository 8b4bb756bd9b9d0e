/*
 * Shows the settings page for event types, built on the one setting that holds the event creation
 * schedule. The header has a button, for clan leadership roles only, that starts a new type, and
 * the section below does the editing.
 */
import { useQuery } from '@tanstack/react-query'
import { CLAN_LEADERSHIP_ROLES, SettingType } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { settingsQuery } from '@/api/queries/settings'
import { findSetting } from '@/api/records/setting'
import { Button } from '@/components/Button/Button'
import { IconPlus } from '@/components/icons/IconPlus'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { Permissions } from '@/components/Permissions/Permissions'
import { ROUTES } from '@/utils/routes'
import { EventTypesSettings } from '../event-types/EventTypesSettings'

export function EventsSettings() {
  const { t } = useTranslation()
  // dataUpdatedAt is the time of the last successful read. It goes down as readAt, so the section
  // can tell how old its setting is.
  const { data, dataUpdatedAt, isLoading } = useQuery(settingsQuery)
  // Kept here because the button in the header sets it while EventTypesSettings below reads it and
  // resets it.
  const [isCreating, setCreating] = useState(false)
  if (isLoading) return <LoadingState page title={t('common.states.loading')} />

  // If no such setting is found, the page shows its header alone.
  const setting = findSetting(data?.data, SettingType.EVENTS_CREATE_SCHEDULE)
  return (
    <Page narrow>
      <PageHeader
        breadcrumbs={[{ label: t('settings.title'), href: ROUTES.SETTINGS }, { label: t('settings.schedule.title') }]}
        title={t('settings.schedule.title')}
        subtitle={t('settings.schedule.description')}
        actions={
          <Permissions allowedRoles={CLAN_LEADERSHIP_ROLES}>
            <Button size="s" startIcon={<IconPlus />} onClick={() => setCreating(true)}>
              {t('party_events.add_new_type')}
            </Button>
          </Permissions>
        }
      />
      {setting && (
        <EventTypesSettings
          setting={setting}
          readAt={dataUpdatedAt}
          isCreating={isCreating}
          onCreatingChange={setCreating}
        />
      )}
    </Page>
  )
}
