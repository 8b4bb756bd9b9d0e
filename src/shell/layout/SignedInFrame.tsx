/*
 * Puts together what a signed-in user sees. The user's role and party choose the menus, feature
 * gating greys out parts of them, and `Layout` receives the result with `PageArea` as its content.
 * `useDeferredNavigation` supplies the active entry, the progress flag and the click handler that
 * both bars share. The hooks called only for their effects live as long as this component, and the
 * parent's key remounts it when the session's owner changes.
 */
import { isClanLeadershipRole } from '@tarnwick/common'
import { useEffect, useMemo, type ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { APP_FRAME_ID } from '@/hooks/useCoversFrame'
import { useIsLayoutHidden } from '@/hooks/useIsLayoutHidden'
import { useScrollReturn } from '@/hooks/useScrollReturn'
import { usePartySkillShortcuts } from '@/pages/skills/hooks/usePartySkillShortcuts'
import { usePersonalSkillShortcuts } from '@/pages/skills/hooks/usePersonalSkillShortcuts'
import { useSkillUsageSync } from '@/pages/skills/hooks/useSkillUsageSync'
import { isViewingAs } from '@/store/session'
import { LOGO_URL } from '@/utils/assets'
import { startIdlePrefetch } from '@/utils/idlePrefetch'
import { ROUTES } from '@/utils/routes'
import { useOverlayEditShortcutSync } from '../desktop/useOverlayEditShortcutSync'
import { Layout } from '../frame/Layout'
import { buildMobileNav, buildNavSections } from '../navigation/buildNav'
import { applyFeatureGating } from '../navigation/featureGating'
import { useDeferredNavigation } from '../navigation/useDeferredNavigation'
import { ServicesButton } from '../topbar/ServicesButton'
import { TopbarActions } from '../topbar/TopbarActions'
import { ViewAsBar } from '../view-as/ViewAsBar'
import { ChosenPage } from './ChosenPage'
import { ForcePasswordChangeModal } from './ForcePasswordChangeModal'
import { PageArea } from './PageArea'
import { useFrameBack } from './useFrameBack'
import { useLayoutUser } from './useLayoutUser'
import { useOwnPartyChange } from './useOwnPartyChange'

/**
 * Made by the caller; the frame only decides when they show. Release notes wait while the layout
 * is hidden, and the assistant needs a user who is not an admin.
 */
export interface OptionalParts {
  releaseNotes?: ReactNode
  assistant: ReactNode
}

/**
 * Made once, so React meets the same element at every render and can skip it.
 */
const LOGO = <img src={LOGO_URL} alt="Tarn Logo" width={36} height={36} />

/** Keeps the subtitle's line as high as a clan's name would. */
const BLANK_SUBTITLE = '   '

export function SignedInFrame({ isAdmin, releaseNotes, assistant }: OptionalParts & { isAdmin: boolean }) {
  const { t } = useTranslation()
  const navigate = useNavigate()
  const { pathname } = useLocation()
  const isLayoutHidden = useIsLayoutHidden()
  useFrameBack(pathname)
  useScrollReturn('main')

  usePartySkillShortcuts()
  usePersonalSkillShortcuts()
  useOverlayEditShortcutSync()
  useSkillUsageSync()
  useOwnPartyChange()
  // Passed as the effect itself, so whatever it returns serves React as the cleanup.
  useEffect(startIdlePrefetch, [])

  // The read is switched off for admins. With nothing cached they get the stored user and no
  // disabled features.
  const { user, clanData, disabledFeatures, isMeLoading } = useLayoutUser(!isAdmin)
  const { activeId, isNavigating, goToEntry } = useDeferredNavigation()
  // Role and party are reduced to plain values, so a new user object with the same ones does not
  // rebuild the menus below.
  const role = user?.role
  const hasParty = Boolean(user?.party)

  // This holds only while `disabledFeatures` keeps its identity, for which `useLayoutUser` falls
  // back to one shared array. A new `t` rebuilds the labels.
  const sections = useMemo(
    () => applyFeatureGating(buildNavSections(role, isAdmin, t, hasParty), disabledFeatures, t('clan_features.hint')),
    [role, isAdmin, t, hasParty, disabledFeatures],
  )
  const mobileNavItems = useMemo(() => buildMobileNav(role, isAdmin, t), [role, isAdmin, t])

  // For an admin or anyone outside the clan's leadership this is false, and on a wide screen the
  // top bar then draws no left slot.
  const servicesButton = !isAdmin && isClanLeadershipRole(role) && (
    <ServicesButton active={pathname === ROUTES.SERVICES} onClick={() => void navigate(ROUTES.SERVICES)} />
  )

  // `display: contents` gives the wrapper no box of its own, so it can carry the id without
  // affecting the layout. In view-as `user.viewAs` is set, which keeps the password dialog away.
  return (
    <div id={APP_FRAME_ID} style={{ display: 'contents' }}>
      {!isLayoutHidden && <ChosenPage sections={sections} activeId={activeId} />}
      <Layout
        logo={servicesButton}
        topbarActions={<TopbarActions user={user} isAdmin={isAdmin} />}
        sidebarHeader={{
          logo: LOGO,
          appName: 'Tarnwick',
          subtitle: clanData?.clanName || BLANK_SUBTITLE,
          subtitleIcon: clanData?.clanLogo ?? undefined,
        }}
        sidebarSections={sections}
        sidebarActiveId={activeId}
        onSidebarItemClick={goToEntry}
        mobileNavItems={mobileNavItems}
        onMobileNavItemClick={goToEntry}
        isNavigating={isNavigating}
      >
        <PageArea isMeLoading={isMeLoading} disabledFeatures={disabledFeatures} />
      </Layout>
      {user?.isTemporaryPassword && !user.viewAs && <ForcePasswordChangeModal />}
      {/* Another window can store the viewed user again after the end, when there is nothing to go back to. */}
      {user?.viewAs && isViewingAs() && !isLayoutHidden && <ViewAsBar />}
      {!isLayoutHidden && releaseNotes}
      {!isAdmin && user && assistant}
    </div>
  )
}
