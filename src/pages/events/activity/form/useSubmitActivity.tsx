import { useQueryClient } from '@tanstack/react-query'
import { ErrorCode } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { ErrorKeyTable } from '@/api/errors'
import { invalidateActivityQueries } from '@/api/invalidation'
import type { PartyActivity } from '@/api/records/activity'
import { Avatar } from '@/components/Avatar/Avatar'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { useToast } from '@/components/Toast/useToast'
import { writeReport } from '../queries'
import { type ActivityFormMode, type ActivityFormValues, toReportRequest } from './activityForm'

const ACTIVITY_ERROR_KEYS = {
  [ErrorCode.SOLO_GUEST_NOT_SOLO]: 'activities.form.solo_guest_not_solo',
  [ErrorCode.SOLO_GUEST_TAKEN]: 'activities.form.solo_guest_taken',
} satisfies ErrorKeyTable

export function useSubmitActivity(activity: PartyActivity, mode: ActivityFormMode) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()

  const { mutateAsync, isPending } = useMutationWithToast({
    mutationFn: (values: ActivityFormValues) => writeReport(activity, toReportRequest(activity, mode, values)),
    onDone: () => {
      invalidateActivityQueries(client)
      const picture = activity.type?.logoUrl || activity.type?.imageUrl
      const icon = picture ? <Avatar size="s" shape="square" src={picture} text={activity.title} /> : undefined
      showToast('success', t('activities.form.success'), { icon })
    },
    failure: 'activities.form.error',
    refusals: ACTIVITY_ERROR_KEYS,
  })

  return { submitActivity: mutateAsync, isSubmitting: isPending }
}
