/*
 * Builds a mutation out of a request, the query keys it makes stale and two message keys. On
 * success it starts the reload, then hands over the answer, then shows the toast.
 */
import { useMutation, useQueryClient, type QueryKey } from '@tanstack/react-query'
import { invalidateKeys } from '@/api/invalidation'
import type { MessageKey } from '@/locales/i18n'
import { useKeyToast } from './useKeyToast'

interface Change<Input, Answer> {
  request: (input: Input) => Promise<Answer>
  staleKeys: (input: Input) => QueryKey[]
  onDone?: (answer: Answer) => void
  success: MessageKey
  failure: MessageKey
}

/** A write that reloads what it made stale and reports its outcome in a toast. */
export function useChange<Input, Answer>({ request, staleKeys, onDone, success, failure }: Change<Input, Answer>) {
  const client = useQueryClient()
  const toast = useKeyToast()
  return useMutation({
    mutationFn: (input: Input) => request(input),
    onSuccess: (answer, input) => {
      // Not awaited, so the mutation settles while the stale queries may still be loading.
      void invalidateKeys(client, staleKeys(input))
      onDone?.(answer)
      toast('success', success)
    },
    onError: () => toast('danger', failure),
  })
}
