import { useTranslation } from 'react-i18next'
import { useToast } from './useToast'
import { copyToClipboard } from '@/utils/copyToClipboard'

/** Copies a text and says how it went. Success is reported only once the clipboard has taken it. */
export function useCopyText() {
  const { t } = useTranslation()
  const { showToast } = useToast()

  return (text: string, { success = t('common.copied'), failure = t('common.copy_failed') } = {}) =>
    void copyToClipboard(text).then(
      () => showToast('success', success),
      () => showToast('danger', failure),
    )
}
