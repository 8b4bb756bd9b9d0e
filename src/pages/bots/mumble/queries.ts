import { queryOptions, useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { SocketEvent } from '@tarnwick/common'
import { useCallback } from 'react'
import { useTranslation } from 'react-i18next'
import { mumbleBotApi } from '@/api/mumbleBot'
import type { MumbleBotSetting, MumbleBotState } from '@/api/records/mumble'
import { useToast } from '@/components/Toast/useToast'
import { useBusEvent } from '@/hooks/useBusEvent'

export const mumbleSettingQuery = queryOptions({
  queryKey: ['mumble-bot-setting'],
  queryFn: () => mumbleBotApi.getSetting(),
})

const mumbleStateQuery = queryOptions({
  queryKey: ['mumble-bot-state'],
  queryFn: () => mumbleBotApi.getState(),
})

/** Fetched once, then kept current by the server's events. */
export function useMumbleState() {
  const client = useQueryClient()
  const { data, isLoading } = useQuery(mumbleStateQuery)
  const replace = useCallback(
    (state: MumbleBotState) => client.setQueryData(mumbleStateQuery.queryKey, state),
    [client],
  )
  useBusEvent(SocketEvent.MUMBLE_STATE, replace)

  const state: MumbleBotState = data ?? {}
  return { state, isLoading }
}

export function useMumbleSettingMutation() {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()

  const updateMutation = useMutation({
    mutationFn: (body: MumbleBotSetting) => mumbleBotApi.updateSetting({ body }),
    onSuccess: () => {
      void client.invalidateQueries({ queryKey: mumbleSettingQuery.queryKey })
      showToast('success', t('mumble_bot.save_success'))
    },
    onError: () => showToast('danger', t('mumble_bot.save_error')),
  })
  return { updateMutation }
}
