/*
 * Lists the party types as an accordion with their setups inside, and hosts the dialogs that
 * create, edit and delete both. Search and status go into the query, and the result is cut into
 * pages in the browser. Header and content callbacks do not change data themselves: they set the
 * form state or request a deletion, and the dialogs at the bottom then call the shared mutations.
 * While one of those is busy, every accordion item is told so.
 */
import { keepPreviousData, useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { partyTypesQuery } from '@/api/queries/partyTypes'
import type { PartySetup, PartyType } from '@/api/records/party'
import { Accordion, type AccordionItem } from '@/components/Accordion/Accordion'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { Page } from '@/components/Page/Page'
import { Pagination } from '@/components/Pagination/Pagination'
import { latestOf } from '@/utils/records'
import { pageOf } from '../pageOf'
import { AccordionContent } from '../party-types/AccordionContent'
import { AccordionHeader } from '../party-types/AccordionHeader'
import { DeleteConfirmation } from '../party-types/DeleteConfirmation'
import { PartyFormModal } from '../party-types/PartyFormModal'
import { PartyTypeSkeleton } from '../party-types/PartyTypeSkeleton'
import { SetupFormModal } from '../party-types/SetupFormModal'
import { PARTY_TYPES_KEY, usePartySetupMutations } from '../party-types/usePartySetupMutations'
import { PartySetupHeader, type StatusFilter } from './PartySetupHeader'

const PARTY_TYPES_PAGE_SIZE = 10
/**
 * Turns the chosen status into the query's isActive value. That value is text, so inactive is the
 * string 'false', and undefined stands for no restriction.
 */
const IS_ACTIVE = { all: undefined, active: 'true', inactive: 'false' } as const

export function PartySetupList() {
  const { t } = useTranslation()
  // Kept in one object so that a new search or status returns to page 1 in the same update. Each
  // setter must therefore pass on the two other fields.
  const [{ search, status, page }, setView] = useState<{ search: string; status: StatusFilter; page: number }>({
    search: '',
    status: 'all',
    page: 1,
  })
  // Undefined means closed, an empty object means a new type, and a partyType means editing it.
  const [typeForm, setTypeForm] = useState<{ partyType?: PartyType }>()
  // A setup is always tied to a type, so the type's id is needed even when the form creates a new
  // setup.
  const [setupForm, setSetupForm] = useState<{ partyTypeId: number; setup?: PartySetup }>()

  const { savePartyType, saveSetup, deletion, isBusy } = usePartySetupMutations()
  // The previous result stays on screen while a changed search or status loads, so isLoading, and
  // with it the skeleton, applies only when there is nothing earlier to show.
  const list = useQuery({
    ...partyTypesQuery([...PARTY_TYPES_KEY, search, status], {
      search: search || undefined,
      isActive: IS_ACTIVE[status],
    }),
    placeholderData: keepPreviousData,
  })
  // Looked up again from the list on each render, so the setup form can be given the setups as
  // last loaded and not only the copy held since it was opened.
  const typeOfSetup = list.data?.data.find(({ id }) => id === setupForm?.partyTypeId)
  const { rows, ...paging } = pageOf(list.data?.data ?? [], page, PARTY_TYPES_PAGE_SIZE)

  // Builds one accordion item for a type. The closures carry the type's id into the setup actions,
  // because a setup alone does not tell the form or the deletion request which type it is under.
  const toItem = (partyType: PartyType): AccordionItem => ({
    id: String(partyType.id),
    // A function, unlike the content, because the header needs the state that the accordion hands
    // over.
    header: (state) => (
      <AccordionHeader
        {...state}
        partyType={partyType}
        isLoading={isBusy}
        onEdit={() => setTypeForm({ partyType })}
        onDelete={() => deletion.request({ kind: 'partyType', partyType })}
      />
    ),
    content: (
      <AccordionContent
        partyType={partyType}
        isLoading={isBusy}
        onAddSetup={() => setSetupForm({ partyTypeId: partyType.id })}
        onEditSetup={(setup) => setSetupForm({ partyTypeId: partyType.id, setup })}
        onDeleteSetup={(setup) => deletion.request({ kind: 'setup', partyTypeId: partyType.id, setup })}
      />
    ),
  })

  return (
    <Page>
      <PartySetupHeader
        statusFilter={status}
        onSearchChange={(text) => setView({ search: text, status, page: 1 })}
        onStatusFilterChange={(next) => setView({ search, status: next, page: 1 })}
        onCreate={() => setTypeForm({})}
      />
      {list.isLoading && <PartyTypeSkeleton />}
      {!list.isLoading && rows.length === 0 && (
        <EmptyState
          title={t('party_setup.empty_title')}
          description={t('party_setup.empty_description')}
          transparent={false}
        />
      )}
      {rows.length > 0 && <Accordion variant="separated" allowMultiple maxExpanded={2} items={rows.map(toItem)} />}
      {paging.totalPages > 1 && (
        <Pagination {...paging} showSelect onChange={(next) => setView({ search, status, page: next })} />
      )}

      <PartyFormModal
        open={typeForm !== undefined}
        onClose={() => setTypeForm(undefined)}
        partyType={latestOf(list.data?.data, typeForm?.partyType)}
        onSave={savePartyType}
      />
      <SetupFormModal
        open={setupForm !== undefined}
        onClose={() => setSetupForm(undefined)}
        partyTypeId={setupForm?.partyTypeId}
        setup={latestOf(typeOfSetup?.setups, setupForm?.setup)}
        onSave={saveSetup}
      />
      <DeleteConfirmation {...deletion} />
    </Page>
  )
}
