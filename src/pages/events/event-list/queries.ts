/*
 * Holds the list query and the two mutations for clan events. Saving and deleting both invalidate
 * the keys under clanEvents.all, which makes the lists on screen load again. Outcomes are reported
 * through translated messages, so callers needn't show their own.
 */
import { queryOptions, useQueryClient } from '@tanstack/react-query'
import { ErrorCode } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { clanEventsApi } from '@/api/clanEvents'
import { serverErrorCode } from '@/api/errors'
import { invalidateKeys } from '@/api/invalidation'
import { eventQuery } from '@/api/queries/events'
import { queryKeys } from '@/api/queryKeys'
import { readLatest } from '@/api/readLatest'
import type { ClanEvent } from '@/api/records/event'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import type { FormSave } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { isoDatePlus14Days, todayIso, toIsoDate } from '@/utils/dates'
import { type EventFormValues, toEventInput, toFormValues } from './eventForm'

/** Without a period, the next two weeks. */
export const eventListQuery = (typeIds: string[], period: { start: Date; end: Date } | undefined) =>
  queryOptions({
    queryKey: queryKeys.clanEvents.list({
      typeIds,
      start: period?.start.toISOString(),
      end: period?.end.toISOString(),
    }),
    // The default dates are worked out when the request runs and aren't in the key, so a refetch
    // after midnight asks for the new day. An empty type list is sent as undefined rather than as
    // an empty filter. One page of up to 100 events is requested.
    queryFn: ({ signal }) =>
      clanEventsApi.getList({
        signal,
        query: {
          page: '0',
          limit: '100',
          typeId: typeIds.length > 0 ? typeIds : undefined,
          min_date: period ? toIsoDate(period.start) : todayIso(),
          max_date: period ? toIsoDate(period.end) : isoDatePlus14Days(),
        },
      }),
  })

/**
 * The event travels with the submitted values, so the mutation and both message callbacks can tell
 * an update from a creation.
 */
interface EventSave extends FormSave<EventFormValues> {
  /** None creates a new one. */
  event: ClanEvent | undefined
}

export function useSaveEvent() {
  return useMutationWithToast({
    async mutationFn({ event, values, over }: EventSave) {
      if (!event) return clanEventsApi.create({ body: toEventInput(values) })
      // An edit starts from the latest record instead of the one the form was opened with. The
      // form's over function is applied to that record's values, and the result is what gets sent.
      const latest = await readLatest(event, eventQuery(event.id))
      return clanEventsApi.update({ params: { id: event.id }, body: toEventInput(over(toFormValues(latest))) })
    },
    invalidates: [queryKeys.clanEvents.all],
    success: ({ event }) => (event ? 'events.modal.update_success' : 'events.modal.create_success'),
    failure: ({ event }, error) => {
      if (event) return 'events.modal.update_error'
      // A repeat is told apart from other failures just for a new event; a failed update gets one
      // general message.
      const isRepeat = serverErrorCode(error) === ErrorCode.CLAN_EVENT_ALREADY_EXISTS
      return isRepeat ? 'events.modal.event_already_exists' : 'events.modal.create_error'
    },
  })
}

/**
 * Deletion goes through useConfirmAction, which is given the request, the refresh and both
 * messages. The action takes the whole event but sends its id alone.
 */
export function useDeleteEvent() {
  const { t } = useTranslation()
  const client = useQueryClient()

  return useConfirmAction({
    action: ({ id }: ClanEvent) => clanEventsApi.delete({ params: { id } }),
    refresh: () => invalidateKeys(client, [queryKeys.clanEvents.all]),
    successMessage: t('events.delete_modal.success'),
    errorMessage: t('events.delete_modal.error'),
  })
}
