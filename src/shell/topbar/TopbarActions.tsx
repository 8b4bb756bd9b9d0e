import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { IconChatFeedback } from '@/components/icons/IconChatFeedback'
import { IconCompass } from '@/components/icons/IconCompass'
import { IconHistory } from '@/components/icons/IconHistory'
import type { CurrentUser } from '@/store/currentUser'
import { ROUTES } from '@/utils/routes'
import { NAV_IDS } from '../navigation/navRoutes'
import { Notifications } from '../notifications/Notifications'
import { QuickActions, type QuickAction } from './QuickActions'
import { signOut } from './signOut'
import { UserMenu } from './UserMenu'

const QUICK_LINKS = [
  { id: NAV_IDS.CHANGELOG, labelKey: 'topbar.changelog', icon: <IconHistory />, route: ROUTES.CHANGELOG },
  { id: NAV_IDS.FEEDBACK, labelKey: 'topbar.feedback', icon: <IconChatFeedback />, route: ROUTES.FEEDBACK },
] as const

const QUICK_ACTIONS_ICON = <IconCompass />

interface TopbarActionsProps {
  user: CurrentUser | null | undefined
  isAdmin: boolean
}

export function TopbarActions({ user, isAdmin }: TopbarActionsProps) {
  const { t } = useTranslation()
  const navigate = useNavigate()
  const { pathname } = useLocation()

  const quickActions = useMemo<QuickAction[]>(
    () =>
      QUICK_LINKS.map(({ id, labelKey, icon, route }) => ({
        id,
        icon,
        label: t(labelKey),
        onClick: () => void navigate(route),
      })),
    [t, navigate],
  )

  return (
    <>
      <QuickActions
        items={quickActions}
        triggerIcon={QUICK_ACTIONS_ICON}
        selectedId={QUICK_LINKS.find((link) => link.route === pathname)?.id}
      />
      {!isAdmin && <Notifications />}
      <UserMenu
        user={user}
        systemAdminLogin={isAdmin ? (user?.login ?? '') : undefined}
        onProfileClick={() => void navigate(isAdmin ? ROUTES.ADMIN_SETTINGS : ROUTES.PROFILE_SETTINGS)}
        onLogoutClick={signOut}
      />
    </>
  )
}
