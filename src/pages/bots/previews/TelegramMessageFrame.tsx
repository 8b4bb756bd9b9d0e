/*
 * Draws the look of a chat message around its children: a header with the bot's picture and name,
 * and a bubble that closes with a time.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { LOGO_URL } from '@/utils/assets'
import styles from './TelegramMessageFrame.module.css'

const BOT_NAME = 'Tarnwick'

export function TelegramMessageFrame({ subtitle, children }: { subtitle: string; children: ReactNode }) {
  // Gives the interface's language, so the time label does not follow the chat's language as the
  // subtitle and children may.
  const { t } = useTranslation()
  // The picture has an empty alt because the name stands right beside it.
  return (
    <div className={styles.frame}>
      <div className={styles.header}>
        <img src={LOGO_URL} alt="" className={styles.avatar} />
        <div>
          <strong>{BOT_NAME}</strong>
          <div className={styles.faint}>{subtitle}</div>
        </div>
      </div>
      <div className={styles.bubble}>
        <strong className={styles.author}>{BOT_NAME}</strong>
        {children}
        <span className={styles.time}>{t('settings.telegram_bot_unified.preview_now')}</span>
      </div>
    </div>
  )
}
