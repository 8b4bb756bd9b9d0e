/*
 * Lays out the bots and, once there is at least one, the bound chats. It keeps no state: chats and
 * actions come from the chats object, which is also handed to the main bot's chip and to BindChat.
 */
import { useTranslation } from 'react-i18next'
import { Typography } from '@/components/Typography/Typography'
import type { useRecruitingBotStatus } from '@/hooks/useRecruitingBotStatus'
import { BindChat } from '../binding/BindChat'
import type { TelegramChatsState } from '../chats/useTelegramChats'
import { LastErrorAlert } from '../recruiting-bot/LastErrorAlert'
import { ChatChip } from './ChatChip'
import { MainBotChip } from './MainBotChip'
import { RecruitingBotChip } from './RecruitingBotChip'
import styles from './strip.module.css'

interface BotsAndChatsProps {
  chats: TelegramChatsState
  /**
   * When it is left out, neither the recruiting bot's chip nor its error appears.
   */
  recruiting?: ReturnType<typeof useRecruitingBotStatus>
}

/**
 * BindChat is drawn twice with the same chats object, as a button beside the heading and as codes
 * under the chips; without any chats neither is drawn here. Each chip's callbacks are already tied
 * to its own chat, so the chip passes on just the language chosen, and nothing to unbind.
 */
export function BotsAndChats({ chats, recruiting }: BotsAndChatsProps) {
  const { t } = useTranslation()
  return (
    <section className={styles.strip} aria-label={t('settings.telegram_bot_page.strip_label')}>
      <div className={styles.half}>
        <Typography tag="h2" type="xs-strong" color="tertiary" uppercase>
          {t('settings.telegram_bot_page.bots')}
        </Typography>
        <div className={styles.chips}>
          <MainBotChip chats={chats} />
          {recruiting && <RecruitingBotChip bot={recruiting.bot} hasSettings={recruiting.hasSettings} />}
        </div>
        <LastErrorAlert error={recruiting?.bot.lastError} />
      </div>
      {chats.chats.length > 0 && (
        <div className={styles.half}>
          <div className={styles.head}>
            <Typography tag="h2" type="xs-strong" color="tertiary" uppercase>
              {t('settings.telegram_bot_page.chats')}
            </Typography>
            <BindChat chats={chats} part="button" />
          </div>
          <div className={styles.chips}>
            {chats.chats.map((chat) => (
              <ChatChip
                key={chat.key}
                chat={chat}
                clanLanguage={chats.clanLanguage}
                onLanguage={(choice) => chats.setLanguage(chat, choice)}
                onUnbind={() => chats.unbind(chat)}
              />
            ))}
          </div>
          <BindChat chats={chats} part="codes" />
        </div>
      )}
    </section>
  )
}
