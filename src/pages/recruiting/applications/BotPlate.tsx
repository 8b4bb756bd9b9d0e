/*
 * Shows the recruiting bot's name and condition on a button that leads to its settings. The
 * condition is worked out by botPlateState, and its result picks the lamp colour and the text from
 * one table. The same text is used on the plate and in the button's label.
 */
import { useTranslation } from 'react-i18next'
import type { RecruitingBotSettings } from '@/api/records/recruiting'
import { IconSettings } from '@/components/icons/IconSettings'
import { IconTelegram } from '@/components/icons/IconTelegram'
import { Status, type StatusColor } from '@/components/Status/Status'
import { Typography } from '@/components/Typography/Typography'
import type { MessageKey } from '@/locales/i18n'
import { cx } from '@/utils/cx'
import { telegramHandle } from '../entries/applicant'
import styles from './BotPlate.module.css'
import { botPlateState, type BotPlateState } from './botPlateState'

/**
 * The Record check makes a new state without a look a type error, and "as const" keeps each text
 * key literal for the typed translations.
 */
const LOOKS = {
  missing: { lamp: 'accent', textKey: 'recruiting.bot.connect' },
  down: { lamp: 'warning', textKey: 'recruiting.bot.down' },
  closed: { lamp: 'default', textKey: 'recruiting.bot.closed' },
  open: { lamp: 'success', textKey: 'recruiting.bot.open' },
} as const satisfies Record<BotPlateState, { lamp: StatusColor; textKey: MessageKey }>

interface BotPlateProps {
  bot: RecruitingBotSettings
  /**
   * Says whether isOpen may be relied on; when false, a closed recruitment is not reported as
   * closed.
   */
  hasSettings: boolean
  onOpen: () => void
}

export function BotPlate({ bot, hasSettings, onOpen }: BotPlateProps) {
  const { t } = useTranslation()
  // A "missing" state and the "no bot" text below both follow from an empty botUsername, so they
  // appear together.
  const state = botPlateState(bot, hasSettings)
  const { lamp, textKey } = LOOKS[state]

  return (
    <button
      type="button"
      className={cx(styles.plate, state === 'missing' && styles.missing)}
      aria-label={t('recruiting.bot.open_settings', { state: t(textKey) })}
      onClick={onOpen}
    >
      <IconTelegram size={20} className={styles.telegram} aria-hidden />
      <span className={styles.text}>
        <Typography type="s-strong" color="primary" truncate>
          {bot.botUsername ? telegramHandle(bot.botUsername) : t('recruiting.bot.no_bot')}
        </Typography>
        <span className={styles.state}>
          <Status dot color={lamp} />
          {t(textKey)}
        </span>
      </span>
      <IconSettings size={16} aria-hidden />
    </button>
  )
}
