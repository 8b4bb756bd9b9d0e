/*
 * Holds the bot's stored setting and its live state as two separate cached queries. The state is
 * fetched and then replaced whole whenever a socket event brings a new one. The setting is changed
 * through a mutation that builds on the latest stored version and then invalidates the cached one.
 */
import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query'
import { SocketEvent } from '@tarnwick/common'
import { useCallback } from 'react'
import { mumbleBotApi } from '@/api/mumbleBot'
import { readLatest } from '@/api/readLatest'
import type { MumbleBotSetting, MumbleBotState } from '@/api/records/mumble'
import type { FormSave } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { useBusEvent } from '@/hooks/useBusEvent'
import { toSettingForm } from './settingForm'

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
  // Writes under the same key that useQuery reads, so an event redraws the components that use the
  // state.
  const replace = useCallback(
    (state: MumbleBotState) => client.setQueryData(mumbleStateQuery.queryKey, state),
    [client],
  )
  useBusEvent(SocketEvent.MUMBLE_STATE, replace)

  // Until the first answer arrives, or if it fails, readers get an empty state and need no check
  // for undefined.
  const state: MumbleBotState = data ?? {}
  return { state, isLoading }
}

export function useMumbleSettingMutation() {
  const updateMutation = useMutationWithToast({
    async mutationFn({ values, over }: FormSave<MumbleBotSetting>) {
      const known: Partial<MumbleBotSetting> = values
      // The edits go over a setting obtained at the time of saving, with its gaps filled by
      // toSettingForm, and not straight over the values the form started from.
      const latest = await readLatest(known, mumbleSettingQuery, ({ meta }) => meta ?? undefined)
      await mumbleBotApi.updateSetting({ body: over(toSettingForm(latest)) })
    },
    invalidates: [mumbleSettingQuery.queryKey],
    success: 'mumble_bot.save_success',
    failure: 'mumble_bot.save_error',
  })
  return { updateMutation }
}
