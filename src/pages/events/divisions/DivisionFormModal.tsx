import { useQuery } from '@tanstack/react-query'
import type { DivisionTier } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { ClanEventDivision } from '@/api/records/event'
import type { PartySummary } from '@/api/records/party'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { FormSideModal } from '@/components/form/FormSideModal'
import { required } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import type { FormRead } from '@/components/form/types'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { divisionLabel } from '../divisionTiers'
import { PartySelector } from './PartySelector'
import { availablePartiesQuery } from './queries'

interface DivisionFormValues {
  division: string
  partyIds: string[]
}

const divisionFormSchema: FormSchema<DivisionFormValues> = { division: [required()] }

interface DivisionFormModalProps {
  open: boolean
  onClose: () => void
  eventId: string
  division?: ClanEventDivision
  /** The tier to create. */
  divisionType?: DivisionTier
  /** Adds to the division's parties instead of replacing them. */
  addParties?: boolean
  isLoading: boolean
  onSubmit: (partyIds: number[]) => Promise<unknown>
  /** Where the division comes from. */
  read: FormRead
}

/** A division's own parties stay choosable even when the server no longer offers them. */
function withOwnParties(available: PartySummary[], edited: ClanEventDivision | undefined): PartySummary[] {
  const missing = edited?.parties?.filter(({ partyId }) => !available.some(({ id }) => id === partyId)) ?? []
  return [...available, ...missing.flatMap(({ party }) => party ?? [])]
}

export function DivisionFormModal({
  eventId,
  division,
  divisionType,
  addParties = false,
  onSubmit,
  read,
  ...dialog
}: DivisionFormModalProps) {
  const { t } = useTranslation()
  const edited = addParties ? undefined : division
  const tier = division?.division ?? divisionType
  const availability = useQuery({ ...availablePartiesQuery(eventId, edited?.id), enabled: dialog.open })
  const parties = withOwnParties(availability.data ?? [], edited)

  const initialValues: DivisionFormValues = {
    division: tier ?? '',
    partyIds: edited?.parties?.map(({ partyId }) => String(partyId)) ?? [],
  }

  /** A party that somebody else has placed since is no longer offered, and could not be taken out of the choice. */
  const offered = (partyIds: string[]) => partyIds.map(Number).filter((id) => parties.some((party) => party.id === id))

  function title() {
    if (edited) return t('event_detail.division_modal.edit_title')
    const action = t(addParties ? 'event_detail.add_party' : 'event_detail.division_modal.create_title')
    return tier ? `${action} - ${divisionLabel(tier, t)}` : action
  }

  function body() {
    if (availability.isLoading) return <LoadingState title={t('common.states.loading')} />
    if (addParties && parties.length === 0)
      return <EmptyState icon={null} title={t('event_detail.division_modal.no_parties_available')} />
    return <PartySelector name="partyIds" parties={parties} label={t('event_detail.division_modal.fields.parties')} />
  }

  return (
    <FormSideModal
      {...dialog}
      size="m"
      title={title()}
      submitLabel={edited ? t('common.actions.save') : t(addParties ? 'common.actions.add' : 'common.actions.create')}
      initialValues={initialValues}
      validationSchema={divisionFormSchema}
      reads={edited ? [read, availability] : [availability]}
      onSubmit={({ partyIds }) => onSubmit(offered(partyIds))}
    >
      {body()}
    </FormSideModal>
  )
}
