/*
 * Draws the main bot's chip, with the clan's language under its title once one is known. The menu
 * that changes this language is passed on when showClan is set; otherwise the chip is static.
 */
import { useTranslation } from 'react-i18next'
import { clanBotApi } from '@/api/clanBot'
import type { TelegramChatsState } from '../chats/useTelegramChats'
import { BotAvatar } from './BotAvatar'
import { LanguageFlag, languageItems, LanguageNote } from './languages'
import { StripChip } from './StripChip'

export function MainBotChip({ chats: { showClan, clanLanguage, setClanLanguage } }: { chats: TelegramChatsState }) {
  const { t } = useTranslation()
  // A null clanLanguage leaves the item without a flag and ticks none of its children, yet a
  // language can still be chosen.
  const languageItem = {
    label: t('settings.telegram_bot_page.clan_language'),
    startIcon: clanLanguage && <LanguageFlag language={clanLanguage} />,
    children: languageItems(clanLanguage, setClanLanguage, t),
  }

  return (
    <StripChip
      avatar={<BotAvatar kind="tarnwick" name="Tarnwick" load={clanBotApi.getBotAvatar} />}
      title={t('settings.telegram_bot_page.bot_main_title')}
      menu={showClan ? { label: t('settings.telegram_bot_page.main_bot_menu'), items: [languageItem] } : undefined}
    >
      {t('settings.telegram_bot_page.bot_main_sub')}
      {clanLanguage && <LanguageNote language={clanLanguage} />}
    </StripChip>
  )
}
