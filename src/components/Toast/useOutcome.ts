import { type QueryKey, useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { invalidateKeys } from '@/api/invalidation'
import { useToast } from './useToast'
import type { MessageKey } from '@/locales/i18n'

interface Outcome {
  invalidates?: readonly QueryKey[]
  onDone?: () => void
  /** Left out where the result shows by itself. */
  success?: MessageKey
  failure: MessageKey
}

/** Gives a mutation its two endings: refresh, tidy up and say so; or one fixed text for every failure. */
export function useOutcome() {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()

  return ({ invalidates = [], onDone, success, failure }: Outcome) => ({
    onSuccess: () => {
      invalidateKeys(client, invalidates)
      onDone?.()
      if (success) showToast('success', t(success))
    },
    onError: () => showToast('danger', t(failure)),
  })
}
