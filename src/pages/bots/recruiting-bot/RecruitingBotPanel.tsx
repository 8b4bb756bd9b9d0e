/*
 * A side panel that shows which recruiting bot is connected and takes a new token for it. The
 * upper part reads the bot from useRecruitingBotStatus; the form below holds just the token, which
 * starts out empty and is never filled from the stored settings. Submitting trims the token and
 * passes it to connectBot, and a success invalidates the queries that depend on the bot.
 */
import { SettingType } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { queryKeys } from '@/api/queryKeys'
import { settingsApi } from '@/api/settings'
import { Alert } from '@/components/Alert/Alert'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormSideModal } from '@/components/form/FormSideModal'
import { required, trimmed } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import { IconExternalLink } from '@/components/icons/IconExternalLink'
import { IconRobot } from '@/components/icons/IconRobot'
import { IconTelegram } from '@/components/icons/IconTelegram'
import { Status } from '@/components/Status/Status'
import { TextButton } from '@/components/TextButton/TextButton'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { Typography } from '@/components/Typography/Typography'
import { useRecruitingBotStatus } from '@/hooks/useRecruitingBotStatus'
import { openLinkOutside } from '@/store/openLinkOutside'
import { botAvatarKey } from '../strip/BotAvatar'
import { LastErrorAlert } from './LastErrorAlert'
import styles from './RecruitingBotPanel.module.css'

const BOT_FATHER_URL = 'https://t.me/BotFather'

/**
 * The key has to match both the schema's entry and the name of the BoundTextField, which is typed
 * by this interface.
 */
interface TokenValues {
  token: string
}

/**
 * Covers the check alone: onSubmit trims the token once more before it is sent, so pasted spaces
 * around it do not reach the server.
 */
const schema: FormSchema<TokenValues> = { token: [trimmed(required())] }

async function connectBot(token: string) {
  const params = { botType: SettingType.TG_RECRUITMENT_BOT }
  const { success } = await settingsApi.configureTelegramBot({ params, body: { token } })
  // A refused token comes back as an ordinary answer with success set to false. Throwing makes the
  // mutation fail just as a network error would; without it a refusal would be reported as saved.
  if (!success) throw new Error('The token was refused')
}

export function RecruitingBotPanel({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { t } = useTranslation()
  // The hook is told whether the panel is open. What it returns is the stored bot, so the identity
  // section does not follow the token while it is being typed.
  const { bot } = useRecruitingBotStatus(open)
  // The form submits with mutateAsync, whose promise rejects on failure, so the form can tell a
  // failed save from a finished one. With mutate it would get no promise to wait for.
  const connection = useMutationWithToast({
    mutationFn: connectBot,
    // Another token may be another bot, with a face of its own.
    invalidates: [queryKeys.recruiting.botSettings, queryKeys.settings, botAvatarKey('recruiting')],
    success: 'recruiting_bot.toast.saved',
    failure: 'settings.telegram_bot.update_error',
  })

  return (
    <FormSideModal
      open={open}
      onClose={onClose}
      size="m"
      title={t('recruiting_bot.title')}
      icon={<IconRobot />}
      initialValues={{ token: '' }}
      validationSchema={schema}
      submitLabel={t('common.actions.save')}
      onSubmit={({ token }) => connection.mutateAsync(token.trim())}
    >
      <section className={styles.identity} aria-label={t('recruiting_bot.status_label')}>
        <IconTelegram size={32} className={styles.glyph} aria-hidden />
        <div className={styles.name}>
          <Typography tag="div" type="m-strong" truncate>
            {bot.botUsername ? `@${bot.botUsername}` : t('recruiting_bot.not_connected')}
          </Typography>
          {!bot.botUsername && (
            <Typography type="s-body" color="tertiary">
              {t('recruiting_bot.not_connected_hint')}
            </Typography>
          )}
        </div>
        {bot.botUsername && (
          <Status dot color={bot.isActive ? 'success' : 'warning'}>
            {t(bot.isActive ? 'settings.bot_active' : 'settings.bot_inactive')}
          </Status>
        )}
      </section>
      <LastErrorAlert error={bot.lastError} />
      <div role="group" aria-label={t('recruiting_bot.connection')} className={styles.connection}>
        <Typography tag="h3" type="xs-strong" color="tertiary" uppercase>
          {t('recruiting_bot.connection')}
        </Typography>
        <BoundTextField<TokenValues>
          name="token"
          type="password"
          autoComplete="new-password"
          label={t('settings.telegram_bot.fields.token')}
          placeholder={t('settings.telegram_bot.placeholders.token')}
        />
        <Alert
          color="info"
          actions={
            <TextButton
              size="s"
              endIcon={<IconExternalLink />}
              aria-label={t('settings.telegram_bot.botfather_link_aria')}
              onClick={() => void openLinkOutside(BOT_FATHER_URL)}
            >
              @BotFather
            </TextButton>
          }
        >
          {t('settings.telegram_bot.token_hint')}
        </Alert>
      </div>
    </FormSideModal>
  )
}
