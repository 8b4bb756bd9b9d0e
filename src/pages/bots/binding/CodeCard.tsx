import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconCopy } from '@/components/icons/IconCopy'
import { IconHourglass } from '@/components/icons/IconHourglass'
import { Progress } from '@/components/Progress/Progress'
import { TextButton } from '@/components/TextButton/TextButton'
import { useToast } from '@/components/Toast/useToast'
import { Typography } from '@/components/Typography/Typography'
import { copyToClipboard } from '@/utils/copyToClipboard'
import { cx } from '@/utils/cx'
import type { BindingScope } from '../chats/chatList'
import { BIND_CODE_LIFETIME_MS, BIND_COMMAND, formatCountdown, remainingCodeMs } from './bindCode'
import styles from './binding.module.css'

interface CodeCardProps {
  scope: BindingScope
  code: string
  expiresAt?: string
  onRenew: () => void
  isRenewing: boolean
}

export function CodeCard({ scope, code, expiresAt, onRenew, isRenewing }: CodeCardProps) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const [now, setNow] = useState(Date.now)
  useEffect(() => {
    const clock = setInterval(() => setNow(Date.now()), 1000)
    return () => clearInterval(clock)
  }, [])

  const remaining = remainingCodeMs(expiresAt, now)
  const validFor = t('settings.telegram_bot_page.code_valid_for', { time: formatCountdown(remaining) })

  const copy = () =>
    copyToClipboard(BIND_COMMAND + code).then(
      () => showToast('success', t('common.copied')),
      () => showToast('danger', t('common.copy_failed')),
    )

  return (
    <div className={styles.card}>
      <Typography type="xs-strong" color="tertiary" uppercase>
        {t(`settings.telegram_bot_page.code_for_${scope}`)}
      </Typography>
      <div className={styles.command}>
        <code className={cx(remaining === 0 && styles.expired)}>
          <span>{BIND_COMMAND}</span>
          {code}
        </code>
        <IconButton
          size="s"
          variant="ghost"
          icon={<IconCopy />}
          aria-label={t('common.copy')}
          onClick={() => void copy()}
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
        <div className={styles.validity}>
          <Typography type="xs-midi" color="warning">
            {t('settings.telegram_bot_page.code_expired')}
          </Typography>
          <TextButton size="s" disabled={isRenewing} onClick={onRenew}>
            {t('settings.telegram_bot_page.code_renew')}
          </TextButton>
        </div>
      )}
    </div>
  )
}
