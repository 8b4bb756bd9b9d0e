import { keepPreviousData, queryOptions, skipToken, useQuery, useQueryClient } from '@tanstack/react-query'
import type { SplitMethod } from '@tarnwick/common'
import { clanEventDivisionsApi } from '@/api/clanEventDivisions'
import { clanEventsApi } from '@/api/clanEvents'
import { dropSplitBetaApi } from '@/api/dropSplitBeta'
import { partiesApi } from '@/api/parties'
import { clanPeriodsQuery } from '@/api/queries/clanEventPeriods'
import { queryKeys } from '@/api/queryKeys'
import { readNow } from '@/api/readLatest'
import type { DropSplitFilterValue, DropSplitSettings } from '@/api/records/dropSplit'
import type { FormSave } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import type { DraftSave } from '@/hooks/useDraft'
import type { MessageKey } from '@/locales/i18n'
import { type ColumnsFormValues, toColumnSettings, toFormValues } from './column-settings/columnsForm'
import { hasValidBounds } from './method'
import { filtersToBody, filtersToQuery, hasRange } from './shared/filters'
import { isListCurrent } from './shared/periods'
import { SPLIT_EDIT_KEY } from './shared/splitEdits'

const firstEventQuery = queryOptions({
  queryKey: ['clan-first-event'],
  queryFn: () => clanEventsApi.getList({ query: { limit: '1' } }),
})

/** The shared periods, and the two dates from which the filter bar finds the days not shared yet. */
export function useSplitHistory() {
  const periods = useQuery(clanPeriodsQuery)
  const firstEvent = useQuery(firstEventQuery)
  // Until then a shared period may turn up, and a report from the first event on would be read for nothing.
  const mayBeginAtFirstEvent = periods.isFetched || periods.failureCount > 0
  return {
    periods: periods.data?.data,
    isLoading: !periods.isFetched,
    isCurrent: isListCurrent(periods),
    rangeBounds: {
      lastPeriodEndDate: periods.data?.data[0]?.endDate,
      firstEventDate: mayBeginAtFirstEvent ? firstEvent.data?.data[0]?.date : undefined,
    },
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
  // The cache would take an answer that differs only in the order of its fields, which the page shows, for the old one.
  structuralSharing: false,
})

/** The table and its explanation stand side by side, so whatever changes one refreshes both. */
const SPLIT_KEYS = [queryKeys.clanDropSplittingReport.all, queryKeys.dropSplitBeta.explanationAll]

interface MultiplierSave extends Pick<DraftSave<unknown>, 'markSaved'> {
  multiplier: number
}

export const useSaveMultiplier = (partyId: number) =>
  useMutationWithToast({
    mutationKey: SPLIT_EDIT_KEY,
    // Two quick changes arrive in the order in which they were made.
    scope: { id: `points-multiplier-${partyId}` },
    mutationFn: ({ multiplier }: MultiplierSave) =>
      partiesApi.update({ params: { id: partyId }, body: { dropPointsMultiplier: multiplier } }),
    invalidates: SPLIT_KEYS,
    onDone: (_, { markSaved }) => markSaved(),
    failure: 'drop_splitting.multiplier_update_error',
  })

export const useSaveColumnSettings = () =>
  useMutationWithToast({
    mutationKey: SPLIT_EDIT_KEY,
    async mutationFn({ over }: Pick<FormSave<ColumnsFormValues>, 'over'>) {
      const latest = toFormValues(await readNow(columnSettingsQuery))
      return clanEventDivisionsApi.updateColumnSettings({ body: toColumnSettings(over(latest)) })
    },
    invalidates: [queryKeys.clanDropSplitColumns, queryKeys.clanDropSplittingReport.all],
    success: 'drop_splitting.columns.update_success',
    failure: 'drop_splitting.columns.update_error',
  })

/**
 * The settings are sent as a whole, though a leader may edit them on their own page while others give parties bonuses.
 * So a save says what it changes, and is applied to the settings as the server has them by then, one after another.
 */
export function useSaveSplitSettings(success?: MessageKey) {
  const client = useQueryClient()
  return useMutationWithToast({
    mutationKey: SPLIT_EDIT_KEY,
    scope: { id: 'split-settings' },
    mutationFn: async (change: (latest: DropSplitSettings) => DropSplitSettings) =>
      dropSplitBetaApi.updateSettings({ body: change(await readNow(splitSettingsQuery)) }),
    // A preview compares with the stored settings, which have just changed.
    invalidates: [...SPLIT_KEYS, queryKeys.dropSplitBeta.previewAll],
    async onDone(stored) {
      // The answer is the whole record, so it counts as a read, and one under way has nothing to add.
      await client.cancelQueries({ queryKey: splitSettingsQuery.queryKey })
      client.setQueryData(splitSettingsQuery.queryKey, stored)
    },
    success,
    failure: 'drop_split_beta.save_error',
  })
}
