import { useQuery } from '@tanstack/react-query'
import { ActivityReportStatus } from '@tarnwick/common'
import { useState } from 'react'
import { useLocation, useNavigate, useSearchParams } from 'react-router'
import type { PartyActivity } from '@/api/records/activity'
import { useDetailInFront } from '@/hooks/useDetailInFront'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import { latestOf } from '@/utils/records'
import type { ActivityFormMode } from '../activity/form/activityForm'
import { clanReportsQuery, partyReportsQuery } from './queries'
import { useActivityFilters } from './useActivityFilters'

/** The listed reports, which of them is shown, and on a narrow screen whether the list or that report is in front. */
export function useReportBrowser(mode: ActivityFormMode, ownPartyId: number | undefined, archive: boolean) {
  const isMobile = useIsMobileLayout()
  const location = useLocation()
  const navigate = useNavigate()
  const [searchParams, setSearchParams] = useSearchParams()
  const [selectedId, setSelectedId] = useState<number>()

  const defaultStatus = mode === 'cl' ? ActivityReportStatus.FILLED : ActivityReportStatus.PENDING
  const { page, onPageChange, filters, getPagination } = useActivityFilters(mode, defaultStatus, () =>
    setSelectedId(undefined),
  )
  const wanted = { page, status: filters.statusFilter, archive }
  const { data, isFetching } = useQuery(
    mode === 'cl'
      ? clanReportsQuery(wanted, filters.partyId, filters.eventTypeId)
      : partyReportsQuery(wanted, ownPartyId),
  )
  const activities = data?.data ?? []
  const totalPages = data?.pagination?.totalPages || 1

  // Reviewing the last report of the last page takes that page away.
  if (data && !isFetching && page > totalPages) onPageChange(totalPages)

  const linkedId = Number(searchParams.get('activity'))
  // The report whose form is open stays shown when the list loses it, as once somebody else has approved it.
  const [edited, setEdited] = useState<PartyActivity>()
  const isEditing = edited !== undefined
  const shown =
    latestOf(activities, edited) ?? activities.find(({ id }) => id === (selectedId ?? linkedId)) ?? activities[0]
  if (shown && shown.id !== selectedId) setSelectedId(shown.id)

  // Turning a tablet upright must not take an open form away with its pane.
  const isDetailInFront = isMobile && (isEditing || shown?.id === linkedId)
  useDetailInFront(isDetailInFront)

  return {
    activities,
    isFetching,
    filters,
    pagination: getPagination(totalPages),
    shown,
    isMobile,
    isEditing,
    setEditing: (open: boolean) => setEdited(open ? shown : undefined),
    isDetailInFront,
    select: ({ id }: PartyActivity) => {
      setSelectedId(id)
      if (isMobile) setSearchParams({ activity: String(id) })
    },
    // A page opened by a link has no list behind it in the history.
    closeDetail: () => (location.key === 'default' ? setSearchParams({}, { replace: true }) : void navigate(-1)),
  }
}
