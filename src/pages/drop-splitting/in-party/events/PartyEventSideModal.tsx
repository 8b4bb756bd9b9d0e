import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { PartyEvent, PartyEventInput } from '@/api/records/partySplit'
import { BoundDatepickerField } from '@/components/form/BoundDatepickerField'
import { BoundTimeField } from '@/components/form/BoundTimeField'
import { FormSideModal } from '@/components/form/FormSideModal'
import { check, required } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import type { FormRead } from '@/components/form/types'
import { ADD_NEW_OPTION_VALUE } from '@/hooks/usePartyEventTypeOptions'
import { parseDate, toDay, toIsoDate } from '@/utils/dates'
import { useDeleteEventType } from '../queries'
import styles from './events.module.css'
import { NewEventTypeFields } from './NewEventTypeFields'
import { PartyEventTypeField } from './PartyEventTypeField'

interface Values {
  partyEventTypeId: string
  date: Date | null
  time: string
}

const schema: FormSchema<Values> = {
  partyEventTypeId: [required(), check((value) => value !== ADD_NEW_OPTION_VALUE, 'common.validation.required')],
  date: [required()],
  time: [required()],
}

interface PartyEventSideModalProps {
  open: boolean
  onClose: () => void
  onCreate: (body: PartyEventInput) => Promise<unknown>
  onUpdate: (id: number, body: PartyEventInput) => Promise<unknown>
  /** None for a new event. */
  event?: PartyEvent
  reads: readonly FormRead[]
  isLoading: boolean
}

export function PartyEventSideModal({
  open,
  onClose,
  onCreate,
  onUpdate,
  event,
  reads,
  isLoading,
}: PartyEventSideModalProps) {
  const { t } = useTranslation()
  const [isAddingType, setAddingType] = useState(false)
  const typeDeletion = useDeleteEventType()
  if (!open && isAddingType) setAddingType(false)

  async function submit({ partyEventTypeId, date, time }: Values) {
    if (!date) return
    const body = { date: toIsoDate(date), time, partyEventTypeId: Number(partyEventTypeId) }
    await (event ? onUpdate(event.id, body) : onCreate(body))
  }

  return (
    <FormSideModal<Values>
      open={open}
      onClose={onClose}
      size="m"
      title={t(event ? 'party_events.modal.edit_title' : 'party_events.modal.create_title')}
      submitLabel={t(event ? 'party_events.modal.update' : 'party_events.modal.create')}
      initialValues={{
        partyEventTypeId: event?.partyEventTypeId ? String(event.partyEventTypeId) : '',
        date: parseDate(toDay(event?.date)),
        time: event?.time ?? '',
      }}
      reads={event && reads}
      validationSchema={schema}
      isLoading={isLoading || isAddingType}
      onSubmit={submit}
    >
      <PartyEventTypeField
        isAddingType={isAddingType}
        onAddNewType={() => setAddingType(true)}
        onDeleteType={(id) => typeDeletion.mutate(id)}
      />
      {isAddingType ? (
        <NewEventTypeFields onClose={() => setAddingType(false)} />
      ) : (
        <div className={styles.when}>
          <BoundDatepickerField
            name="date"
            label={t('party_events.modal.fields.date')}
            placeholder={t('party_events.modal.placeholders.date')}
          />
          <BoundTimeField
            name="time"
            label={t('party_events.modal.fields.time')}
            placeholder={t('party_events.modal.placeholders.time')}
          />
        </div>
      )}
    </FormSideModal>
  )
}
