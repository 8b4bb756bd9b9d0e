/*
 * Serves as one side form for three jobs: creating a division, editing its parties and adding
 * parties to it. The `change` value picks the job and, when null, keeps the form closed. The
 * choices are the parties the server offers, joined by some already placed in the event, and a
 * submit goes to `useSaveDivision` with the event and the change.
 */
import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import type { ClanEvent } from '@/api/records/event'
import type { PartySummary } from '@/api/records/party'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { FormSideModal } from '@/components/form/FormSideModal'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { divisionLabel } from '../divisionTiers'
import { DIVISION_FORM_RULES, type DivisionChange, type DivisionFormValues, tierOf, toFormValues } from './divisionForm'
import { PartySelector } from './PartySelector'
import { availablePartiesQuery, useSaveDivision } from './queries'

interface DivisionFormModalProps {
  /** Null while the form is closed. */
  change: DivisionChange | null
  onClose: () => void
  event: ClanEvent
}

export function DivisionFormModal({ change, onClose, event }: DivisionFormModalProps) {
  const { t } = useTranslation()
  const save = useSaveDivision()
  // Set for an update only. When parties are added it stays undefined, so the query asks for
  // parties free in the whole event, as it does for a new division.
  const edited = change?.kind === 'update' ? change.division : undefined
  const addsParties = change?.kind === 'add_parties'
  const tier = tierOf(change)
  const availability = useQuery({ ...availablePartiesQuery(event.id, edited?.id), enabled: change !== null })

  /**
   * The server does not offer every party: the division's own stay choosable, and a chosen one that somebody else has
   * placed since can be taken out of the choice.
   */
  function partiesToChoose({ partyIds }: DivisionFormValues): PartySummary[] {
    const placed = event.divisions?.flatMap(({ parties }) => parties ?? []) ?? []
    // The form holds ids as text, so the numeric id is converted before the comparison.
    const chosen = placed.filter(({ partyId }) => partyIds.includes(String(partyId)))
    const missing = [...(edited?.parties ?? []), ...chosen].flatMap(({ party }) => party ?? [])
    const parties = [...(availability.data ?? []), ...missing]
    // A map keeps the first position of an id but its last value. If the server offers 4 and 7 and
    // the division holds 7 and 9, the result is 4, 7, 9, with the event's record for 7.
    return [...new Map(parties.map((party) => [party.id, party])).values()]
  }

  function title() {
    if (edited) return t('event_detail.division_modal.edit_title')
    const action = t(addsParties ? 'event_detail.add_party' : 'event_detail.division_modal.create_title')
    return tier ? `${action} - ${divisionLabel(tier, t)}` : action
  }

  return (
    <FormSideModal
      open={change !== null}
      onClose={onClose}
      size="m"
      title={title()}
      submitLabel={edited ? t('common.actions.save') : t(addsParties ? 'common.actions.add' : 'common.actions.create')}
      initialValues={toFormValues(change)}
      validationSchema={DIVISION_FORM_RULES}
      onSubmit={async (values, { over }) => change && save.mutateAsync({ event, change, values, over })}
    >
      {({ values }) => {
        // True during a first load only, so a background refetch leaves the list in place. After a
        // failed load the choice consists of the event's own records.
        if (availability.isLoading) return <LoadingState title={t('common.states.loading')} />
        const parties = partiesToChoose(values)
        if (addsParties && parties.length === 0)
          return <EmptyState icon={null} title={t('event_detail.division_modal.no_parties_available')} />
        // The form's rules cover only the tier, so an empty choice of parties passes them.
        return (
          <PartySelector name="partyIds" parties={parties} label={t('event_detail.division_modal.fields.parties')} />
        )
      }}
    </FormSideModal>
  )
}
