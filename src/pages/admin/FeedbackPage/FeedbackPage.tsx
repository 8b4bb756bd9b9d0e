/*
 * Shows two inboxes, users' requests and ratings of AI answers, as tabs of one page. The tab and
 * the selected id live in the query string, so a reload or a shared link restores them. The page
 * only chooses the inbox and passes the selection down; the inbox loads its own rows and reports a
 * choice through onSelect.
 */
import { useQuery } from '@tanstack/react-query'
import { FeedbackStatus } from '@tarnwick/common'
import { useCallback } from 'react'
import { useTranslation } from 'react-i18next'
import { useSearchParams } from 'react-router'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { Tabs } from '@/components/Tabs/Tabs'
import { tenantsQuery } from '../queries'
import styles from './inbox.module.css'
import { ratingsQuery, requestCountQuery } from './queries'
import { RatingsInbox } from './ratings/RatingsInbox'
import { RequestsInbox } from './requests/RequestsInbox'

type FeedbackPageTab = 'requests' | 'ai'

const PANEL_ID = 'feedback-tab-panel'

export function FeedbackPage() {
  const { t } = useTranslation()
  const [params, setParams] = useSearchParams()
  const { data: clans = [] } = useQuery(tenantsQuery)
  const { data: pendingCount } = useQuery(requestCountQuery(FeedbackStatus.PENDING))
  // The same options as the ratings inbox starts with, so the two share one cache entry.
  const { data: ratings } = useQuery(ratingsQuery(undefined, 1))
  // A missing or unknown value opens the requests.
  const tab: FeedbackPageTab = params.get('tab') === 'ai' ? 'ai' : 'requests'
  const ActiveInbox = tab === 'ai' ? RatingsInbox : RequestsInbox

  // Copies the present parameters so that the tab survives a selection. Memoised because both
  // inboxes have it among the dependencies of an effect.
  const select = useCallback(
    (id: number) => setParams((current) => ({ ...Object.fromEntries(current), id: String(id) }), { replace: true }),
    [setParams],
  )

  // Changing the tab writes the parameters anew and so drops the id, which belongs to a row of the
  // other list. An id that is missing, zero or not a number becomes undefined, meaning no
  // selection.
  return (
    <Page>
      <PageHeader title={t('admin.feedback.title')} />
      <Tabs<FeedbackPageTab>
        aria-label={t('admin.feedback.title')}
        panelId={PANEL_ID}
        value={tab}
        onChange={(next) => setParams(next === 'ai' ? { tab: next } : {}, { replace: true })}
        items={[
          { value: 'requests', label: t('admin.feedback.tabs.requests'), count: pendingCount || undefined },
          { value: 'ai', label: t('admin.feedback.tabs.ai'), count: ratings?.totals.down || undefined },
        ]}
      />
      <div id={PANEL_ID} role="tabpanel" className={styles.panel} aria-labelledby={`${PANEL_ID}-tab-${tab}`}>
        <ActiveInbox clans={clans} selectedId={Number(params.get('id')) || undefined} onSelect={select} />
      </div>
    </Page>
  )
}
