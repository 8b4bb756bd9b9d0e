/*
 * Renders the form for one event type: without `type` it creates a new one, otherwise it edits the
 * stored one. The entries are plain strings held by the form controller, which starts from
 * `toEntries`; `bind` ties a field to its entry, and a submit passes through the controller to the
 * `onSubmit` prop. When that promise resolves and the editor is still open, `onClose` is called.
 * The save button obeys `canSave`, and the schedule fields are rendered only for a stored type.
 */
import { useTranslation } from 'react-i18next'
import type { ClanEventType } from '@/api/records/event'
import type { EventTypeSchedule } from '@/api/records/setting'
import { Avatar } from '@/components/Avatar/Avatar'
import { Button } from '@/components/Button/Button'
import { submitQuietly } from '@/components/form/submitQuietly'
import type { FormSave } from '@/components/form/types'
import { useFormController } from '@/components/form/useFormController'
import { IconImage } from '@/components/icons/IconImage'
import { Picture } from '@/components/Picture/Picture'
import { SelectField } from '@/components/SelectField/SelectField'
import { Textarea } from '@/components/Textarea/Textarea'
import { TextButton } from '@/components/TextButton/TextButton'
import { TextField } from '@/components/TextField/TextField'
import { TimeField } from '@/components/TimeField/TimeField'
import { useOpening } from '@/hooks/useOpening'
import { cx } from '@/utils/cx'
import { singleClick } from '@/utils/singleClick'
import { SCHEDULE_DAYS } from '../eventSchedule'
import styles from './EventTypeEditor.module.css'
import { canSave, EVENT_TYPE_TITLE_PATTERN, type EventTypeEntries, toEntries } from './eventTypeRules'

/**
 * The empty value stands for no day and comes first; the weekdays follow as '1' to '7', so
 * 'friday' at position 4 gets '5'. `toScheduleEntry` turns such a string back into a number. The
 * labels remain translation keys because `t` is available only inside the component.
 */
const WEEKDAY_OPTIONS = [
  { value: '', labelKey: 'settings.not_set' },
  ...SCHEDULE_DAYS.map(
    (day, index) => ({ value: String(index + 1), labelKey: `settings.schedule.days.${day}` }) as const,
  ),
] as const

interface EventTypeEditorProps {
  /** None creates a new one, which gets its schedule only afterwards. */
  type?: ClanEventType
  schedule?: EventTypeSchedule
  /**
   * Does not hide the form, which renders either way; it tells `useOpening` when an opening begins
   * and ends.
   */
  isOpen: boolean
  /** Cancels a new type, and ends either kind once it is saved. */
  onClose: () => void
  /** When the type and its schedule were last read. */
  readAt?: number
  /** Some type of the list is being updated. */
  isUpdating?: boolean
  /**
   * Has to reject when the save fails, since a promise that resolves leads on to `onClose`.
   */
  onSubmit: (save: FormSave<EventTypeEntries>) => Promise<unknown>
  /**
   * Called by the delete button, which appears only together with `type`, so a new type needs no
   * handler.
   */
  onDelete?: () => void
  className?: string
}

export function EventTypeEditor({
  type,
  schedule,
  isOpen,
  onClose,
  readAt,
  isUpdating = false,
  onSubmit,
  onDelete,
  className,
}: EventTypeEditorProps) {
  const { t } = useTranslation()
  const opening = useOpening(isOpen)
  const form = useFormController({
    initialValues: toEntries(type, schedule),
    readAt,
    async onSubmit(values, { over }) {
      // Taken before the wait, so that the answer concerns the opening in which the save began.
      // Without it, a slow save that ends after the user has closed the editor would call
      // `onClose` once more and could shut an editor opened anew.
      const isStillOpen = opening.remember()
      // `values` suits a creation, which stores the entries as typed; `over` suits an edit, which
      // applies the changes to a freshly read type.
      await onSubmit({ values, over })
      if (isStillOpen()) onClose()
    },
  })
  const entries = form.values
  const bind = (name: keyof EventTypeEntries) => ({
    value: entries[name],
    // A cleared field may report undefined, but the entries hold strings, so it becomes ''.
    onChange: (value: string | undefined) => form.setFieldValue(name, value ?? ''),
  })

  const addressPlaceholder = t('party_events.add_type_modal.placeholders.image_url')
  // Only a new type is previewed here; for a stored one this is '' and the picture is left out.
  // Trimming makes an address of mere blanks count as none.
  const previewUrl = type ? '' : entries.imageUrl.trim()

  // An empty title passes the pattern, so it disables the save button without an error text; a
  // title with other letters does both. The button is also disabled while some type of the list is
  // being updated.
  return (
    <div className={cx(styles.editor, className)}>
      <TextField
        {...bind('title')}
        autoFocus={!type}
        label={{ text: t('party_events.add_type_modal.fields.title'), required: true }}
        placeholder={t('party_events.add_type_modal.placeholders.title')}
        error={EVENT_TYPE_TITLE_PATTERN.test(entries.title) ? undefined : t('common.validation.latin_only')}
      />
      <Textarea
        {...bind('description')}
        label={t('events.modal.fields.description')}
        placeholder={t('settings.event_types.description_placeholder')}
        helperText={t('settings.event_types.description_hint')}
      />
      <div className={styles.logo}>
        <Avatar size="sm" shape="square" src={entries.logoUrl.trim()} placeholder={<IconImage />} aria-hidden />
        <TextField {...bind('logoUrl')} label={t('events.add_type.logo_url')} placeholder={addressPlaceholder} />
      </div>
      <TextField
        {...bind('imageUrl')}
        label={t('events.add_type.image_url')}
        helperText={t('events.add_type.image_hint')}
        placeholder={addressPlaceholder}
      />
      {previewUrl && <Picture src={previewUrl} alt={entries.title || 'Preview'} className={styles.preview} />}
      {type && (
        <div className={styles.schedule}>
          <SelectField
            {...bind('day')}
            clearable
            label={t('settings.event_types.schedule_day')}
            options={WEEKDAY_OPTIONS.map(({ value, labelKey }) => ({ value, label: t(labelKey) }))}
          />
          <TimeField {...bind('time')} label={t('events.modal.fields.time')} placeholder="--:--" minuteStep={5} />
        </div>
      )}
      <div className={styles.buttons}>
        {type ? (
          <TextButton size="s" variant="danger" className={styles.delete} onClick={onDelete}>
            {t('common.actions.delete')}
          </TextButton>
        ) : (
          <Button size="s" variant="secondary" onClick={onClose}>
            {t('common.actions.cancel')}
          </Button>
        )}
        <Button
          size="s"
          disabled={isUpdating || form.isSubmitting || !canSave(entries)}
          onClick={singleClick(() => submitQuietly(form))}
        >
          {t(type ? 'common.actions.save' : 'party_events.add_type_modal.create')}
        </Button>
      </div>
    </div>
  )
}
