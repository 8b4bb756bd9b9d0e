/*
 * Shows activity reports as a list beside a detail, with further tabs for the archive and the AI
 * extraction. The path and the user's role settle the mode, and the mode decides which tabs exist
 * and what both panes offer. The browser hook holds the filters, the page, the selection and the
 * editing state, so the list and the detail stay in step through it.
 */
import { isClanLeadershipRole, PARTY_LEADERSHIP_ROLES } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation } from 'react-router'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconSparklesOutline } from '@/components/icons/IconSparklesOutline'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { type TabItem, Tabs } from '@/components/Tabs/Tabs'
import { useCurrentUser } from '@/hooks/useCurrentUser'
import type { CurrentUser } from '@/store/currentUser'
import { ROUTES } from '@/utils/routes'
import { AIExtractTab } from '../extraction/AIExtractTab'
import styles from './Activities.module.css'
import { ActivityDetail } from './ActivityDetail'
import { ActivityList } from './ActivityList'
import { useReportBrowser } from './useReportBrowser'

type PageTab = 'activities' | 'archive' | 'ai'

/**
 * A limit of 0 is still a number and keeps the tab; a missing or null limit hides it.
 */
const hasAllowance = ({ role, aiExtractWeeklyLimit }: CurrentUser) =>
  PARTY_LEADERSHIP_ROLES.some((leading) => leading === role) && typeof aiExtractWeeklyLimit === 'number'

/** The clan's reports for its leadership to review, or the own party's to fill in. */
export function Activities() {
  const { t } = useTranslation()
  const { pathname } = useLocation()
  const { user, isConfirmed } = useCurrentUser()
  const [tab, setTab] = useState<PageTab>('activities')
  // The path wins over the role: on the own party's route a clan leader gets 'pl' as well.
  const mode = !pathname.startsWith(ROUTES.MY_PARTY_ACTIVITY) && isClanLeadershipRole(user?.role) ? 'cl' : 'pl'
  // Called ahead of the early returns below, since hooks must run in the same order on each
  // render, even while no party is known.
  const { shown, isMobile, isDetailInFront, ...reports } = useReportBrowser(mode, user?.party?.id, tab === 'archive')

  if (mode === 'pl' && !user?.party) {
    // Until the user is confirmed a missing party may only mean that it is not known yet, so the
    // empty state has to wait.
    if (!isConfirmed) return <LoadingState page title={t('common.states.loading')} />
    return <EmptyState title={t('activities.no_party.title')} description={t('activities.no_party.description')} />
  }

  const tabs: TabItem<PageTab>[] = [{ value: 'activities', label: t('activities.page_tabs.activities') }]
  if (mode === 'pl') {
    tabs.push({
      value: 'archive',
      label: t('activities.page_tabs.archive'),
      tooltip: t('activities.page_tabs.archive_tooltip'),
    })
  }
  // The allowance matters only in 'pl' mode; 'cl' gets the tab without it.
  if (mode === 'cl' || (user && hasAllowance(user))) {
    tabs.push({ value: 'ai', label: t('activities.page_tabs.ai'), icon: <IconSparklesOutline /> })
  }

  function changeTab(next: PageTab) {
    setTab(next)
    // The other list may be shorter; this also drops the selection.
    reports.pagination.onPageChange(1)
  }

  // On mobile exactly one pane is rendered, and no row is marked as selected.
  return (
    <Page className={styles.page}>
      <PageHeader title={t('activities.title')} />
      <Tabs items={tabs} value={tab} onChange={changeTab} variant="underline" aria-label={t('activities.title')} />
      {tab === 'ai' ? (
        <AIExtractTab />
      ) : (
        <div className={styles.panes}>
          {!isDetailInFront && (
            <ActivityList
              activities={reports.activities}
              selectedActivity={isMobile ? undefined : shown}
              isLoading={reports.isFetching}
              onActivitySelect={reports.select}
              mode={mode}
              filters={reports.filters}
              pagination={reports.pagination}
            />
          )}
          {(!isMobile || isDetailInFront) && (
            <ActivityDetail
              activity={shown}
              mode={mode}
              isEditing={reports.isEditing}
              onEditingChange={reports.setEditing}
              onBack={isMobile ? reports.closeDetail : undefined}
            />
          )}
        </div>
      )}
    </Page>
  )
}
