/*
 * Lets callers name a toast by its message key, which is translated when the toast is shown.
 */
import { useTranslation } from 'react-i18next'
import { useToast } from '@/components/Toast/useToast'
import type { MessageKey } from '@/locales/i18n'

export function useKeyToast() {
  const { t } = useTranslation()
  const { showToast } = useToast()
  return (type: 'success' | 'danger', key: MessageKey) => showToast(type, t(key))
}
