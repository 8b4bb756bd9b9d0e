/*
 * Draws the recruiting bot's chip and owns the panel that its token item opens. The bot record
 * comes in as a prop, and the status line, title, avatar and menu are all derived from it.
 * Language and open or closed changes share one mutation, which calls the server, then updates the
 * cached settings under queryKey and names that key for invalidation.
 */
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { applyAnswer } from '@/api/invalidation'
import { queryKeys } from '@/api/queryKeys'
import type { RecruitingBotSettings } from '@/api/records/recruiting'
import { recruitingApi } from '@/api/recruiting'
import { IconLock } from '@/components/icons/IconLock'
import { IconTelegram } from '@/components/icons/IconTelegram'
import { IconUnlock } from '@/components/icons/IconUnlock'
import type { MenuItemData } from '@/components/Menu/Menu'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { RecruitingBotPanel } from '../recruiting-bot/RecruitingBotPanel'
import { BotAvatar } from './BotAvatar'
import { LanguageFlag, languageItems, LanguageNote } from './languages'
import { StripChip } from './StripChip'

const queryKey = queryKeys.recruiting.botSettings

/**
 * The order of the checks matters: a missing username wins over everything, then an error or
 * inactivity hides whether recruiting is open. A bot with isOpen true and a lastError therefore
 * reads as inactive.
 */
function statusKey({ botUsername, lastError, isActive, isOpen }: RecruitingBotSettings) {
  if (!botUsername) return 'recruiting_bot.not_connected'
  if (lastError || !isActive) return 'settings.bot_inactive'
  return isOpen ? 'settings.telegram_bot_page.recruiting_open' : 'settings.telegram_bot_page.recruiting_closed'
}

export function RecruitingBotChip({ bot, hasSettings }: { bot: RecruitingBotSettings; hasSettings: boolean }) {
  const { t } = useTranslation()
  const client = useQueryClient()
  const [isPanelOpen, setPanelOpen] = useState(false)
  // The shared scope id is how TanStack Query runs mutations one after another, so that two quick
  // menu choices do not overlap.
  const { mutate: save } = useMutationWithToast({
    scope: { id: 'recruiting-bot-settings' },
    // The body holds just the changed field. Since the server call is awaited first, a failed save
    // throws before the cache is touched.
    async mutationFn(body: Partial<Pick<RecruitingBotSettings, 'language' | 'isOpen'>>) {
      await recruitingApi.updateBotSettings({ body })
      // Lays the change over the cached settings: { isOpen: false } replaces that field and keeps
      // the language. With nothing cached the updater gives back undefined instead of a record
      // made of the body alone.
      await applyAnswer(client, queryKey, (settings?: RecruitingBotSettings) => settings && { ...settings, ...body })
    },
    invalidates: [queryKey],
    failure: 'recruiting_bot.toast.save_error',
  })

  const isConnected = Boolean(bot.botUsername)
  // Without both conditions the menu shrinks to the token item and the language note is dropped.
  const isAdjustable = isConnected && hasSettings
  const settingItems: MenuItemData[] = [
    {
      label: t('settings.telegram_bot_page.recruiting_language'),
      startIcon: <LanguageFlag language={bot.language} />,
      children: languageItems(bot.language, (language) => save({ language }), t),
    },
    {
      label: t(
        bot.isOpen ? 'settings.telegram_bot_page.recruiting_close' : 'settings.telegram_bot_page.recruiting_reopen',
      ),
      startIcon: bot.isOpen ? <IconLock /> : <IconUnlock />,
      // Sends the opposite of the value last rendered, matching the label and icon, which are
      // chosen from the same flag.
      onClick: () => save({ isOpen: !bot.isOpen }),
    },
  ]
  const tokenItem: MenuItemData = {
    label: t(isConnected ? 'recruiting_bot.change_token' : 'recruiting.empty.connect_bot'),
    startIcon: <IconTelegram />,
    onClick: () => setPanelOpen(true),
  }

  return (
    <>
      <StripChip
        avatar={
          <BotAvatar
            kind="recruiting"
            name={bot.botUsername || 'R'}
            load={recruitingApi.getBotAvatar}
            enabled={isConnected}
          />
        }
        title={isConnected ? `@${bot.botUsername}` : t('settings.telegram_bot_page.recruiting_bot')}
        lineColor={isConnected && bot.isActive ? 'tertiary' : 'secondary'}
        menu={{
          label: t('settings.telegram_bot_page.recruiting_menu'),
          items: isAdjustable ? [...settingItems, tokenItem] : [tokenItem],
        }}
      >
        {t(statusKey(bot))}
        {isAdjustable && <LanguageNote language={bot.language} />}
      </StripChip>
      <RecruitingBotPanel open={isPanelOpen} onClose={() => setPanelOpen(false)} />
    </>
  )
}
