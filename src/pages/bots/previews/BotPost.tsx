import { useQuery } from '@tanstack/react-query'
import type { BotLanguage } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { loadTranslator } from '@/locales/i18n'
import { lowerCase } from '@/utils/text'
import { TelegramMessageFrame } from './TelegramMessageFrame'

interface BotPostProps {
  language: BotLanguage
  isLoading: boolean
  /** Gets the translator of the chat's language. */
  children: (t: TFunction) => ReactNode
}

/** Holds a post back until both its data and its language have loaded, so it never flashes in the interface's. */
export function BotPost({ language, isLoading, children }: BotPostProps) {
  const { t: interfaceTranslator } = useTranslation()
  const translator = useQuery({
    queryKey: ['bot-post-translator', language],
    queryFn: () => loadTranslator(lowerCase(language)),
    staleTime: Infinity,
    retry: false,
    meta: { isOptional: true },
  })
  const t = translator.data ?? interfaceTranslator

  return (
    <TelegramMessageFrame
      subtitle={translator.isLoading ? '' : t('settings.telegram_bot_unified.drop_split_preview_bot_subtitle')}
    >
      {isLoading || translator.isLoading ? <Skeleton width="100%" height={120} /> : children(t)}
    </TelegramMessageFrame>
  )
}
