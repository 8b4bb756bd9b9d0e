/*
 * Asks which party takes over a spot's running claim and hands the chosen id to the caller, which
 * sends the request.
 */
import { useTranslation } from 'react-i18next'
import type { Party } from '@/api/records/party'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { FormModal } from '@/components/form/FormModal'
import { partyOptions } from '../booking/options'

interface SpotReassignModalProps {
  open: boolean
  currentPartyId?: number
  parties: readonly Party[]
  onSubmit: (partyId: number) => Promise<unknown>
  onClose: () => void
}

interface Handover {
  /**
   * A string while it is in the form, as the select field works with string values; submitting
   * converts it, so '12' becomes 12.
   */
  partyId: string
}

const NO_PARTY: Handover = { partyId: '' }

export function SpotReassignModal({ currentPartyId, parties, onSubmit, ...dialog }: SpotReassignModalProps) {
  const { t } = useTranslation()
  // Submitting stays blocked while the field holds its initial value, so Number only ever converts
  // a chosen option.
  return (
    <FormModal
      {...dialog}
      size="s"
      title={t('locations.reassignTitle')}
      cancelLabel={t('locations.cancel')}
      submitLabel={t('locations.reassign')}
      initialValues={NO_PARTY}
      canSubmit={({ partyId }) => partyId !== ''}
      onSubmit={({ partyId }) => onSubmit(Number(partyId))}
    >
      <BoundSelectField<Handover>
        name="partyId"
        label={t('locations.reassignTo')}
        showAvatar
        avatarShape="square"
        options={partyOptions(parties, currentPartyId)}
      />
    </FormModal>
  )
}
