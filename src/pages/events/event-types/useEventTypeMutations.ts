/*
 * Bundles the server writes for event types: creating, switching, saving and deleting, each with
 * its success and failure texts. Switching and saving share the `UPDATE` options and so count
 * together in `isUpdating`. A save stores the type first and its schedule second, both times
 * laying the user's changes over stored values.
 */
import { SettingType } from '@tarnwick/common'
import { useIsMutating, useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { clanEventsApi } from '@/api/clanEvents'
import { invalidateKeys } from '@/api/invalidation'
import { settingsQuery } from '@/api/queries/settings'
import { queryKeys } from '@/api/queryKeys'
import { readLatest } from '@/api/readLatest'
import type { ClanEventType, ClanEventTypeInput } from '@/api/records/event'
import { saveSetting } from '@/api/saveSetting'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import type { FormSave } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { clanEventTypesQuery } from '@/hooks/useClanEventTypes'
import { latestOf } from '@/utils/records'
import { type EventTypeEntries, toEntries, toScheduleEntry, toTypeInput } from './eventTypeRules'

/** A type is switched and edited in one place, and the schedules of all types are written as a whole. */
const UPDATE = {
  mutationKey: ['update-event-type'],
  scope: { id: 'update-event-type' },
  success: 'settings.event_types.update_success',
  failure: 'settings.event_types.update_error',
} as const

interface TypeSave extends Pick<FormSave<EventTypeEntries>, 'over'> {
  type: ClanEventType
}

export function useEventTypeMutations() {
  const { t } = useTranslation()
  const client = useQueryClient()
  const refreshTypes = () => invalidateKeys(client, [queryKeys.clanEventTypes])

  const createMutation = useMutationWithToast({
    mutationFn: (body: ClanEventTypeInput) => clanEventsApi.createType({ body }),
    onDone: refreshTypes,
    success: 'party_events.add_type_modal.success',
    failure: 'party_events.add_type_modal.error',
  })

  // Sends `isActive` alone, so the other fields are not part of the request. TanStack Query runs
  // mutations with the same scope id one after another, so a switch flipped during a save waits
  // for it.
  const switchMutation = useMutationWithToast({
    ...UPDATE,
    mutationFn: ({ id, isActive }: Pick<ClanEventType, 'id' | 'isActive'>) =>
      clanEventsApi.updateType({ params: { id }, body: { isActive } }),
    onDone: refreshTypes,
  })

  // A switch can be flipped while a save runs.
  const isUpdating = useIsMutating({ mutationKey: UPDATE.mutationKey }) > 0
  const saveMutation = useMutationWithToast({
    ...UPDATE,
    async mutationFn({ type, over }: TypeSave) {
      // The `type` from the list may be outdated by now, so the changes are laid over a newer
      // reading.
      const latest = await readLatest(type, clanEventTypesQuery, ({ data }) => latestOf(data, type))
      // No schedule is passed to `toEntries` here, which is harmless because `toTypeInput` reads
      // neither day nor time.
      await clanEventsApi.updateType({ params: { id: type.id }, body: toTypeInput(over(toEntries(latest)), latest) })
      // The type is stored whatever becomes of its schedule.
      refreshTypes()
      await saveSetting(SettingType.EVENTS_CREATE_SCHEDULE, (stored) => {
        const schedule = stored?.schedule ?? {}
        // `over` runs a second time, now with the stored schedule beneath it, so that a day or
        // time the user left alone can come from there. With entries for types 3 and 7 stored,
        // saving 7 copies 3 unchanged and replaces 7.
        const entries = over(toEntries(latest, schedule[type.id]))
        return { schedule: { ...schedule, [type.id]: toScheduleEntry(entries) } }
      })
    },
    invalidates: [settingsQuery.queryKey],
  })

  const deleteType = useConfirmAction({
    action: ({ id }: ClanEventType) => clanEventsApi.deleteType({ params: { id } }),
    refresh: refreshTypes,
    successMessage: t('party_events.manage_types.delete_success'),
    errorMessage: t('party_events.manage_types.delete_error'),
  })

  return { createMutation, switchMutation, saveMutation, isUpdating, deleteType }
}
