/*
 * Defines the reads behind the report lists and the weekly chart, and the write that gives a
 * verdict. What changes an answer goes into its query key, so each page, status and filter is
 * cached apart. A verdict then invalidates the activity queries.
 */
import { queryOptions, skipToken, useQueryClient } from '@tanstack/react-query'
import { type ActivityReportStatus, ActivityReviewAction, ErrorCode } from '@tarnwick/common'
import { invalidateActivityQueries } from '@/api/invalidation'
import { partiesApi } from '@/api/parties'
import { queryKeys } from '@/api/queryKeys'
import type { ActivityFilter, PartyActivity } from '@/api/records/activity'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { writeReport } from '../activity/queries'

const ROWS_PER_PAGE = 10
/**
 * Sent with the request and also shown in the chart's caption, so the two agree.
 */
export const CHART_MONTHS = 6

interface ReportsPage {
  page: number
  status: ActivityReportStatus
  archive: boolean
}

/**
 * Query parameters travel as text. Outside the archive the flag is left out rather than sent as
 * 'false'.
 */
function pageQuery({ page, status, archive }: ReportsPage): ActivityFilter {
  return { page: String(page), limit: String(ROWS_PER_PAGE), status, archived: archive ? 'true' : undefined }
}

export const clanReportsQuery = (shown: ReportsPage, partyId: string, eventTypeId: string) =>
  queryOptions({
    queryKey: queryKeys.partiesActivity.list({ ...shown, rowsPerPage: ROWS_PER_PAGE, partyId, eventTypeId }),
    // An empty filter string becomes undefined, so partyId '' asks for all parties and '7' for
    // one.
    queryFn: () =>
      partiesApi.getAllActivity({
        query: { ...pageQuery(shown), partyId: partyId || undefined, eventTypeId: eventTypeId || undefined },
      }),
  })

/**
 * Without a party id skipToken keeps the query from running at all.
 */
export const partyReportsQuery = (shown: ReportsPage, partyId: number | undefined) =>
  queryOptions({
    queryKey: queryKeys.myPartyActivity.list({ ...shown, rowsPerPage: ROWS_PER_PAGE, partyId }),
    queryFn: partyId ? () => partiesApi.getActivity({ params: { id: partyId }, query: pageQuery(shown) }) : skipToken,
  })

export const weeklyChartQuery = (partyId: number, eventTypeId: number | undefined) =>
  queryOptions({
    queryKey: queryKeys.partyWeeklyStatistics.byEventType(partyId, eventTypeId),
    queryFn: () =>
      partiesApi.getStatistics({
        params: { id: partyId },
        query: { eventTypeIds: eventTypeId ? [String(eventTypeId)] : undefined, months: String(CHART_MONTHS) },
      }),
  })

export function useReviewReport() {
  const client = useQueryClient()

  return useMutationWithToast({
    // The action is part of the variables so that the success message can be chosen from it
    // afterwards.
    mutationFn: ({ report, action }: { report: PartyActivity; action: ActivityReviewAction }) =>
      writeReport(report, { action }),
    onDone: () => invalidateActivityQueries(client),
    success: ({ action }) =>
      action === ActivityReviewAction.POSITIVE ? 'activities.toast.approved' : 'activities.toast.rejected',
    failure: 'activities.toast.error',
    refusals: {
      [ErrorCode.CLAN_EVENT_PERIOD_PUBLISHED]: 'event_detail.division_modal.add_parties_period_published',
    },
  })
}
