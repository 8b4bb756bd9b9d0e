/*
 * Explains in a tooltip, opened from a small text button, how to bind a chat step by step.
 */
import { useTranslation } from 'react-i18next'
import { IconInfo } from '@/components/icons/IconInfo'
import { TextButton } from '@/components/TextButton/TextButton'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import { Typography } from '@/components/Typography/Typography'
import styles from './binding.module.css'

/**
 * The order here is the numbering on screen. Each name completes a `step_` translation key, so a
 * new step needs a text of its own.
 */
const STEPS = ['add', 'admin', 'code', 'done'] as const

export function BindGuide({ botUsername }: { botUsername: string | null }) {
  const { t } = useTranslation()
  // Without a username the steps use a translated general wording for the bot.
  const bot = botUsername ? `@${botUsername}` : t('settings.telegram_bot_page.guide.the_bot')
  const guide = (
    <>
      <Typography type="s-strong">{t('settings.telegram_bot_page.guide.title')}</Typography>
      <ol className={styles.steps}>
        {STEPS.map((step) => (
          <li key={step}>{t(`settings.telegram_bot_page.guide.step_${step}`, { bot })}</li>
        ))}
      </ol>
    </>
  )

  return (
    <Tooltip content={guide} position="bottom">
      <TextButton size="s" startIcon={<IconInfo />}>
        {t('settings.telegram_bot_page.guide.open')}
      </TextButton>
    </Tooltip>
  )
}
