import { useMutation, useQueryClient } from '@tanstack/react-query'
import { LEADERSHIP_ROLES } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { serverErrorCode } from '@/api/errors'
import { queryKeys } from '@/api/queryKeys'
import { usersApi } from '@/api/users'
import { Button } from '@/components/Button/Button'
import { IconTelegram } from '@/components/icons/IconTelegram'
import { Switch } from '@/components/Switch/Switch'
import { TextButton } from '@/components/TextButton/TextButton'
import { useToast } from '@/components/Toast/useToast'
import { Typography } from '@/components/Typography/Typography'
import type { CurrentUser } from '@/store/currentUser'
import { openLinkOutside } from '@/store/openLinkOutside'
import styles from './connections.module.css'

export function TelegramSection({ user }: { user: CurrentUser | undefined }) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()
  const refreshUser = () => client.invalidateQueries({ queryKey: queryKeys.me })
  const reportFailure = () => showToast('danger', t('profile_settings.telegram.error'))

  const link = useMutation({
    mutationFn: () => usersApi.createTelegramLink(),
    onSuccess: ({ url }) => {
      openLinkOutside(url)
      showToast('info', t('profile_settings.telegram.opened'))
    },
    onError: (error) => {
      if (serverErrorCode(error) === 'TELEGRAM_BOT_NOT_CONFIGURED')
        showToast('danger', t('profile_settings.telegram.no_bot'))
      else reportFailure()
    },
  })
  const unlink = useMutation({
    mutationFn: () => usersApi.deleteTelegramLink(),
    onSuccess: refreshUser,
    onError: reportFailure,
  })
  // Pending until the user has been read again, so that the switch doesn't flick back in between.
  const digest = useMutation({
    mutationFn: (enabled: boolean) => usersApi.updateWeeklyDigest({ body: { enabled } }),
    onSuccess: refreshUser,
    onError: reportFailure,
  })

  const isLinked = user?.isTelegramLinked
  const name = user?.telegramUsername ? `@${user.telegramUsername}` : t('profile_settings.telegram.account')

  return (
    <>
      <div className={styles.line}>
        <Typography type="m-body" className={styles.state}>
          <IconTelegram size={18} aria-hidden />
          {isLinked ? t('profile_settings.telegram.linked', { name }) : t('profile_settings.telegram.not_linked')}
        </Typography>
        {isLinked ? (
          <div className={styles.actions}>
            <TextButton size="s" disabled={link.isPending} onClick={() => link.mutate()}>
              {t('profile_settings.telegram.relink')}
            </TextButton>
            <TextButton size="s" variant="danger" disabled={unlink.isPending} onClick={() => unlink.mutate()}>
              {t('profile_settings.telegram.unlink')}
            </TextButton>
          </div>
        ) : (
          <div className={styles.actions}>
            {link.isSuccess && (
              <TextButton size="s" onClick={() => void refreshUser()}>
                {t('profile_settings.telegram.check')}
              </TextButton>
            )}
            <Button size="s" data-tour="telegram-link" disabled={link.isPending} onClick={() => link.mutate()}>
              {t('profile_settings.telegram.link')}
            </Button>
          </div>
        )}
      </div>
      {isLinked && LEADERSHIP_ROLES.includes(user.role) && (
        <div className={styles.digest}>
          <Switch
            label={t('profile_settings.telegram.weekly_digest')}
            checked={digest.isPending ? digest.variables : (user.weeklyDigest ?? false)}
            disabled={digest.isPending}
            onChange={(enabled) => digest.mutate(enabled)}
          />
          <Typography type="s-body" color="tertiary">
            {t('profile_settings.telegram.weekly_digest_hint')}
          </Typography>
        </div>
      )}
    </>
  )
}
