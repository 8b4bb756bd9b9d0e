/*
 * Edits the reminder of one weekday: picture link, time, text and pin switches, with a live
 * example below. The form starts from the stored reminder, or from the default when there is none.
 * Saves and removals go through useReminderMutations, which updates the cached list, and the
 * result returns here as a new stored prop. The local state belongs to a single weekday, so the
 * parent has to key the row by it.
 */
import { useId, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { ReminderInput } from '@/api/records/telegram'
import { Button } from '@/components/Button/Button'
import { ChatInput } from '@/components/ChatInput/ChatInput'
import { submitQuietly } from '@/components/form/submitQuietly'
import { useFormController } from '@/components/form/useFormController'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconTrash } from '@/components/icons/IconTrash'
import { ImageLinkField } from '@/components/ImageLinkField/ImageLinkField'
import { Label } from '@/components/Label/Label'
import { Switch } from '@/components/Switch/Switch'
import { TextButton } from '@/components/TextButton/TextButton'
import { TimeField } from '@/components/TimeField/TimeField'
import { Typography } from '@/components/Typography/Typography'
import { singleClick } from '@/utils/singleClick'
import { useReminderMutations, type ReminderOwner } from './queries'
import { ReminderExample } from './ReminderExample'
import styles from './reminders.module.css'
import {
  DEFAULT_REMINDER,
  hasChanges,
  IMAGE_URL_MAX_LENGTH,
  REMINDER_VARIABLES,
  reminderSchema,
  timeOf,
  toFields,
} from './schedule'

interface TelegramReminderScheduleRowProps {
  owner: ReminderOwner
  weekday: number
  /**
   * Undefined while the weekday has no reminder, which hides the Remove button and makes the
   * default the measure for unsaved changes.
   */
  stored: ReminderInput | undefined
  /** When the reminders were last read. */
  readAt: number
}

export function TelegramReminderScheduleRow({ owner, weekday, stored, readAt }: TelegramReminderScheduleRowProps) {
  const { t } = useTranslation()
  // Prefixes the ids of the fields, so that their labels stay tied to them even with several rows
  // on a page.
  const id = useId()
  const { saving, removal } = useReminderMutations(owner, weekday)
  // A removed reminder stays in the fields, where Save can store it again.
  const [lastStored, setLastStored] = useState(stored)
  // Setting state while rendering makes React render again at once, and the comparison ends that
  // after one round. An undefined stored is skipped, so the last reminder outlives its removal.
  if (stored && stored !== lastStored) setLastStored(stored)
  // The switch's choice at the last save. With the pin off, "unpin" is stored as false even if the
  // switch is on; toFields uses this value to keep the switch on. Before the first save it is
  // undefined, and the stored value counts.
  const [savedUnpin, setSavedUnpin] = useState<boolean>()
  const form = useFormController({
    initialValues: toFields(stored ?? lastStored ?? DEFAULT_REMINDER, savedUnpin),
    validationSchema: reminderSchema,
    readAt,
    // over is passed on unused, because the mutation first reads the latest reminder and only then
    // applies over to it.
    onSubmit(values, { over }) {
      // Set before the request, so that the choice is already known when the saved reminder comes
      // back as stored.
      setSavedUnpin(values.unpinAfterEvent)
      return saving.mutateAsync({ values, over })
    },
  })
  const { values, setFieldValue, isSubmitting, isValid } = form
  // Kept outside the form, whose hour and minute are numbers and have no empty state.
  const [isTimeEmptied, setTimeEmptied] = useState(false)
  // Measured against the default once the reminder is gone, not against lastStored: a removed
  // 19:30 reminder left in the fields differs from 12:00 without a text, so Save is enabled.
  // Flipping "unpin" while the pin is off is no change, as hasChanges compares what would be sent.
  const isDirty = hasChanges(values, stored ?? DEFAULT_REMINDER)

  const imageLabel = t('settings.telegram_bot_unified.reminder_template_image_label')
  const textLabel = t('settings.telegram_bot_unified.reminder_template_label')

  // An emptied field changes nothing, and shows the kept time again once it is left.
  function editTime(time: string) {
    // "09:05" sets 9 and 5. An empty string splits into one empty part, so hour is '' and minute
    // undefined, and neither is set.
    const [hour, minute] = time.split(':')
    setTimeEmptied(!time)
    // Tests the text, not the number, so "00" passes and midnight can be set.
    if (hour) setFieldValue('hour', Number(hour))
    if (minute) setFieldValue('minute', Number(minute))
  }

  // The two ways to save have different conditions. The chat input needs a text that is not blank,
  // but no changes; the Save button needs changes, but accepts a blank text, which leaves the day
  // shown as not set. A variable button adds its placeholder at the end of the text: "Raid "
  // becomes "Raid {eventTime}".
  return (
    <>
      <div className={styles.pictureAndTime}>
        <div className={styles.field}>
          <Label htmlFor={`${id}-image`}>{imageLabel}</Label>
          <ImageLinkField
            id={`${id}-image`}
            label={imageLabel}
            maxLength={IMAGE_URL_MAX_LENGTH}
            value={values.imageUrl ?? ''}
            onChange={(link) => setFieldValue('imageUrl', link)}
          />
        </div>
        <TimeField
          label={t('settings.telegram_bot_unified.reminder_time_label')}
          value={isTimeEmptied ? '' : timeOf(values)}
          onChange={editTime}
          onBlur={() => setTimeEmptied(false)}
        />
      </div>
      <div className={styles.field}>
        <Label htmlFor={`${id}-text`}>{textLabel}</Label>
        <ChatInput
          id={`${id}-text`}
          aria-label={textLabel}
          placeholder={t('settings.telegram_bot_unified.reminder_template_placeholder')}
          sendLabel={t('common.actions.save')}
          sendIcon={<IconCheck />}
          canSend={isValid && values.template.trim() !== ''}
          isSending={isSubmitting}
          value={values.template}
          onChange={(text) => setFieldValue('template', text)}
          onSend={() => submitQuietly(form)}
        />
        <div className={styles.variables}>
          {REMINDER_VARIABLES.map(({ name }) => (
            <TextButton key={name} size="s" onClick={() => setFieldValue('template', `${values.template}{${name}}`)}>
              + {t(`settings.telegram_bot_unified.reminder_var_${name}`)}
            </TextButton>
          ))}
        </div>
      </div>
      <div className={styles.switches}>
        <Switch
          size="s"
          label={t('settings.telegram_bot_unified.reminder_pin_message_label')}
          checked={values.pinMessage}
          onChange={(isOn) => setFieldValue('pinMessage', isOn)}
        />
        <Switch
          size="s"
          label={t('settings.telegram_bot_unified.reminder_unpin_after_event_label')}
          checked={values.unpinAfterEvent}
          disabled={!values.pinMessage}
          onChange={(isOn) => setFieldValue('unpinAfterEvent', isOn)}
        />
      </div>
      <div className={styles.footer}>
        {stored && (
          <TextButton
            size="s"
            variant="danger"
            className={styles.remove}
            startIcon={<IconTrash />}
            disabled={removal.isPending}
            onClick={singleClick(() => removal.mutate())}
          >
            {t('common.actions.remove')}
          </TextButton>
        )}
        {isDirty && (
          <Typography type="xs-body" color="warning">
            {t('settings.telegram_bot_unified.reminder_template_unsaved')}
          </Typography>
        )}
        <Button
          size="s"
          disabled={!isDirty || !isValid || isSubmitting}
          onClick={singleClick(() => submitQuietly(form))}
        >
          {t(isSubmitting ? 'common.states.loading' : 'common.actions.save')}
        </Button>
      </div>
      <ReminderExample template={values.template} imageUrl={values.imageUrl} />
    </>
  )
}
