import { queryOptions, useMutation, useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { clanBotApi } from '@/api/clanBot'
import { partyBotApi } from '@/api/partyBot'
import type { ReminderInput } from '@/api/records/telegram'
import { useToast } from '@/components/Toast/useToast'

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
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()
  const { api, params: ownerParams, queryKey } = botOf(owner)
  const params = { ...ownerParams, weekday }
  const refresh = () => client.invalidateQueries({ queryKey })

  const saving = useMutation({
    mutationFn: (body: ReminderInput) => api.updateReminderSchedule({ params, body }),
    onSuccess: () => {
      showToast('success', t('settings.telegram_bot_unified.reminder_template_saved'))
      return refresh()
    },
    onError: () => showToast('danger', t('settings.telegram_bot_unified.reminder_template_save_error')),
  })
  const removal = useMutation({
    mutationFn: () => api.deleteReminderSchedule({ params }),
    onSuccess: refresh,
    onError: () => showToast('danger', t('settings.telegram_bot_unified.reminder_schedule_delete_error')),
  })
  return { saving, removal }
}
