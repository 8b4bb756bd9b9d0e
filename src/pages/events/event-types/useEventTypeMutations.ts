import { useIsMutating, useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { clanEventsApi } from '@/api/clanEvents'
import { invalidateKeys } from '@/api/invalidation'
import { queryKeys } from '@/api/queryKeys'
import type { ClanEventType, ClanEventTypeInput } from '@/api/records/event'
import type { ClanSetting, EventTypeSchedule } from '@/api/records/setting'
import { settingsApi } from '@/api/settings'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'

export type ScheduleSetting = ClanSetting<'EVENTS_CREATE_SCHEDULE'>

const UPDATE_KEY = ['update-event-type']

interface TypeUpdate {
  id: number
  body: Partial<ClanEventTypeInput>
  schedule?: EventTypeSchedule
}

interface EventTypeMutationOptions {
  setting: ScheduleSetting
  /** The schedule was written. The save stays busy until the returned promise settles. */
  onSuccess: () => Promise<unknown>
  onCreatingChange: (isCreating: boolean) => void
  collapse: (typeId: number) => void
}

export function useEventTypeMutations({ setting, onSuccess, onCreatingChange, collapse }: EventTypeMutationOptions) {
  const { t } = useTranslation()
  const client = useQueryClient()
  const refreshTypes = () => invalidateKeys(client, [queryKeys.clanEventTypes])

  async function saveEventTypeSchedule(typeId: number, entry: EventTypeSchedule) {
    const meta = { ...setting.meta, schedule: { ...setting.meta?.schedule, [typeId]: entry } }
    await settingsApi.update({ params: { id: setting.id }, body: { meta } })
    // The next save sends the whole schedule back, so it must start from this one.
    await onSuccess()
  }

  const createMutation = useMutationWithToast({
    mutationFn: (body: ClanEventTypeInput) => clanEventsApi.createType({ body }),
    onDone: () => {
      refreshTypes()
      onCreatingChange(false)
    },
    success: 'party_events.add_type_modal.success',
    failure: 'party_events.add_type_modal.error',
  })

  // A switch can be flipped while a save runs, and `isPending` would tell of the later one only.
  const isUpdating = useIsMutating({ mutationKey: UPDATE_KEY }) > 0
  const updateMutation = useMutationWithToast({
    mutationKey: UPDATE_KEY,
    mutationFn: async ({ id, body, schedule }: TypeUpdate) => {
      await clanEventsApi.updateType({ params: { id }, body })
      // The type is stored whatever becomes of its schedule.
      refreshTypes()
      if (schedule) await saveEventTypeSchedule(id, schedule)
    },
    onDone: (_, { id }) => collapse(id),
    success: 'settings.event_types.update_success',
    failure: 'settings.event_types.update_error',
  })

  const deleteType = useConfirmAction({
    action: ({ id }: ClanEventType) => clanEventsApi.deleteType({ params: { id } }),
    onSuccess: (_, { id }) => {
      refreshTypes()
      collapse(id)
    },
    successMessage: t('party_events.manage_types.delete_success'),
    errorMessage: t('party_events.manage_types.delete_error'),
  })

  return { createMutation, updateMutation, isUpdating, deleteType }
}
