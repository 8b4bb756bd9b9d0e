/*
 * Shows whether the user's Telegram account is linked and lets them link, relink or unlink it;
 * linked leaders also get a switch for the weekly digest. Linking asks the server for an address
 * and opens it outside the page, so the result is not known here and the user can ask for a fresh
 * record with the check button. Unlinking and the digest finish on the server, and their outcome
 * is written to the cached user at once.
 */
import { useQueryClient } from '@tanstack/react-query'
import { LEADERSHIP_ROLES } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { useLocation } from 'react-router'
import { queryKeys } from '@/api/queryKeys'
import { usersApi } from '@/api/users'
import { Button } from '@/components/Button/Button'
import { IconTelegram } from '@/components/icons/IconTelegram'
import { Switch } from '@/components/Switch/Switch'
import { TextButton } from '@/components/TextButton/TextButton'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { useToast } from '@/components/Toast/useToast'
import { Typography } from '@/components/Typography/Typography'
import { useOpening } from '@/hooks/useOpening'
import type { CurrentUser } from '@/store/currentUser'
import { openLinkOutsideLater } from '@/store/openLinkOutside'
import { singleClick } from '@/utils/singleClick'
import { activeTab } from '../ProfileSettings/profileTabs'
import { applyToMe } from '../queries'
import styles from './connections.module.css'

export function TelegramSection({ user }: { user: CurrentUser | undefined }) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()
  // The tab stays mounted while another one is shown.
  const opening = useOpening(activeTab(useLocation()) === 'connections')

  // Shared by the two mutations that change the user's record. `link` does without `invalidates`,
  // as getting an address does not link anything yet.
  const options = { invalidates: [queryKeys.me], failure: 'profile_settings.telegram.error' } as const

  // A success also brings up the check button while the user is still shown as unlinked.
  const link = useMutationWithToast({
    mutationFn: () => usersApi.createTelegramLink(),
    failure: 'profile_settings.telegram.error',
    refusals: { TELEGRAM_BOT_NOT_CONFIGURED: 'profile_settings.telegram.no_bot' },
  })
  const unlink = useMutationWithToast({
    ...options,
    // The order matters: if the request fails, the throw skips `applyToMe` and the cached user
    // stays linked.
    async mutationFn() {
      await usersApi.deleteTelegramLink()
      await applyToMe(client, { isTelegramLinked: false, telegramUsername: null })
    },
  })
  // While this runs, the switch shows the requested value from `digest.variables`. Afterwards it
  // follows the cached user again, so a failed request puts it back where it was.
  const digest = useMutationWithToast({
    ...options,
    async mutationFn(enabled: boolean) {
      await usersApi.updateWeeklyDigest({ body: { enabled } })
      await applyToMe(client, { weeklyDigest: enabled })
    },
  })

  async function openBot() {
    // Taken before the request starts, so that the check further down compares against the moment
    // of the click.
    const isStillOpen = opening.remember()
    // Not awaited here: `openLinkOutsideLater` is called while the address is still on its way. A
    // failed request and a tab no longer open both resolve to undefined, so this promise does not
    // reject and the caller needs no catch for it.
    const address = link.mutateAsync().then(
      ({ url }) => (isStillOpen() ? url : undefined),
      () => undefined,
    )
    const isOpen = await openLinkOutsideLater(address)
    // Three outcomes are told apart: a truthy answer confirms the opening, exactly false reports
    // an error, and anything else passes without a toast.
    if (isOpen) showToast('info', t('profile_settings.telegram.opened'))
    else if (isOpen === false) showToast('danger', t('profile_settings.telegram.error'))
  }

  // A user not loaded yet is treated as not linked.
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
            <TextButton size="s" disabled={link.isPending} onClick={singleClick(openBot)}>
              {t('profile_settings.telegram.relink')}
            </TextButton>
            <TextButton
              size="s"
              variant="danger"
              disabled={unlink.isPending}
              onClick={singleClick(() => unlink.mutate())}
            >
              {t('profile_settings.telegram.unlink')}
            </TextButton>
          </div>
        ) : (
          <div className={styles.actions}>
            {link.isSuccess && (
              <TextButton size="s" onClick={() => void client.invalidateQueries({ queryKey: queryKeys.me })}>
                {t('profile_settings.telegram.check')}
              </TextButton>
            )}
            <Button size="s" data-tour="telegram-link" disabled={link.isPending} onClick={singleClick(openBot)}>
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
