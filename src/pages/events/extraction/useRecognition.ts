/*
 * Sends the screenshots of an event to be read and, when the answer carries a quota, updates the
 * cached allowance from it. Refusals for a missing grant or a used-up quota have their own
 * messages; other failures share a general one.
 */
import { useQueryClient } from '@tanstack/react-query'
import { ErrorCode } from '@tarnwick/common'
import { clanEventsApi } from '@/api/clanEvents'
import type { ErrorKeyTable } from '@/api/errors'
import { applyAnswer } from '@/api/invalidation'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { allowanceQuery } from './queries'

const EXTRACT_ERROR_KEYS = {
  [ErrorCode.AI_EXTRACT_NOT_GRANTED]: 'event_detail.extract_activity.not_granted_error',
  [ErrorCode.AI_EXTRACT_QUOTA_EXCEEDED]: 'event_detail.extract_activity.quota_exceeded_error',
} satisfies ErrorKeyTable

export function useRecognition() {
  const client = useQueryClient()

  return useMutationWithToast({
    mutationFn: ({ eventId, files }: { eventId: number; files: File[] }) =>
      clanEventsApi.extractMembers({ params: { id: eventId }, body: {}, files: { key: 'screenshots', files } }),
    onDone: ({ quota }) => {
      // An answer without a quota says nothing about usage, so the cached allowance is left as it
      // is.
      if (!quota) return
      // The quota names its limit differently from the allowance, so it is reshaped before it goes
      // under the allowance query's key.
      const allowance = { weeklyLimit: quota.limit, usedThisWeek: quota.usedThisWeek }
      void applyAnswer(client, allowanceQuery.queryKey, () => allowance)
    },
    failure: 'event_detail.extract_activity.extract_error',
    refusals: EXTRACT_ERROR_KEYS,
  })
}
