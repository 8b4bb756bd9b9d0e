import { SettingType } from '@tarnwick/common'
import { useIsMutating, useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { clanEventsApi } from '@/api/clanEvents'
import { invalidateKeys } from '@/api/invalidation'
import { settingsQuery } from '@/api/queries/settings'
import { queryKeys } from '@/api/queryKeys'
import type { ClanEventType, ClanEventTypeInput } from '@/api/records/event'
import { type EventTypeSchedule, findSetting } from '@/api/records/setting'
import { settingsApi } from '@/api/settings'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'

const UPDATE_KEY = ['update-event-type']

interface TypeUpdate {
  id: number
  body: Partial<ClanEventTypeInput>
  schedule?: EventTypeSchedule
}

export function useEventTypeMutations() {
  const { t } = useTranslation()
  const client = useQueryClient()
  const refreshTypes = () => invalidateKeys(client, [queryKeys.clanEventTypes])

  async function saveEventTypeSchedule(typeId: number, entry: EventTypeSchedule) {
    // The request replaces the schedule of every type, so it starts from what is stored now.
    const { data } = await client.fetchQuery({ ...settingsQuery, staleTime: 0 })
    const setting = findSetting(data, SettingType.EVENTS_CREATE_SCHEDULE)
    if (!setting) throw new Error('The clan has no schedule')
    const meta = { ...setting.meta, schedule: { ...setting.meta?.schedule, [typeId]: entry } }
    await settingsApi.update({ params: { id: setting.id }, body: { meta } })
    invalidateKeys(client, [settingsQuery.queryKey])
  }

  const createMutation = useMutationWithToast({
    mutationFn: (body: ClanEventTypeInput) => clanEventsApi.createType({ body }),
    onDone: refreshTypes,
    success: 'party_events.add_type_modal.success',
    failure: 'party_events.add_type_modal.error',
  })

  // A switch can be flipped while a save runs, and `isPending` would tell of the later one only.
  const isUpdating = useIsMutating({ mutationKey: UPDATE_KEY }) > 0
  const updateMutation = useMutationWithToast({
    mutationKey: UPDATE_KEY,
    scope: { id: 'update-event-type' },
    mutationFn: async ({ id, body, schedule }: TypeUpdate) => {
      await clanEventsApi.updateType({ params: { id }, body })
      // The type is stored whatever becomes of its schedule.
      refreshTypes()
      if (schedule) await saveEventTypeSchedule(id, schedule)
    },
    success: 'settings.event_types.update_success',
    failure: 'settings.event_types.update_error',
  })

  const deleteType = useConfirmAction({
    action: ({ id }: ClanEventType) => clanEventsApi.deleteType({ params: { id } }),
    refresh: refreshTypes,
    successMessage: t('party_events.manage_types.delete_success'),
    errorMessage: t('party_events.manage_types.delete_error'),
  })

  return { createMutation, updateMutation, isUpdating, deleteType }
}
