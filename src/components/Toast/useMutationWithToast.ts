import { type QueryKey, useMutation, type UseMutationOptions, useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { type ErrorKeyTable, errorToToast, isOutage } from '@/api/errors'
import { invalidateKeys } from '@/api/invalidation'
import type { MessageKey } from '@/locales/i18n'
import { useToast } from './useToast'

interface Settings<Answer, Input> extends Pick<UseMutationOptions, 'mutationKey' | 'scope' | 'gcTime'> {
  mutationFn: (input: Input) => Promise<Answer>
  /** Marked stale without waiting for the fetches that follow; after a refusal too, which may come from their age. */
  invalidates?: readonly QueryKey[] | ((input: NoInfer<Input>) => readonly QueryKey[])
  /** A promise that it returns keeps the mutation pending. */
  onDone?: (answer: NoInfer<Answer>, input: NoInfer<Input>) => unknown
  /** Left out where the result shows by itself. */
  success?: MessageKey | ((input: NoInfer<Input>) => MessageKey)
  failure: MessageKey | ((input: NoInfer<Input>, error: unknown) => MessageKey)
  /** Error codes with a text of their own. With this table, even an empty one, a busy server is named too. */
  refusals?: ErrorKeyTable
}

/** A write with the two usual endings: refresh, tidy up and say so; or say that it failed. */
export function useMutationWithToast<Answer, Input = void>({
  mutationFn,
  invalidates = [],
  onDone,
  success,
  failure,
  refusals,
  ...options
}: Settings<Answer, Input>) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()
  const refresh = (input: Input) =>
    invalidateKeys(client, typeof invalidates === 'function' ? invalidates(input) : invalidates)

  return useMutation({
    ...options,
    mutationFn: (input: Input) => mutationFn(input),
    onSuccess(answer, input) {
      refresh(input)
      const done = onDone?.(answer, input)
      if (success) showToast('success', t(typeof success === 'function' ? success(input) : success))
      return done
    },
    onError(error, input) {
      if (!isOutage(error)) refresh(input)
      const fallback = typeof failure === 'function' ? failure(input, error) : failure
      if (!refusals) return showToast('danger', t(fallback))
      const { type, key } = errorToToast(error, refusals, fallback)
      showToast(type, t(key))
    },
  })
}
