import { useMutation, useQueryClient } from '@tanstack/react-query'
import { ErrorCode } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { clanEventsApi } from '@/api/clanEvents'
import { type ErrorKeyTable, errorToToast } from '@/api/errors'
import { useToast } from '@/components/Toast/useToast'
import { allowanceQuery } from './queries'
import { type ExtractReviewItem, normalizeExtractResults } from './reviewItems'

const EXTRACT_ERROR_KEYS = {
  [ErrorCode.AI_EXTRACT_NOT_GRANTED]: 'event_detail.extract_activity.not_granted_error',
  [ErrorCode.AI_EXTRACT_QUOTA_EXCEEDED]: 'event_detail.extract_activity.quota_exceeded_error',
} satisfies ErrorKeyTable

export function useRecognition(onRecognized: (items: ExtractReviewItem[], eventId: number) => void) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()

  return useMutation({
    mutationFn: ({ eventId, files }: { eventId: number; files: File[] }) =>
      clanEventsApi.extractMembers({ params: { id: eventId }, body: {}, files: { key: 'screenshots', files } }),
    onSuccess({ results, quota }, { eventId }) {
      if (quota)
        client.setQueryData(allowanceQuery.queryKey, { weeklyLimit: quota.limit, usedThisWeek: quota.usedThisWeek })
      onRecognized(normalizeExtractResults(results), eventId)
    },
    onError(error) {
      const { type, key } = errorToToast(error, EXTRACT_ERROR_KEYS, 'event_detail.extract_activity.extract_error')
      showToast(type, t(key))
    },
  })
}
