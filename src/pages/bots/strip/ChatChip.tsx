/*
 * Draws one Telegram chat as a chip whose menu sets the chat's language or unbinds it. A chat
 * either follows the clan or keeps a language of its own, and that flag decides which language
 * item is ticked and how the line under the title ends. Language choices go straight to the
 * parent, while unbinding is requested through the confirm modal.
 */
import type { BotLanguage } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { IconLogout } from '@/components/icons/IconLogout'
import type { MenuItemData } from '@/components/Menu/Menu'
import { ChatAvatar } from '../chats/ChatAvatar'
import type { LanguageChoice, TelegramChat } from '../chats/chatList'
import { LanguageFlag, languageItems, languageName, LanguageNote } from './languages'
import { StripChip } from './StripChip'

interface ChatChipProps {
  chat: TelegramChat
  clanLanguage: BotLanguage | null
  onLanguage: (choice: LanguageChoice) => void
  onUnbind: () => Promise<unknown>
}

export function ChatChip({ chat, clanLanguage, onLanguage, onUnbind }: ChatChipProps) {
  const { t } = useTranslation()
  const unbinding = useConfirmAction({ action: onUnbind })
  // With no clan language the chat's own stands in, so the follow-the-clan item still has a flag
  // and a name to show.
  const followedLanguage = clanLanguage ?? chat.language

  // While the chat follows the clan, languageItems gets null and ticks no single language, which
  // leaves the tick on the clan item alone.
  const items: MenuItemData[] = [
    {
      label: t('settings.telegram_bot_page.chat_language'),
      startIcon: <LanguageFlag language={chat.language} />,
      children: [
        {
          label: t('settings.telegram_bot_page.language_as_clan', { language: languageName(followedLanguage, t) }),
          startIcon: <LanguageFlag language={followedLanguage} />,
          selected: chat.followsClan,
          onClick: () => onLanguage('CLAN'),
        },
        ...languageItems(chat.followsClan ? null : chat.language, onLanguage, t),
      ],
    },
    { label: t('settings.telegram_bot_page.unbind'), startIcon: <IconLogout />, onClick: () => unbinding.request() },
  ]

  // The clan suffix needs a clan language as well as the flag: a following chat with clanLanguage
  // null shows just its language.
  return (
    <>
      <StripChip
        avatar={<ChatAvatar chat={chat} />}
        title={chat.title}
        menu={{ label: t('settings.telegram_bot_page.chat_menu', { chat: chat.title }), items }}
      >
        {t(`settings.telegram_bot_page.mark_${chat.scope}`)}
        {chat.topicName && ` · #${chat.topicName}`}
        <LanguageNote language={chat.language} asClan={chat.followsClan && clanLanguage !== null} />
      </StripChip>
      <ConfirmModal
        {...unbinding.modalProps}
        variant="danger"
        title={t(`settings.${chat.scope}_telegram_bot.unbind_title`)}
        message={t(`settings.${chat.scope}_telegram_bot.unbind_message`, { chatTitle: chat.title })}
        confirmLabel={t('common.actions.confirm')}
      />
    </>
  )
}
