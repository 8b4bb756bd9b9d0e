import { keepPreviousData, queryOptions, useQueryClient } from '@tanstack/react-query'
import { inPartyDropSplittingApi } from '@/api/inPartyDropSplitting'
import { partiesApi } from '@/api/parties'
import { OWN_PARTY_ID } from '@/api/queries/parties'
import { queryKeys } from '@/api/queryKeys'
import type { DropSplitFilterValue } from '@/api/records/dropSplit'
import type { InPartyAttendanceUpdate, InPartyDropSplitConfig, PartyEventType } from '@/api/records/partySplit'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { partyEventTypesQuery } from '@/hooks/usePartyEventTypeOptions'
import { filtersToQuery, hasRange } from '../shared/filters'
import { SPLIT_EDIT_KEY } from '../shared/splitEdits'

export const PARTY_PERIODS_KEY = 'party-periods'

export const liveReportKeys = () => [queryKeys.inPartyDropSplittingReport.all]

export const partyReportQuery = (filters: DropSplitFilterValue) =>
  queryOptions({
    queryKey: queryKeys.inPartyDropSplittingReport.list(filters),
    queryFn: ({ signal }) => inPartyDropSplittingApi.getReport({ query: filtersToQuery(filters), signal }),
    enabled: hasRange(filters),
    // Keeps the columns and the chosen event type in place while another amount is being split.
    placeholderData: keepPreviousData,
  })

export const partyPeriodsQuery = queryOptions({
  queryKey: [PARTY_PERIODS_KEY],
  queryFn: () => inPartyDropSplittingApi.getPeriods(),
})

export const ownPartyQuery = queryOptions({
  queryKey: ['party-members'],
  queryFn: () => partiesApi.getOne({ params: { id: OWN_PARTY_ID } }),
})

export const useSaveConfig = () =>
  useMutationWithToast({
    mutationKey: SPLIT_EDIT_KEY,
    mutationFn: (body: InPartyDropSplitConfig) => inPartyDropSplittingApi.updateConfig({ body }),
    invalidates: liveReportKeys,
    success: 'drop_split_config.update_success',
    failure: 'drop_split_config.update_error',
  })

export const useSaveAttendance = () =>
  useMutationWithToast({
    mutationKey: SPLIT_EDIT_KEY,
    mutationFn: (body: InPartyAttendanceUpdate) => inPartyDropSplittingApi.updateAttendance({ body }),
    invalidates: liveReportKeys,
    success: 'attendance.update_success',
    failure: 'attendance.update_error',
  })

export function useCreateEventType() {
  const client = useQueryClient()
  return useMutationWithToast({
    mutationFn: (type: Omit<PartyEventType, 'id'>) =>
      inPartyDropSplittingApi.createEventType({ body: { ...type, remember: true } }),
    invalidates: [queryKeys.partyEventTypes],
    // Chosen at once, it needs a name before the types are read again.
    onDone: ({ id }, type) =>
      client.setQueryData(partyEventTypesQuery.queryKey, (types) => types && [...types, { ...type, id }]),
    success: 'party_events.add_type_modal.success',
    failure: 'party_events.add_type_modal.error',
  })
}

export const useDeleteEventType = () =>
  useMutationWithToast({
    mutationKey: SPLIT_EDIT_KEY,
    mutationFn: (id: number) => inPartyDropSplittingApi.deleteEventType({ params: { id } }),
    // The type's events may go with it, and their points with them.
    invalidates: [queryKeys.partyEventTypes, ...liveReportKeys()],
    success: 'party_events.manage_types.delete_success',
    failure: 'party_events.manage_types.delete_error',
  })
