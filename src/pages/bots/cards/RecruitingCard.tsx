/*
 * Ties the recruiting flag to a message card for the clan scope alone, since listChats gives
 * notifyRecruiting to clan chats and not to the party's chat.
 */
import { useTranslation } from 'react-i18next'
import { IconHuntingHorn } from '@/components/icons/IconHuntingHorn'
import type { TelegramChatsState } from '../chats/useTelegramChats'
import { MessageCard } from './MessageCard'

export function RecruitingCard({ chats }: { chats: TelegramChatsState }) {
  const { t } = useTranslation()
  return (
    <MessageCard
      chats={chats}
      id="recruiting"
      icon={<IconHuntingHorn />}
      title={t('settings.telegram_bot_page.recruiting_title')}
      when={t('settings.telegram_bot_page.recruiting_when')}
      field="notifyRecruiting"
      scopes={['clan']}
    />
  )
}
