import { useTranslation } from 'react-i18next'
import { type ErrorKeyTable, errorToToast, serverErrorCode } from '@/api/errors'
import { useToast } from '@/components/Toast/useToast'

/** Reports a failed request. `filledTexts` are, by error code, the texts that needed values filled in. */
export function useFailureToast(errorKeys?: ErrorKeyTable, filledTexts: Record<string, string> = {}) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  return (error: unknown) => {
    const { type, key } = errorToToast(error, errorKeys, 'locations.errors.default')
    const filled = Object.entries(filledTexts).find(([code]) => code === serverErrorCode(error))?.[1]
    if (filled) showToast(type, filled)
    else showToast(type, t(key))
  }
}
