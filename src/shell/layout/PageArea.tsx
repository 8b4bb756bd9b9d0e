/*
 * Chooses what fills the page area: a loading state, a notice that the feature is switched off, or
 * the route's own page. The path is mapped to a feature and looked up among the disabled ones, so
 * an address opened directly meets the same gate as a menu entry.
 */
import type { Feature } from '@tarnwick/common'
import { Suspense } from 'react'
import { useTranslation } from 'react-i18next'
import { Outlet, useLocation } from 'react-router'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconLock } from '@/components/icons/IconLock'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { useIsLayoutHidden } from '@/hooks/useIsLayoutHidden'
import { PageErrorBoundary } from '../errors/PageErrorBoundary'
import { featureForPath } from '../navigation/featureGating'
import { OutageNotice } from './OutageNotice'

interface PageAreaProps {
  isMeLoading: boolean
  disabledFeatures: readonly Feature[]
}

export function PageArea({ isMeLoading, disabledFeatures }: PageAreaProps) {
  const { t } = useTranslation()
  const { pathname } = useLocation()
  const isLayoutHidden = useIsLayoutHidden()

  const loading = <LoadingState page title={t('common.states.loading')} />
  // Comes before the gate, since the disabled features are known only once the user has been read.
  // Otherwise a page could be mounted and then taken away.
  if (isMeLoading) return loading

  const feature = featureForPath(pathname)
  // A path that belongs to no feature is never switched off.
  const isSwitchedOff = feature !== undefined && disabledFeatures.includes(feature)

  // The path as key gives every page a new error boundary, so a crash does not follow the user to
  // the next page. A change in the query string alone keeps the boundary and what it holds.
  return (
    <>
      {!isLayoutHidden && <OutageNotice />}
      <Suspense fallback={loading}>
        <PageErrorBoundary key={pathname}>
          {isSwitchedOff ? (
            <EmptyState
              icon={<IconLock />}
              title={t('clan_features.page_title')}
              description={t('clan_features.page_text')}
            />
          ) : (
            <Outlet />
          )}
        </PageErrorBoundary>
      </Suspense>
    </>
  )
}
