import { useTranslation } from 'react-i18next'
import type { ClanEvent, ClanEventInput } from '@/api/records/event'
import { BoundDatepickerField } from '@/components/form/BoundDatepickerField'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { BoundTextField } from '@/components/form/BoundTextField'
import { BoundTimeField } from '@/components/form/BoundTimeField'
import { FormSideModal } from '@/components/form/FormSideModal'
import { required, trimmed } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import type { FormRead } from '@/components/form/types'
import { useClanEventTypeOptions } from '@/hooks/useClanEventTypeOptions'
import { parseDate, toIsoDate } from '@/utils/dates'
import { stripNonNameCharacters } from '@/utils/text'
import styles from './EventFormSideModal.module.css'

interface EventFormValues {
  title: string
  typeId: string
  date: Date | null
  time: string
}

const schema: FormSchema<EventFormValues> = {
  title: [trimmed(required())],
  typeId: [required()],
  date: [required()],
  time: [required()],
}

interface EventFormSideModalProps {
  open: boolean
  onClose: () => void
  /** None creates a new one. */
  event?: ClanEvent
  onSubmit: (body: ClanEventInput) => Promise<unknown>
  reads: readonly FormRead[]
  isLoading: boolean
}

export function EventFormSideModal({ event, onSubmit, ...dialog }: EventFormSideModalProps) {
  const { t } = useTranslation()
  const initialValues: EventFormValues = {
    title: event?.title ?? '',
    typeId: event?.clanEventTypeId ? String(event.clanEventTypeId) : '',
    date: parseDate(event?.date),
    time: event?.time ?? '',
  }

  return (
    <FormSideModal
      {...dialog}
      reads={event && dialog.reads}
      size="m"
      title={t(event ? 'events.modal.edit_title' : 'events.modal.create_title')}
      submitLabel={t(event ? 'events.modal.update' : 'events.create_event')}
      initialValues={initialValues}
      validationSchema={schema}
      onSubmit={({ title, typeId, date, time }) =>
        onSubmit({ title, clanEventTypeId: Number(typeId), date: toIsoDate(date), time })
      }
    >
      <BoundTextField
        name="title"
        label={t('events.modal.fields.title')}
        placeholder={t('events.modal.placeholders.title')}
        format={stripNonNameCharacters}
      />
      <EventTypeField />
      <div className={styles.moment}>
        <BoundDatepickerField
          name="date"
          label={t('events.modal.fields.date')}
          placeholder={t('events.modal.placeholders.date')}
        />
        <BoundTimeField
          name="time"
          label={t('events.modal.fields.time')}
          placeholder={t('events.modal.placeholders.time')}
        />
      </div>
    </FormSideModal>
  )
}

function EventTypeField() {
  const { t } = useTranslation()
  const options = useClanEventTypeOptions()
  return (
    <BoundSelectField
      name="typeId"
      label={t('events.modal.fields.type')}
      placeholder=""
      options={options}
      avatarShape="square"
    />
  )
}
