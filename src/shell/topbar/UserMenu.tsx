/*
 * Shows the user's avatar, name and role on a button that opens a menu with the settings and the
 * sign-out. The name, role line and avatar are worked out once and used both on the button and in
 * the menu's header. Which variant is drawn depends on `systemAdminLogin` being given, not on
 * anything in `user`.
 */
import { useTranslation } from 'react-i18next'
import { Avatar } from '@/components/Avatar/Avatar'
import { IconChevron } from '@/components/icons/IconChevron'
import { IconLogout } from '@/components/icons/IconLogout'
import { IconPreferences } from '@/components/icons/IconPreferences'
import { IconShieldBadge } from '@/components/icons/IconShieldBadge'
import { Menu } from '@/components/Menu/Menu'
import { Typography } from '@/components/Typography/Typography'
import type { CurrentUser } from '@/store/currentUser'
import { getAssetUrl } from '@/utils/assets'
import { lowerCase } from '@/utils/text'
import styles from './UserMenu.module.css'

interface UserMenuProps {
  user: CurrentUser | null | undefined
  /** Given, even if empty, only for the system administrator. */
  systemAdminLogin?: string
  onProfileClick: () => void
  onLogoutClick: () => void
}

export function UserMenu({ user, systemAdminLogin, onProfileClick, onLogoutClick }: UserMenuProps) {
  const { t } = useTranslation()
  // Compared with undefined and not tested for truth, since the top bar passes an empty login
  // while the administrator's user is not there.
  const isAdmin = systemAdminLogin !== undefined
  // `??` keeps an empty login and `||` then turns it into the placeholder, so an administrator's
  // name never falls back to the nickname. Without a login given, a missing user or an empty
  // nickname ends at the same placeholder.
  const name = (systemAdminLogin ?? user?.nickname) || t('common.states.user_placeholder')
  // The role in lower case completes the translation key. Without a user the line stays empty.
  const roleLine = isAdmin ? t('common.roles.admin') : user?.role && t(`common.roles.${lowerCase(user.role)}`)

  // Both avatars share these and differ in size and border. They are hidden from screen readers
  // because the name stands beside each as text.
  const avatarProps = {
    src: user?.class ? getAssetUrl('characterClass', user.class) : undefined,
    text: name,
    placeholder: isAdmin ? <IconShieldBadge className={styles.adminBadge} /> : undefined,
    'aria-hidden': true,
  }

  const header = (
    <div className={styles.header}>
      <Avatar size="m" {...avatarProps} />
      <div className={styles.identity}>
        <Typography type="m-strong" truncate>
          {name}
        </Typography>
        <Typography type="s-body" color="accent" truncate>
          {roleLine}
        </Typography>
      </div>
    </div>
  )

  // Only the first label depends on the kind of user; where the click leads is settled by the
  // parent's handler.
  const items = [
    {
      label: t(isAdmin ? 'user_menu.account' : 'user_menu.profile'),
      startIcon: <IconPreferences />,
      onClick: onProfileClick,
    },
    { label: t('user_menu.logout'), startIcon: <IconLogout />, onClick: onLogoutClick },
  ]

  return (
    <Menu position="bottom-end" offset={8} header={header} items={items} menuClassName={styles.menu}>
      <button type="button" className={styles.trigger}>
        <Avatar size="s" bordered {...avatarProps} />
        <span className={styles.identity}>
          <Typography type="s-midi" truncate>
            {name}
          </Typography>
          <Typography type="xs-body" color="tertiary" truncate>
            {roleLine}
          </Typography>
        </span>
        <IconChevron direction="down" size={16} className={styles.chevron} aria-hidden />
      </button>
    </Menu>
  )
}
