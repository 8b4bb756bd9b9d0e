import { useTranslation } from 'react-i18next'
import { type ErrorKeyTable, errorToToast } from '@/api/errors'
import { useToast } from '@/components/Toast/useToast'
import type { MessageKey } from '@/locales/i18n'

/** An `onError` that words the refusals it knows, and a busy server, and gives `fallback` for the rest. */
export function useRefusalToast(fallback: MessageKey, keysByCode?: ErrorKeyTable) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  return (error: unknown) => {
    const { type, key } = errorToToast(error, keysByCode, fallback)
    showToast(type, t(key))
  }
}
