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
import { addDays, todayIso, toDay, toIsoDate } from '@/utils/dates'
import { filtersToQuery, hasRange, INITIAL_FILTERS } from '../shared/filters'
import { SPLIT_EDIT_KEY } from '../shared/splitEdits'
import { attendanceUpdate, attendanceValues, type AttendanceValues } from './attendance/attendanceForm'
import { configToValues, valuesToConfig, type ConfigValues } from './config/configForm'
import { toPartyEventInput, toPartyEventValues, type PartyEventValues } from './events/partyEventForm'
import { findEvent } from './report'

const YEAR_DAYS = 366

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

/** The report that lists the event: that of its day or, once somebody has moved it, that of the two years around. */
const reportOfEventQuery = (event: InPartyReportEvent) =>
  queryOptions({
    queryKey: [...queryKeys.inPartyDropSplittingReport.all, event.eventType, event.id],
    async queryFn() {
      const day = toDay(event.date)
      async function readAround(days: number) {
        const range = { startDate: toIsoDate(addDays(day, -days)), endDate: toIsoDate(addDays(day, days)) }
        return inPartyDropSplittingApi.getReport({ query: filtersToQuery({ ...INITIAL_FILTERS, ...range }) })
      }
      const report = await readAround(0)
      return findEvent(report, event) ? report : readAround(YEAR_DAYS)
    },
  })

export const partyPeriodsQuery = queryOptions({
  queryKey: [PARTY_PERIODS_KEY],
  queryFn: () => inPartyDropSplittingApi.getPeriods(),
})

export const ownPartyQuery = queryOptions({
  queryKey: ['party-members'],
  queryFn: () => partiesApi.getOne({ params: { id: OWN_PARTY_ID } }),
})

interface ConfigSave extends Pick<FormSave<ConfigValues>, 'over'> {
  config: InPartyDropSplitConfig
}

export const useSaveConfig = () =>
  useMutationWithToast({
    mutationKey: SPLIT_EDIT_KEY,
    async mutationFn({ config, over }: ConfigSave) {
      // Every report carries it, and that of one day is the quickest.
      const today = { ...INITIAL_FILTERS, startDate: todayIso(), endDate: todayIso() }
      const latest = await readLatest(config, partyReportQuery(today), ({ partyData }) => partyData?.dropSplitConfig)
      return inPartyDropSplittingApi.updateConfig({ body: valuesToConfig(over(configToValues(latest))) })
    },
    invalidates: liveReportKeys,
    success: 'drop_split_config.update_success',
    failure: 'drop_split_config.update_error',
  })

interface AttendanceSave extends Pick<FormSave<AttendanceValues>, 'over'> {
  event: InPartyReportEvent
}

export const useSaveAttendance = () =>
  useMutationWithToast({
    mutationKey: SPLIT_EDIT_KEY,
    async mutationFn({ event, over }: AttendanceSave) {
      const { partyData } = await readNow(reportOfEventQuery(event))
      const latest = attendanceValues(partyData?.memberDrops ?? [], event)
      return inPartyDropSplittingApi.updateAttendance({ body: attendanceUpdate(event, over(latest)) })
    },
    invalidates: liveReportKeys,
    success: 'attendance.update_success',
    failure: 'attendance.update_error',
  })

interface PartyEventSave extends FormSave<PartyEventValues> {
  /** None creates a new one. */
  event: InPartyReportEvent | undefined
}

export const useSavePartyEvent = () =>
  useMutationWithToast({
    mutationKey: SPLIT_EDIT_KEY,
    async mutationFn({ event, values, over }: PartyEventSave) {
      if (!event) return inPartyDropSplittingApi.createEvent({ body: toPartyEventInput(values) })
      const latest = await readLatest(event, reportOfEventQuery(event), (report) => findEvent(report, event))
      const body = toPartyEventInput(over(toPartyEventValues(latest)))
      return inPartyDropSplittingApi.updateEvent({ params: { id: event.id }, body })
    },
    invalidates: liveReportKeys,
    success: ({ event }) => `in_party_drop_splitting.party_event.${event ? 'update' : 'create'}_success`,
    failure: ({ event }) => `in_party_drop_splitting.party_event.${event ? 'update' : 'create'}_error`,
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
