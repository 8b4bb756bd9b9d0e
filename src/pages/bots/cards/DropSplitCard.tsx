/*
 * Sets up the card for posts about published drop splits, switched per chat by the
 * `notifyDropSplitPublished` flag. It supplies the texts, the scopes and a preview for each scope,
 * and leaves the rest to `NotificationCardSetup`.
 */
import { Feature } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { IconCoins } from '@/components/icons/IconCoins'
import { useFeatureEnabled } from '@/hooks/useFeatureEnabled'
import { scopesWhere } from '../chats/chatList'
import type { TelegramChatsState } from '../chats/useTelegramChats'
import { TelegramClanDropSplitPreview } from '../previews/TelegramClanDropSplitPreview'
import { TelegramDropSplitPreview } from '../previews/TelegramDropSplitPreview'
import { NotificationCardSetup } from './NotificationCardSetup'

export function DropSplitCard({ chats }: { chats: TelegramChatsState }) {
  const { t } = useTranslation()
  const hasDropSplitting = useFeatureEnabled(Feature.DROP_SPLITTING)
  const { showClan, party } = chats
  // Comes after the hooks, which must run in the same order on each render.
  if (!hasDropSplitting) return null

  // The party is offered only when one is known. `render` still checks it, because the type of
  // `party` allows `undefined` there.
  return (
    <NotificationCardSetup
      chats={chats}
      id="drop-split"
      icon={<IconCoins />}
      title={t('settings.telegram_bot_page.drop_title')}
      when={t('settings.telegram_bot_page.drop_when')}
      field="notifyDropSplitPublished"
      scopes={scopesWhere({ clan: showClan, party: party !== undefined })}
      render={(scope, language) =>
        scope === 'clan' ? (
          <TelegramClanDropSplitPreview language={language} />
        ) : (
          party && <TelegramDropSplitPreview party={party} language={language} />
        )
      }
    />
  )
}
