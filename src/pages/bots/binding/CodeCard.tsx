/*
 * Shows one binding code as a full bot command that can be copied, with the time it has left.
 * `useNow` drives the countdown, and `remainingCodeMs` turns the expiry into milliseconds. At zero
 * the progress bar gives way to a notice with a button that calls `onRenew`; the new code then
 * comes from the parent through the props.
 */
import { useTranslation } from 'react-i18next'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconCopy } from '@/components/icons/IconCopy'
import { IconHourglass } from '@/components/icons/IconHourglass'
import { Progress } from '@/components/Progress/Progress'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import { useCopyText } from '@/components/Toast/useCopyText'
import { useNow } from '@/hooks/useNow'
import { cx } from '@/utils/cx'
import { formatCountdown } from '@/utils/formatCountdown'
import { singleClick } from '@/utils/singleClick'
import type { BindingScope } from '../chats/chatList'
import { BIND_CODE_LIFETIME_MS, BIND_COMMAND, remainingCodeMs } from './bindCode'
import styles from './binding.module.css'

interface CodeCardProps {
  scope: BindingScope
  code: string
  /**
   * The progress bar is scaled to `BIND_CODE_LIFETIME_MS`, not to this code's real lifetime. With
   * 150 seconds left of five minutes it stands at 50, and a longer remainder is capped at 100.
   */
  expiresAt?: string
  onRenew: () => void
  /**
   * Blocks the renew button while a request is running.
   */
  isRenewing: boolean
}

export function CodeCard({ scope, code, expiresAt, onRenew, isRenewing }: CodeCardProps) {
  const { t } = useTranslation()
  const copyText = useCopyText()
  // The ticking clock makes the card expire on screen without any answer from the server.
  const now = useNow(1000)

  // Never below zero, so the checks for exactly 0 and for more than 0 cover every case.
  const remaining = remainingCodeMs(expiresAt, now)
  // Serves both as the visible text and as the label of the progress bar.
  const validFor = t('settings.telegram_bot_page.code_valid_for', { time: formatCountdown(remaining) })

  return (
    // It may lie within a notice that is read out whenever it changes, and the remaining time does so every second.
    <div aria-live="off" className={styles.card}>
      <Typography type="xs-strong" color="tertiary" uppercase>
        {t(`settings.telegram_bot_page.code_for_${scope}`)}
      </Typography>
      <div className={styles.command}>
        <code role="alert" className={cx(remaining === 0 && styles.expired)}>
          <span>{BIND_COMMAND}</span>
          {code}
        </code>
        <IconButton
          size="s"
          variant="ghost"
          icon={<IconCopy />}
          aria-label={t('common.copy')}
          onClick={() => copyText(BIND_COMMAND + code)}
        />
      </div>
      <Typography type="xs-body" color="secondary">
        {t(`settings.${scope}_telegram_bot.code_hint`)}
      </Typography>
      {remaining > 0 ? (
        <>
          <Typography type="xs-midi" color="secondary" className={styles.validity}>
            <IconHourglass size={14} aria-hidden />
            {validFor}
          </Typography>
          <Progress
            value={Math.min(100, Math.round((remaining / BIND_CODE_LIFETIME_MS) * 100))}
            aria-label={validFor}
          />
        </>
      ) : (
        <div role="alert" className={styles.validity}>
          <Typography type="xs-midi" color="warning">
            {t('settings.telegram_bot_page.code_expired')}
          </Typography>
          <TextButton size="s" disabled={isRenewing} onClick={singleClick(onRenew)}>
            {t('settings.telegram_bot_page.code_renew')}
          </TextButton>
        </div>
      )}
    </div>
  )
}
