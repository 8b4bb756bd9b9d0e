/*
 * Puts together the top bar's shortcuts, notifications and user menu. An administrator gets the
 * menu alone, and its profile entry leads to other settings. Each shortcut uses its route as its
 * id, so comparing the ids with the current path finds the selected one.
 */
import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { IconChatFeedback } from '@/components/icons/IconChatFeedback'
import { IconCompass } from '@/components/icons/IconCompass'
import { IconHistory } from '@/components/icons/IconHistory'
import type { CurrentUser } from '@/store/currentUser'
import { currentRoute } from '@/store/navigation'
import { ROUTES } from '@/utils/routes'
import { Notifications } from '../notifications/Notifications'
import { QuickActions, type QuickAction } from './QuickActions'
import { signOut } from './signOut'
import { UserMenu } from './UserMenu'

const QUICK_LINKS = [
  { labelKey: 'topbar.changelog', icon: <IconHistory />, route: ROUTES.CHANGELOG },
  { labelKey: 'topbar.feedback', icon: <IconChatFeedback />, route: ROUTES.FEEDBACK },
] as const

/**
 * One element for all renders: a new one each time would defeat the `memo` of `QuickActions`.
 */
const QUICK_ACTIONS_ICON = <IconCompass />

interface TopbarActionsProps {
  user: CurrentUser | null | undefined
  isAdmin: boolean
}

export function TopbarActions({ user, isAdmin }: TopbarActionsProps) {
  const { t } = useTranslation()
  const navigate = useNavigate()
  const { pathname } = useLocation()

  // Kept between renders for the same `memo`, and rebuilt with `t` so that the labels follow the
  // language.
  const quickActions = useMemo<QuickAction[]>(
    () =>
      QUICK_LINKS.map(({ labelKey, icon, route }) => ({
        id: route,
        icon,
        label: t(labelKey),
        // Choosing the route that is already open replaces its history entry, so repeated clicks
        // add no steps to Back. The current route is asked for at the click, so the list need not
        // be rebuilt when the page changes.
        onClick: () => void navigate(route, { replace: route === currentRoute() }),
      })),
    [t, navigate],
  )

  return (
    <>
      {!isAdmin && (
        <>
          <QuickActions
            items={quickActions}
            triggerIcon={QUICK_ACTIONS_ICON}
            selectedId={quickActions.find(({ id }) => id === pathname)?.id}
          />
          <Notifications />
        </>
      )}
      <UserMenu
        user={user}
        systemAdminLogin={isAdmin ? (user?.login ?? '') : undefined}
        onProfileClick={() => void navigate(isAdmin ? ROUTES.ADMIN_SETTINGS : ROUTES.PROFILE_SETTINGS)}
        onLogoutClick={signOut}
      />
    </>
  )
}
