/*
 * Reads, saves and removes weekly reminders for a clan or a party alike. botOf turns the owner
 * into an API, its parameters and a cache key, so the rest need not tell the two apart. A change
 * goes to the server first, then into the cached list through show, and the key is invalidated as
 * well.
 */
import { queryOptions, useIsMutating, useQueryClient } from '@tanstack/react-query'
import { clanBotApi } from '@/api/clanBot'
import { applyAnswer } from '@/api/invalidation'
import { partyBotApi } from '@/api/partyBot'
import { readLatest } from '@/api/readLatest'
import type { ReminderInput, ReminderSchedule } from '@/api/records/telegram'
import type { FormSave } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { reminderOn, toFields, toSent } from './schedule'

/** Whose week of reminders it is. */
export type ReminderOwner = { scope: 'clan' } | { scope: 'party'; partyId: number }

function botOf(owner: ReminderOwner) {
  const params: Record<string, number> = owner.scope === 'party' ? { id: owner.partyId } : {}
  return owner.scope === 'party'
    ? { api: partyBotApi, params, queryKey: ['party-bot-reminder-schedules', owner.partyId] }
    : { api: clanBotApi, params, queryKey: ['clan-bot-reminder-schedules'] }
}

export function remindersQuery(owner: ReminderOwner) {
  const { api, params, queryKey } = botOf(owner)
  return queryOptions({ queryKey, queryFn: () => api.getReminderSchedules({ params }) })
}

/**
 * Carried by saves but not by removals, so useIsSavingReminder stays false while a reminder is
 * being removed.
 */
const SAVING = ['save-reminder']
export const useIsSavingReminder = () => useIsMutating({ mutationKey: SAVING }) > 0

export function useReminderMutations(owner: ReminderOwner, weekday: number) {
  const client = useQueryClient()
  const { api, params: ownerParams, queryKey } = botOf(owner)
  // For weekday 2, party 7 gives { id: 7, weekday: 2 } and the clan { weekday: 2 }.
  const params = { ...ownerParams, weekday }
  // Drops the weekday's entry and appends what it is given, so a call without arguments just
  // removes it. The new entry lands at the end, which does no harm as reminders are looked up by
  // weekday. A list that is not loaded yet stays undefined.
  const show = (...stored: ReminderSchedule[]) =>
    applyAnswer(
      client,
      remindersQuery(owner).queryKey,
      (list) => list && { data: [...list.data.filter((reminder) => reminder.weekday !== weekday), ...stored] },
    )

  // A removal waits for the save before it, which would otherwise store the reminder again.
  const scope = { id: [...queryKey, weekday].join() }

  const saving = useMutationWithToast({
    mutationKey: SAVING,
    scope,
    async mutationFn({ values, over }: FormSave<ReminderInput>) {
      const latest = await readLatest(values, remindersQuery(owner), ({ data }) => reminderOn(data, weekday))
      // The order matters: the edits go over the latest reminder, and toSent comes last because it
      // turns "unpin" off whenever the resulting reminder has no pin.
      const body = toSent(over(toFields(latest, values.unpinAfterEvent)))
      await api.updateReminderSchedule({ params, body })
      // Reached only once the server has accepted the update, so a failed save leaves the cached
      // list alone.
      await show({ weekday, ...body })
    },
    invalidates: [queryKey],
    success: 'settings.telegram_bot_unified.reminder_template_saved',
    failure: 'settings.telegram_bot_unified.reminder_template_save_error',
  })
  const removal = useMutationWithToast({
    scope,
    async mutationFn() {
      await api.deleteReminderSchedule({ params })
      await show()
    },
    invalidates: [queryKey],
    failure: 'settings.telegram_bot_unified.reminder_schedule_delete_error',
  })
  return { saving, removal }
}
