/*
 * Edits or creates a party event in a side form, depending on whether an event is given. The
 * form's initial values and rules come from partyEventForm, and submitting hands the values, with
 * the form's `over` function, to the save mutation. While a type is being added, the date and time
 * row gives way to the new type's fields. The type list is fetched here for validation.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { DropSplitFilterValue } from '@/api/records/dropSplit'
import type { InPartyReportEvent } from '@/api/records/partySplit'
import { BoundDatepickerField } from '@/components/form/BoundDatepickerField'
import { BoundTimeField } from '@/components/form/BoundTimeField'
import { FieldRow } from '@/components/form/FieldRow'
import { FormSideModal } from '@/components/form/FormSideModal'
import { partyEventTypesQuery } from '@/hooks/usePartyEventTypeOptions'
import { useDeleteEventType, useSavePartyEvent } from '../queries'
import { NewEventTypeFields } from './NewEventTypeFields'
import { partyEventRules, toPartyEventValues, type PartyEventValues } from './partyEventForm'
import { PartyEventTypeField } from './PartyEventTypeField'

interface PartyEventSideModalProps {
  open: boolean
  onClose: () => void
  filters: DropSplitFilterValue
  /** None for a new event. */
  event?: InPartyReportEvent
}

export function PartyEventSideModal({ open, onClose, filters, event }: PartyEventSideModalProps) {
  const { t } = useTranslation()
  const [isAddingType, setAddingType] = useState(false)
  // Nothing is requested on behalf of a closed dialog. Until the list arrives it is undefined, and
  // the rules then accept any chosen type, so only an empty choice is refused.
  const types = useQuery({ ...partyEventTypesQuery, enabled: open }).data
  const save = useSavePartyEvent()
  const typeDeletion = useDeleteEventType()
  // PartyEventDialogs keeps this component mounted while it is closed, so the flag would otherwise
  // survive and the next opening would start in the new type's fields. Setting state during render
  // makes React render again at once; the check on `isAddingType` ends that after one pass.
  if (!open && isAddingType) setAddingType(false)

  return (
    <FormSideModal
      open={open}
      onClose={onClose}
      size="m"
      title={t(event ? 'party_events.modal.edit_title' : 'party_events.modal.create_title')}
      submitLabel={t(event ? 'party_events.modal.update' : 'party_events.modal.create')}
      initialValues={toPartyEventValues(event)}
      validationSchema={partyEventRules(types, event)}
      isLoading={isAddingType}
      onSubmit={(values, { over }) => save.mutateAsync({ filters, event, values, over })}
    >
      <PartyEventTypeField
        isAddingType={isAddingType}
        onAddNewType={() => setAddingType(true)}
        onDeleteType={(id) => typeDeletion.mutate(id)}
      />
      {isAddingType ? (
        <NewEventTypeFields onClose={() => setAddingType(false)} />
      ) : (
        <FieldRow>
          <BoundDatepickerField<PartyEventValues>
            name="date"
            label={t('party_events.modal.fields.date')}
            placeholder={t('party_events.modal.placeholders.date')}
          />
          <BoundTimeField<PartyEventValues>
            name="time"
            label={t('party_events.modal.fields.time')}
            placeholder={t('party_events.modal.placeholders.time')}
          />
        </FieldRow>
      )}
    </FormSideModal>
  )
}
