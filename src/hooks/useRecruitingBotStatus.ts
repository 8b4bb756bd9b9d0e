import { BotLanguage, SettingType } from '@tarnwick/common'
import { useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { settingsQuery } from '@/api/queries/settings'
import { queryKeys } from '@/api/queryKeys'
import type { RecruitingBotSettings } from '@/api/records/recruiting'
import { findSetting } from '@/api/records/setting'
import { recruitingApi } from '@/api/recruiting'

/** The recruitment bot as its own settings describe it, with the clan's setting standing in for what they lack. */
export function useRecruitingBotStatus(enabled: boolean) {
  const own = useQuery({
    queryKey: queryKeys.recruiting.botSettings,
    queryFn: () => recruitingApi.getBotSettings(),
    enabled,
  })
  const clan = useQuery({ ...settingsQuery, enabled })

  const bot = useMemo((): RecruitingBotSettings => {
    const fallback = findSetting(clan.data?.data, SettingType.TG_RECRUITMENT_BOT)?.meta
    return {
      botUsername: own.data?.botUsername || fallback?.botUsername || null,
      isActive: own.data?.isActive ?? fallback?.isActive ?? false,
      lastError: own.data?.lastError ?? null,
      language: own.data?.language ?? BotLanguage.UK,
      isOpen: own.data?.isOpen ?? true,
    }
  }, [own.data, clan.data])

  const hasSettings = own.data !== undefined
  return {
    bot,
    isLoading: own.isLoading || clan.isLoading,
    hasSettings,
    /** False when both reads failed: `bot` then looks like a missing one. */
    isKnown: hasSettings || clan.data !== undefined,
  }
}
