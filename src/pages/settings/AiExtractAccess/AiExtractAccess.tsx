/*
 * Shows the AI extraction permissions of the members, grouped by party and narrowed by a search,
 * with an editable row for each member. The page holds two things: the search text, whose change
 * regroups the loaded list without a new request, and a map of limits that are typed but not yet
 * saved. The map is handed to the rows, which read and write it directly, so a row that a search
 * removes and later brings back can pick up its unsaved number.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { ActionButton } from '@/components/IconButton/ActionButton'
import { IconInfo } from '@/components/icons/IconInfo'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { SearchField } from '@/components/SearchField/SearchField'
import { groupMembersByParty } from '@/pages/parties/party-groups/groupMembersByParty'
import { PartyGroupedMembers } from '@/pages/parties/party-groups/PartyGroupedMembers'
import { ROUTES } from '@/utils/routes'
import { aiExtractPermissionsQuery } from '../queries'
import styles from './AiExtractAccess.module.css'
import { AllowanceRow } from './AllowanceRow'
import type { PendingEdits } from './useAllowance'

export function AiExtractAccess() {
  const { t } = useTranslation()
  const [search, setSearch] = useState('')
  // Made once by the lazy initialiser and never replaced, so there is no setter. Rows change the
  // map in place, which renders nothing here.
  const [edits] = useState<PendingEdits>(() => new Map())
  const { data, isLoading } = useQuery(aiExtractPermissionsQuery)
  if (isLoading) return <LoadingState page title={t('common.states.loading')} />

  // A missing answer counts as an empty list. When no group is left, the search text decides the
  // message: "no results" if something was searched for, otherwise the general empty text.
  const groups = groupMembersByParty(data?.data ?? [], search)
  const hint = t('ai_extract_access.limit_tooltip')

  return (
    <Page className={styles.page}>
      <PageHeader
        breadcrumbs={[
          { label: t('settings.title'), href: ROUTES.SETTINGS },
          { label: t('settings.ai_extract_access.title') },
        ]}
        titleAddon={<ActionButton size="xs" icon={<IconInfo />} label={hint} />}
        actions={
          <SearchField
            size="s"
            debounce={250}
            className={styles.search}
            placeholder={t('ai_extract_access.search_placeholder')}
            onChange={setSearch}
          />
        }
      />
      {groups.length === 0 ? (
        <EmptyState title={t(search ? 'common.states.no_results' : 'ai_extract_access.empty')} />
      ) : (
        <PartyGroupedMembers
          groups={groups}
          noPartyLabel={t('ai_extract_access.no_party')}
          renderMember={(member) => <AllowanceRow member={member} edits={edits} />}
        />
      )}
    </Page>
  )
}
