/*
 * Offers one side modal for both creating and editing an event. The presence of event switches the
 * titles, the starting values and, inside the save mutation, the request. The bound fields refer
 * to the form's values by name, so each name must be a key of EventFormValues. Submitted values go
 * to useSaveEvent, which also takes care of the toasts and the refreshed lists.
 */
import { useTranslation } from 'react-i18next'
import type { ClanEvent } from '@/api/records/event'
import { Field } from '@/components/Field/Field'
import { useFieldIds } from '@/components/Field/useFieldIds'
import { BoundDatepickerField } from '@/components/form/BoundDatepickerField'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { BoundTextField } from '@/components/form/BoundTextField'
import { BoundTimeField } from '@/components/form/BoundTimeField'
import { FieldRow } from '@/components/form/FieldRow'
import { FormSideModal } from '@/components/form/FormSideModal'
import { useClanEventTypeOptions } from '@/hooks/useClanEventTypeOptions'
import { useClanEventTypes } from '@/hooks/useClanEventTypes'
import { stripNonNameCharacters } from '@/utils/text'
import { EVENT_FORM_RULES, type EventFormValues, toFormValues } from './eventForm'
import { useSaveEvent } from './queries'

interface EventFormSideModalProps {
  open: boolean
  onClose: () => void
  /** None creates a new one. */
  event?: ClanEvent
}

/**
 * The rest props carry open and onClose straight to the modal. Without an event, toFormValues
 * yields empty fields.
 */
export function EventFormSideModal({ event, ...dialog }: EventFormSideModalProps) {
  const { t } = useTranslation()
  // Submitting uses mutateAsync, so the form receives a promise and can tell when the save ended
  // or failed. The event goes along as it was when the form was rendered, and over is passed on
  // for the mutation to apply to the latest record.
  const save = useSaveEvent()

  return (
    <FormSideModal
      {...dialog}
      size="m"
      title={t(event ? 'events.modal.edit_title' : 'events.modal.create_title')}
      submitLabel={t(event ? 'events.modal.update' : 'events.create_event')}
      initialValues={toFormValues(event)}
      validationSchema={EVENT_FORM_RULES}
      onSubmit={(values, { over }) => save.mutateAsync({ event, values, over })}
    >
      <BoundTextField<EventFormValues>
        name="title"
        label={t('events.modal.fields.title')}
        placeholder={t('events.modal.placeholders.title')}
        format={stripNonNameCharacters}
      />
      <EventTypeField />
      <FieldRow>
        <BoundDatepickerField<EventFormValues>
          name="date"
          label={t('events.modal.fields.date')}
          placeholder={t('events.modal.placeholders.date')}
        />
        <BoundTimeField<EventFormValues>
          name="time"
          label={t('events.modal.fields.time')}
          placeholder={t('events.modal.placeholders.time')}
        />
      </FieldRow>
    </FormSideModal>
  )
}

/**
 * A component of its own, so the type queries and their updates concern this field rather than the
 * whole modal.
 */
function EventTypeField() {
  const { t } = useTranslation()
  const options = useClanEventTypeOptions()
  const { read } = useClanEventTypes()
  // Waiting for isSuccess keeps a list that is still loading, or failed to load, from being
  // reported as having no active types.
  const hasNoTypes = read.isSuccess && options.length === 0
  // The text has a frame of its own, since the select would put "Required field" in its place.
  const { ids } = useFieldIds({})

  return (
    <Field ids={ids} helperText={hasNoTypes ? t('settings.schedule.no_active') : undefined}>
      <BoundSelectField<EventFormValues>
        name="typeId"
        label={t('events.modal.fields.type')}
        placeholder=""
        options={options}
        avatarShape="square"
      />
    </Field>
  )
}
