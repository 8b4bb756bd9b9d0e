/*
 * Saves an activity report and tells the user how it went. A save first reads the latest report,
 * builds form values from it, passes them through the form's `over`, and sends the result.
 * Afterwards it refreshes the activity queries and shows a toast, and known refusals get messages
 * of their own.
 */
import { useQueryClient } from '@tanstack/react-query'
import { type ActivityReportStatus, ErrorCode } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { ErrorKeyTable } from '@/api/errors'
import { invalidateActivityQueries } from '@/api/invalidation'
import { activityQuery } from '@/api/queries/activities'
import { readLatest } from '@/api/readLatest'
import type { PartyActivity } from '@/api/records/activity'
import { Avatar } from '@/components/Avatar/Avatar'
import type { FormSave } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { useToast } from '@/components/Toast/useToast'
import { writeReport } from '../queries'
import { type ActivityFormMode, type ActivityFormValues, initialActivityValues, toReportRequest } from './activityForm'

const ACTIVITY_ERROR_KEYS = {
  [ErrorCode.CLAN_EVENT_PERIOD_PUBLISHED]: 'event_detail.division_modal.add_parties_period_published',
  [ErrorCode.SOLO_GUEST_NOT_SOLO]: 'activities.form.solo_guest_not_solo',
  [ErrorCode.SOLO_GUEST_TAKEN]: 'activities.form.solo_guest_taken',
} satisfies ErrorKeyTable

interface ReportSave extends Pick<FormSave<ActivityFormValues>, 'over'> {
  activity: PartyActivity
  mode: ActivityFormMode
  /** What the report was when its form was opened: whether a save approves it goes by what the user has seen. */
  openedStatus: ActivityReportStatus
}

export function useSubmitActivity() {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()

  return useMutationWithToast({
    async mutationFn({ activity, mode, openedStatus, over }: ReportSave) {
      const latest = await readLatest(activity, activityQuery(activity.id))
      // Starting from the latest report and not from the one the form opened with lets `over` work
      // on what others have saved in the meantime.
      const values = over(initialActivityValues(latest, t))
      // Suppose the leadership opened a report that was not yet FILLED and a party filled it in
      // before the save. The latest status would make this a correction with no action; the opened
      // status keeps it an approval.
      return writeReport(activity, toReportRequest({ ...latest, status: openedStatus }, mode, values))
    },
    onDone: (_answer, { activity }) => {
      invalidateActivityQueries(client)
      // The logo is preferred and the larger type image is the fallback; `||` also passes over an
      // empty address. With neither, the toast gets no icon of ours.
      const picture = activity.type?.logoUrl || activity.type?.imageUrl
      const icon = picture ? <Avatar size="s" shape="square" src={picture} text={activity.title} /> : undefined
      showToast('success', t('activities.form.success'), { icon })
    },
    failure: 'activities.form.error',
    refusals: ACTIVITY_ERROR_KEYS,
  })
}
