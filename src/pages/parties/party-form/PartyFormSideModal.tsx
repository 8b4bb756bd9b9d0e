/*
 * Side panel for creating or editing a party, depending on whether one is passed in. The party is
 * turned into form values, the schema checks them, and submit then makes up to two writes in
 * order: the group's colour, then the party itself. The colour is written separately because it
 * belongs to the group and is shared by every party in it.
 */
import { useTranslation } from 'react-i18next'
import type { Party } from '@/api/records/party'
import { BoundNumberField } from '@/components/form/BoundNumberField'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FieldRow } from '@/components/form/FieldRow'
import { FormSideModal } from '@/components/form/FormSideModal'
import type { Submission } from '@/components/form/types'
import { IconHash } from '@/components/icons/IconHash'
import { IconSignature } from '@/components/icons/IconSignature'
import { useSaveParty } from '../partyMutations'
import { DischargeGroupField, PartyLeaderField, PartyTypeField, ShortNameField } from './PartyFields'
import { partyFormSchema, type PartyFormValues, toPartyFormValues } from './partyFormValues'
import { useSaveGroupColor } from './useSaveGroupColor'

interface PartyFormSideModalProps {
  open: boolean
  onClose: () => void
  /** None to create one. */
  party?: Party
}

/**
 * The presence of party decides the title, the button label and the starting values. With no
 * party, the form starts from the blanks in toPartyFormValues.
 */
export function PartyFormSideModal({ open, onClose, party }: PartyFormSideModalProps) {
  const { t } = useTranslation()
  const save = useSaveParty()
  const saveColor = useSaveGroupColor()

  // The whole set of values goes on to the save, along with over, which comes from the form's
  // submission and is passed through untouched.
  async function submit(values: PartyFormValues, { over }: Submission<PartyFormValues>) {
    // The colour is an empty string until one is picked, so an ordinary edit makes no colour
    // request. A colour without a group is skipped as well.
    const { dischargeGroup: group, dischargeGroupColor: color } = values
    // A colour that could not be saved has shown its own toast, and does not hold the party back.
    if (group && color) await saveColor.mutateAsync({ group, color }).catch(() => undefined)
    // Unlike the colour, a failure here is not caught, so the rejection reaches the form that
    // called submit.
    await save.mutateAsync({ party, values, over })
  }

  return (
    <FormSideModal
      open={open}
      onClose={onClose}
      title={party ? t('parties.modal.edit_title', { party: party.title }) : t('parties.modal.create_title')}
      submitLabel={t(party ? 'common.actions.save' : 'common.actions.create')}
      initialValues={toPartyFormValues(party)}
      validationSchema={partyFormSchema}
      onSubmit={submit}
    >
      <FieldRow>
        <BoundTextField<PartyFormValues>
          name="title"
          label={t('parties.fields.title')}
          placeholder={t('parties.placeholders.title')}
          startIcon={<IconSignature />}
        />
        <ShortNameField />
      </FieldRow>
      <PartyTypeField onLeave={onClose} />
      <PartyLeaderField partyId={party?.id} />
      <DischargeGroupField />
      <BoundNumberField<PartyFormValues>
        name="order"
        label={t('parties.fields.order')}
        placeholder={t('parties.placeholders.order')}
        startIcon={<IconHash />}
      />
    </FormSideModal>
  )
}
