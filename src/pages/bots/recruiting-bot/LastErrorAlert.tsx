/*
 * Shows a bot's last error under a translated title, and nothing when the error is null, undefined
 * or empty.
 */
import { useTranslation } from 'react-i18next'
import { Alert } from '@/components/Alert/Alert'

export function LastErrorAlert({ error }: { error: string | null | undefined }) {
  const { t } = useTranslation()
  if (!error) return null
  return (
    <Alert color="danger" title={t('settings.telegram_bot.last_error')}>
      {error}
    </Alert>
  )
}
