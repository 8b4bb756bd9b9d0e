import { keepPreviousData, queryOptions, skipToken, useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import type { QueryClient } from '@tanstack/react-query'
import type { SplitMethod } from '@tarnwick/common'
import { clanEventDivisionsApi } from '@/api/clanEventDivisions'
import { clanEventPeriodsApi } from '@/api/clanEventPeriods'
import { clanEventsApi } from '@/api/clanEvents'
import { dropSplitBetaApi } from '@/api/dropSplitBeta'
import { partiesApi } from '@/api/parties'
import { CLAN_PERIODS_KEY, clanPeriodsQuery } from '@/api/queries/clanEventPeriods'
import { queryKeys } from '@/api/queryKeys'
import type { DropSplitColumnSettings, DropSplitFilterValue, DropSplitSettings } from '@/api/records/dropSplit'
import { hasValidBounds } from './method'
import { filtersToBody, filtersToQuery, hasRange } from './shared/filters'
import { useKeyToast } from './shared/useKeyToast'
import { useSharePeriod } from './shared/useSharePeriod'

const firstEventQuery = queryOptions({
  queryKey: ['clan-first-event'],
  queryFn: () => clanEventsApi.getList({ query: { limit: '1' } }),
})

/** The shared periods, and the two dates from which the filter bar finds the days not shared yet. */
export function useSplitHistory() {
  const periods = useQuery(clanPeriodsQuery)
  const firstEvent = useQuery(firstEventQuery)
  return {
    periods: periods.data?.data,
    isLoading: periods.isLoading,
    rangeBounds: { lastPeriodEndDate: periods.data?.data[0]?.endDate, firstEventDate: firstEvent.data?.data[0]?.date },
  }
}

export const reportQuery = (filters: DropSplitFilterValue, method: SplitMethod) =>
  queryOptions({
    queryKey: queryKeys.clanDropSplittingReport.list({ ...filters, method }),
    queryFn: ({ signal }) =>
      clanEventDivisionsApi.getActivityReport({ query: { ...filtersToQuery(filters), method }, signal }),
    enabled: hasRange(filters),
    placeholderData: keepPreviousData,
  })

export const explanationQuery = (filters: DropSplitFilterValue) =>
  queryOptions({
    queryKey: queryKeys.dropSplitBeta.explanation(filters),
    queryFn: ({ signal }) => dropSplitBetaApi.getExplanation({ query: filtersToQuery(filters), signal }),
    placeholderData: keepPreviousData,
  })

export function previewQuery(pair: { filters: DropSplitFilterValue; settings: DropSplitSettings }) {
  const { filters, settings } = pair
  return queryOptions({
    queryKey: queryKeys.dropSplitBeta.preview(pair),
    queryFn:
      hasRange(filters) && hasValidBounds(settings)
        ? ({ signal }) => dropSplitBetaApi.preview({ body: { ...filtersToBody(filters), settings }, signal })
        : skipToken,
    placeholderData: keepPreviousData,
  })
}

export const columnSettingsQuery = queryOptions({
  queryKey: queryKeys.clanDropSplitColumns,
  queryFn: () => clanEventDivisionsApi.getColumnSettings(),
})

export const splitSettingsQuery = queryOptions({
  queryKey: queryKeys.dropSplitBeta.settings,
  queryFn: () => dropSplitBetaApi.getSettings(),
})

/** The table and its explanation stand side by side, so whatever changes one refreshes both. */
function refreshSplit(client: QueryClient) {
  return Promise.all([
    client.invalidateQueries({ queryKey: queryKeys.clanDropSplittingReport.all }),
    client.invalidateQueries({ queryKey: queryKeys.dropSplitBeta.explanationAll }),
  ])
}

export function useShareDrop(method: SplitMethod) {
  return useSharePeriod(CLAN_PERIODS_KEY, (body) => clanEventPeriodsApi.create({ body: { ...body, method } }))
}

export function useSaveMultiplier(partyId: number) {
  const client = useQueryClient()
  const toast = useKeyToast()
  return useMutation({
    mutationFn: (dropPointsMultiplier: number) =>
      partiesApi.update({ params: { id: partyId }, body: { dropPointsMultiplier } }),
    onSuccess: () => refreshSplit(client),
    onError: () => toast('danger', 'drop_splitting.multiplier_update_error'),
  })
}

export function useSaveColumnSettings() {
  const client = useQueryClient()
  const toast = useKeyToast()
  return useMutation({
    mutationFn: (body: DropSplitColumnSettings) => clanEventDivisionsApi.updateColumnSettings({ body }),
    onSuccess: () => {
      void client.invalidateQueries({ queryKey: queryKeys.clanDropSplitColumns })
      void refreshSplit(client)
      toast('success', 'drop_splitting.columns.update_success')
    },
    onError: () => toast('danger', 'drop_splitting.columns.update_error'),
  })
}

export function useSaveSplitSettings() {
  const client = useQueryClient()
  const toast = useKeyToast()
  return useMutation({
    mutationFn: (body: DropSplitSettings) => dropSplitBetaApi.updateSettings({ body }),
    onSuccess: (stored) => {
      client.setQueryData(splitSettingsQuery.queryKey, stored)
      void refreshSplit(client)
      // A preview compares with the stored settings, which have just changed.
      void client.invalidateQueries({ queryKey: queryKeys.dropSplitBeta.previewAll })
    },
    onError: () => toast('danger', 'drop_split_beta.save_error'),
  })
}
