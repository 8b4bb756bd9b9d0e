/*
 * Shows the Mumble bot settings under a header with breadcrumbs, but only to clan leadership and
 * only while the Mumble feature is enabled.
 */
import { Feature } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { Navigate } from 'react-router'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { useFeatureEnabled } from '@/hooks/useFeatureEnabled'
import { isClanLeadership } from '@/store/roles'
import { ROUTES } from '@/utils/routes'
import { MumbleBotSection } from '../mumble/MumbleBotSection'

export function MumbleSettings() {
  const { t } = useTranslation()
  const hasMumble = useFeatureEnabled(Feature.MUMBLE)
  // `replace` keeps the refused address out of the history, so going back doesn't lead into the
  // same redirect again.
  if (!hasMumble || !isClanLeadership()) return <Navigate to={ROUTES.SETTINGS} replace />

  return (
    <Page>
      <PageHeader
        breadcrumbs={[{ label: t('settings.title'), href: ROUTES.SETTINGS }, { label: t('settings.mumble.title') }]}
        subtitle={t('settings.mumble.description')}
      />
      <MumbleBotSection />
    </Page>
  )
}
