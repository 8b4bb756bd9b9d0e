import { queryOptions, useQueryClient } from '@tanstack/react-query'
import { clanBotApi } from '@/api/clanBot'
import { applyAnswer } from '@/api/invalidation'
import { partyBotApi } from '@/api/partyBot'
import type { ReminderInput, ReminderSchedule } from '@/api/records/telegram'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'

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

export function useReminderMutations(owner: ReminderOwner, weekday: number) {
  const client = useQueryClient()
  const { api, params: ownerParams, queryKey } = botOf(owner)
  const params = { ...ownerParams, weekday }
  const show = (...stored: ReminderSchedule[]) =>
    applyAnswer(
      client,
      remindersQuery(owner).queryKey,
      (list) => list && { data: [...list.data.filter((reminder) => reminder.weekday !== weekday), ...stored] },
    )

  const saving = useMutationWithToast({
    async mutationFn(body: ReminderInput) {
      await api.updateReminderSchedule({ params, body })
      await show({ weekday, ...body })
    },
    invalidates: [queryKey],
    success: 'settings.telegram_bot_unified.reminder_template_saved',
    failure: 'settings.telegram_bot_unified.reminder_template_save_error',
  })
  const removal = useMutationWithToast({
    async mutationFn() {
      await api.deleteReminderSchedule({ params })
      await show()
    },
    invalidates: [queryKey],
    failure: 'settings.telegram_bot_unified.reminder_schedule_delete_error',
  })
  return { saving, removal }
}
