/*
 * Lists the parties as cards beside a radar chart, with search, a discharge group filter and
 * paging. The search text is part of the query, while the group filter and the paging work in the
 * browser on the one batch that the query returns. The flow is loaded, then passing, then rows,
 * and the header's count comes from passing, so it follows the filter but not the page. Creating,
 * editing and deleting run through a form and a confirmation at page level, which the cards reach
 * through callbacks.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { partiesListQuery } from '@/api/queries/parties'
import type { Party } from '@/api/records/party'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconUsers } from '@/components/icons/IconUsers'
import { Page } from '@/components/Page/Page'
import { Pagination } from '@/components/Pagination/Pagination'
import { usePersistedState } from '@/hooks/usePersistedState'
import { isClanLeadership } from '@/store/roles'
import { latestOf } from '@/utils/records'
import { repeatRender } from '@/utils/repeatRender'
import { buildPath, ROUTES } from '@/utils/routes'
import { PartyCard } from '../grid/PartyCard'
import { PartyCardSkeleton } from '../grid/PartyCardSkeleton'
import { dischargeGroupsOf, inDischargeGroup } from '../grid/partyList'
import { pageOf } from '../pageOf'
import { PartyFormSideModal } from '../party-form/PartyFormSideModal'
import { useDeleteParty } from '../partyMutations'
import { PartiesRadarChart } from '../radar/PartiesRadarChart'
import styles from './Parties.module.css'
import { PartiesHeader } from './PartiesHeader'

const PAGE_SIZES = [6, 12, 24, 48]
const DEFAULT_PAGE_SIZE = 12

export function Parties() {
  const { t } = useTranslation()
  const navigate = useNavigate()
  // The function itself is passed as the initial state, so React calls it on mount and later role
  // changes do not alter this page.
  const [canManage] = useState(isClanLeadership)
  const [search, setSearch] = useState('')
  const [group, setGroup] = useState<string>()
  const [page, setPage] = useState(1)
  const [storedPageSize, setPageSize] = usePersistedState('parties', DEFAULT_PAGE_SIZE)
  // Undefined means the form is closed, an empty object opens it for a new party, and an object
  // with a party opens it for editing.
  const [form, setForm] = useState<{ party?: Party }>()

  const deletion = useDeleteParty()
  // The page number sent is fixed at 1, because the visible page is cut from this batch of at most
  // 100.
  const list = useQuery(partiesListQuery({ page: '1', limit: '100', search }))
  const loaded = list.data?.data ?? []
  const passing = inDischargeGroup(loaded, group)
  // A stored size that is not on offer falls back: 10 becomes 12, while 24 stays 24.
  const pageSize = PAGE_SIZES.includes(storedPageSize) ? storedPageSize : DEFAULT_PAGE_SIZE
  const { rows, ...paging } = pageOf(passing, page, pageSize)

  // Deleting the only party of the last page takes that page away, and a party added later must not bring it back.
  if (list.data && !list.isFetching && page > paging.totalPages) setPage(paging.totalPages)

  // Wraps a setter so that the page goes back to 1 with the new value. Without it, a user on page
  // 3 who narrows the list could stay on a page whose rows have nothing to do with the new filter.
  function fromFirstPage<Value>(set: (value: Value) => void) {
    return (value: Value) => {
      set(value)
      setPage(1)
    }
  }

  // For users who may not manage this is false, and spreading false adds no props, so their cards
  // get no actions.
  const cardActions = canManage && {
    onEdit: (party: Party) => setForm({ party }),
    onDelete: deletion.request,
    onOpen: ({ id }: Party) => void navigate(buildPath(ROUTES.PARTY_DETAIL, { id })),
  }

  function renderCards() {
    // Behind the form the cards stay, so that the focus finds its way back.
    if (list.isFetching && !(list.data && form)) {
      return (
        <div className={styles.grid} aria-busy>
          {repeatRender(pageSize, () => (
            <PartyCardSkeleton />
          ))}
        </div>
      )
    }
    // Reached only when no skeleton is due, so the empty state does not flash up during a fetch.
    if (rows.length === 0)
      return <EmptyState icon={<IconUsers />} title={t('parties.no_parties')} transparent={false} />
    return (
      <>
        <div role="list" aria-label={t('parties.all_parties')} className={styles.grid}>
          {rows.map((party) => (
            <PartyCard key={party.id} party={party} {...cardActions} />
          ))}
        </div>
        <Pagination
          {...paging}
          onChange={setPage}
          rowsPerPage={pageSize}
          rowsPerPageOptions={PAGE_SIZES}
          onRowsPerPageChange={fromFirstPage(setPageSize)}
        />
      </>
    )
  }

  return (
    <Page>
      <PartiesHeader
        count={passing.length}
        groups={dischargeGroupsOf(loaded)}
        group={group}
        onGroupChange={fromFirstPage<string | undefined>(setGroup)}
        onSearchChange={fromFirstPage<string>(setSearch)}
        onCreate={canManage ? () => setForm({}) : undefined}
      />
      <div className={styles.columns}>
        <div className={styles.cards}>{renderCards()}</div>
        <div className={styles.radar}>
          <PartiesRadarChart />
        </div>
      </div>
      <PartyFormSideModal
        open={form !== undefined}
        onClose={() => setForm(undefined)}
        party={latestOf(loaded, form?.party)}
      />
      <ConfirmModal
        {...deletion.modalProps}
        variant="danger"
        title={t('parties.modal.delete_title')}
        message={t('parties.modal.delete_message', { party: deletion.target?.title ?? '' })}
        confirmLabel={t('common.actions.delete')}
      />
    </Page>
  )
}
