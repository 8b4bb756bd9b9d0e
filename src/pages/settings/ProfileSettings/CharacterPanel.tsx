/*
 * Summarises the signed-in user beside the profile tabs: portrait, name, class, role, clan and
 * login, followed by links that show the state of two-factor sign-in and of the connections. Each
 * link leads to the section where that state is changed, by way of a route that names both the tab
 * and the anchor. The panel edits nothing itself; it reads the user from its props and the states
 * from hooks.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { queryKeys } from '@/api/queryKeys'
import { userTwoFactorApi } from '@/api/twoFactor'
import { Avatar } from '@/components/Avatar/Avatar'
import { Card } from '@/components/Card/Card'
import { IconLayers } from '@/components/icons/IconLayers'
import { IconLock } from '@/components/icons/IconLock'
import { IconTelegram } from '@/components/icons/IconTelegram'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Picture } from '@/components/Picture/Picture'
import { Status } from '@/components/Status/Status'
import { useTwoFactorState } from '@/components/TwoFactor/twoFactorQueries'
import { Typography } from '@/components/Typography/Typography'
import type { CurrentUser } from '@/store/currentUser'
import { getAssetUrl } from '@/utils/assets'
import { classLabel } from '@/utils/options'
import { lowerCase } from '@/utils/text'
import { type ConnectionStatus, useConnectionStatus } from '../connections/useConnectionStatus'
import styles from './CharacterPanel.module.css'
import { anchorRoute, type ProfileAnchor } from './profileTabs'

/**
 * Renders without a user too: the name, role and login stay blank, the avatar gets the letter "U"
 * and the clan entry is left out.
 */
export function CharacterPanel({ user }: { user: CurrentUser | undefined }) {
  const { t } = useTranslation()
  // `overlay` may be missing, and then its link is not drawn. Both objects are spread into
  // `StatusLink`, so their `color` and `value` must keep the names it expects.
  const { telegram, overlay } = useConnectionStatus(user)
  // Uses the same API and query key that `SecurityTab` gives to its two-factor parts. Change them
  // together, or the panel and the tab may read different entries.
  const hasTwoFactor = useTwoFactorState({ api: userTwoFactorApi, queryKey: queryKeys.myTwoFactor })?.enabled
  // One image serves twice, as the backdrop and as the avatar. Without a URL the backdrop is
  // omitted and the avatar is left with its text.
  const portrait = getAssetUrl('characterClass', user?.class)
  const clan = user?.clanData

  return (
    <Card className={styles.panel}>
      <div className={styles.identity}>
        {portrait && <img src={portrait} alt="" className={styles.backdrop} />}
        <Avatar bordered aria-hidden size="xl" shape="square" src={portrait} text={user?.nickname || 'U'} />
        <div className={styles.name}>
          <Typography type="xl-strong" truncate>
            {user?.nickname}
          </Typography>
          <Typography type="s-body" color="secondary">
            {user?.class && classLabel(user.class, t)}
          </Typography>
        </div>
      </div>
      <dl className={styles.facts}>
        <dt>{t('profile_settings.panel.role')}</dt>
        <dd>{user && t(`common.roles.${lowerCase(user.role)}`)}</dd>
        {clan?.clanName && (
          <>
            <dt>{t('profile_settings.panel.clan')}</dt>
            <dd>
              {clan.clanLogo && <Picture src={clan.clanLogo} fallback={null} alt="" className={styles.logo} />}
              {clan.clanName}
            </dd>
          </>
        )}
        <dt>{t('profile_settings.profile.login')}</dt>
        <dd>{user?.login}</dd>
      </dl>
      <nav aria-label={t('profile_settings.panel.protection')} className={styles.links}>
        <StatusLink
          anchor="two-factor"
          icon={<IconLock />}
          label={t('two_factor.title')}
          color={hasTwoFactor ? 'success' : 'warning'}
          value={t(hasTwoFactor ? 'two_factor.enabled' : 'two_factor.disabled')}
        />
        <StatusLink
          anchor="telegram"
          icon={<IconTelegram />}
          label={t('profile_settings.telegram.title')}
          {...telegram}
        />
        {overlay && <StatusLink anchor="overlay" icon={<IconLayers />} label={t('tools.overlay.name')} {...overlay} />}
      </nav>
    </Card>
  )
}

/**
 * Takes `color` and `value` from the connection status type, so a status from the hook fits
 * without conversion.
 */
interface StatusLinkProps extends Pick<ConnectionStatus, 'color' | 'value'> {
  /**
   * Used both to build the route and to find the element, so the section on the page must carry
   * this very id. For example, `telegram` leads to `?tab=connections#telegram` and scrolls to the
   * element with the id `telegram`.
   */
  anchor: ProfileAnchor
  icon: ReactNode
  label: string
}

/**
 * The link replaces the current history entry, so going from section to section does not fill the
 * Back button's history. The click handler runs before the navigation: on a first click the target
 * may still be in a hidden tab, where there is nothing to scroll to, and the hash change does the
 * work instead. An absent element is skipped.
 */
function StatusLink({ anchor, icon, label, color, value }: StatusLinkProps) {
  // The page scrolls when the hash changes, which a second click on the same link does not do.
  const scroll = () => document.getElementById(anchor)?.scrollIntoView({ behavior: 'smooth', block: 'start' })
  return (
    <Link replace to={anchorRoute(anchor)} className={styles.link} onClick={scroll}>
      <IconWrapper icon={icon} aria-hidden />
      <Typography type="s-midi" className={styles.label}>
        {label}
      </Typography>
      <Status dot live={false} color={color}>
        {value}
      </Status>
    </Link>
  )
}
