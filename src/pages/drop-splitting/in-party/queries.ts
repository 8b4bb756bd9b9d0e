/*
 * Defines the page's queries and the mutations that change what they show. Saving an existing
 * configuration, event or attendance first reads the report again, lays the form's edits over the
 * fresh values with `over`, and sends the result, so the request is not built from the copy that
 * the form was opened with. Mutations that affect the report invalidate its keys afterwards. Most
 * also share SPLIT_EDIT_KEY, which the event deletion in usePartyEventHandlers uses too.
 */
import { keepPreviousData, queryOptions, useQueryClient } from '@tanstack/react-query'
import { inPartyDropSplittingApi } from '@/api/inPartyDropSplitting'
import { partiesApi } from '@/api/parties'
import { OWN_PARTY_ID } from '@/api/queries/parties'
import { queryKeys } from '@/api/queryKeys'
import { readLatest, readNow } from '@/api/readLatest'
import type { DropSplitFilterValue } from '@/api/records/dropSplit'
import type { InPartyDropSplitConfig, InPartyReportEvent, PartyEventType } from '@/api/records/partySplit'
import type { FormSave } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { partyEventTypesQuery } from '@/hooks/usePartyEventTypeOptions'
import { filtersToQuery, hasRange } from '../shared/filters'
import { SPLIT_EDIT_KEY } from '../shared/splitEdits'
import { attendanceUpdate, attendanceValues, type AttendanceValues } from './attendance/attendanceForm'
import { configToValues, valuesToConfig, type ConfigValues } from './config/configForm'
import { toPartyEventInput, toPartyEventValues, type PartyEventValues } from './events/partyEventForm'
import { findEvent } from './report'

export const PARTY_PERIODS_KEY = 'party-periods'

export const liveReportKeys = () => [queryKeys.inPartyDropSplittingReport.all]

/**
 * The filters are part of the key, so each combination has its own cache entry. A save must pass
 * the filters of the report on screen to read that same report again.
 */
export const partyReportQuery = (filters: DropSplitFilterValue) =>
  queryOptions({
    queryKey: queryKeys.inPartyDropSplittingReport.list(filters),
    // Passing on the signal lets the query library cancel the request when its result is no longer
    // wanted.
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

/** The page's forms edit parts of one report, which is read once more with the filters that it was opened with. */
interface InReport {
  filters: DropSplitFilterValue
}

interface ConfigSave extends InReport, Pick<FormSave<ConfigValues>, 'over'> {
  config: InPartyDropSplitConfig
}

export const useSaveConfig = () =>
  useMutationWithToast({
    mutationKey: SPLIT_EDIT_KEY,
    // The selector picks the configuration out of the report and turns null into undefined, so
    // both mean that there is none. What was read is then converted to form values before `over`
    // is applied, because the edits are in the form's shape: `ignoreBoostScoreFor` holds strings
    // there and numbers in the request.
    async mutationFn({ filters, config, over }: ConfigSave) {
      const latest = await readLatest(
        config,
        partyReportQuery(filters),
        ({ partyData }) => partyData?.dropSplitConfig ?? undefined,
      )
      return inPartyDropSplittingApi.updateConfig({ body: valuesToConfig(over(configToValues(latest))) })
    },
    invalidates: liveReportKeys,
    success: 'drop_split_config.update_success',
    failure: 'drop_split_config.update_error',
  })

interface AttendanceSave extends InReport, FormSave<AttendanceValues> {
  event: InPartyReportEvent
}

export const useSaveAttendance = () =>
  useMutationWithToast({
    mutationKey: SPLIT_EDIT_KEY,
    // The report is read right before the save and decides which marks are sent. If it still lists
    // the event, the edits go over its current marks; otherwise the submitted values are sent as
    // they stand, since fresh ones would show everybody as absent.
    async mutationFn({ filters, event, values, over }: AttendanceSave) {
      const report = await readNow(partyReportQuery(filters))
      // Moved out of these days, the event is missing from the report, and with it everybody's marks.
      const marks = findEvent(report, event)
        ? over(attendanceValues(report.partyData?.memberDrops ?? [], event))
        : values
      return inPartyDropSplittingApi.updateAttendance({ body: attendanceUpdate(event, marks) })
    },
    invalidates: liveReportKeys,
    success: 'attendance.update_success',
    failure: 'attendance.update_error',
  })

interface PartyEventSave extends InReport, FormSave<PartyEventValues> {
  /** None creates a new one. */
  event: InPartyReportEvent | undefined
}

export const useSavePartyEvent = () =>
  useMutationWithToast({
    mutationKey: SPLIT_EDIT_KEY,
    // A new event has nothing to read again, so its values go straight to the create request. An
    // existing one is looked up by id and event type in the fresh report, and the edits are laid
    // over that record; the id in the request still comes from the event that was opened.
    async mutationFn({ filters, event, values, over }: PartyEventSave) {
      if (!event) return inPartyDropSplittingApi.createEvent({ body: toPartyEventInput(values) })
      const latest = await readLatest(event, partyReportQuery(filters), (report) => findEvent(report, event))
      const body = toPartyEventInput(over(toPartyEventValues(latest)))
      return inPartyDropSplittingApi.updateEvent({ params: { id: event.id }, body })
    },
    invalidates: liveReportKeys,
    // The messages depend on the mutation's input: with an event the key ends in `update_success`,
    // without one in `create_success`.
    success: ({ event }) => `in_party_drop_splitting.party_event.${event ? 'update' : 'create'}_success`,
    failure: ({ event }) => `in_party_drop_splitting.party_event.${event ? 'update' : 'create'}_error`,
  })

export function useCreateEventType() {
  // The client is needed to add the created type to the cached list ahead of the refetch. If the
  // list was never loaded, the updater returns undefined and the cache stays untouched, so a list
  // holding just the new type is not mistaken for the full one.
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
    // Only the id is sent. An open event form that still has this type chosen is handled by
    // partyEventRules, which refuses it once the refreshed list lacks it, unless the edited event
    // already had that type.
    mutationFn: (id: number) => inPartyDropSplittingApi.deleteEventType({ params: { id } }),
    // The type's events may go with it, and their points with them.
    invalidates: [queryKeys.partyEventTypes, ...liveReportKeys()],
    success: 'party_events.manage_types.delete_success',
    failure: 'party_events.manage_types.delete_error',
  })
