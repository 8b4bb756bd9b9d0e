/*
 * Puts the header and the breadcrumbs around `TelegramBotPage`, which handles loading and errors
 * itself, so the header stays in place while the chats load.
 */
import { useTranslation } from 'react-i18next'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { ROUTES } from '@/utils/routes'
import { TelegramBotPage } from './TelegramBotPage'

export function TelegramBotSettings() {
  const { t } = useTranslation()
  return (
    <Page>
      <PageHeader
        breadcrumbs={[
          { label: t('settings.title'), href: ROUTES.SETTINGS },
          { label: t('settings.telegram_bot_unified.title') },
        ]}
      />
      <TelegramBotPage />
    </Page>
  )
}
