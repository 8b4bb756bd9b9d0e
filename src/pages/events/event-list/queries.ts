import { queryOptions, useQueryClient } from '@tanstack/react-query'
import { ErrorCode } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { clanEventsApi } from '@/api/clanEvents'
import { serverErrorCode } from '@/api/errors'
import { invalidateKeys } from '@/api/invalidation'
import { queryKeys } from '@/api/queryKeys'
import type { ClanEvent, ClanEventInput } from '@/api/records/event'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { isoDatePlus14Days, todayIso, toIsoDate } from '@/utils/dates'

/** Without a period, the next two weeks. */
export const eventListQuery = (typeIds: string[], period: { start: Date; end: Date } | undefined) =>
  queryOptions({
    queryKey: queryKeys.clanEvents.list({
      typeIds,
      start: period?.start.toISOString(),
      end: period?.end.toISOString(),
    }),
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

/** Creates the event, or changes the one whose `id` is given. */
export function useSaveEvent() {
  return useMutationWithToast({
    mutationFn: ({ id, body }: { id: number | undefined; body: ClanEventInput }) =>
      id === undefined ? clanEventsApi.create({ body }) : clanEventsApi.update({ params: { id }, body }),
    invalidates: [queryKeys.clanEvents.all],
    success: ({ id }) => (id === undefined ? 'events.modal.create_success' : 'events.modal.update_success'),
    failure: ({ id }, error) => {
      if (id !== undefined) return 'events.modal.update_error'
      const isRepeat = serverErrorCode(error) === ErrorCode.CLAN_EVENT_ALREADY_EXISTS
      return isRepeat ? 'events.modal.event_already_exists' : 'events.modal.create_error'
    },
  })
}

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
