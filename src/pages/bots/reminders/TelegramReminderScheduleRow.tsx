import { useId, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { ReminderInput } from '@/api/records/telegram'
import { Button } from '@/components/Button/Button'
import { ChatInput } from '@/components/ChatInput/ChatInput'
import type { FormRead } from '@/components/form/types'
import { useReads } from '@/components/form/useReads'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconTrash } from '@/components/icons/IconTrash'
import { ImageLinkField } from '@/components/ImageLinkField/ImageLinkField'
import { Label } from '@/components/Label/Label'
import { Switch } from '@/components/Switch/Switch'
import { TextButton } from '@/components/TextButton/TextButton'
import { TimeField } from '@/components/TimeField/TimeField'
import { Typography } from '@/components/Typography/Typography'
import { useDraft } from '@/hooks/useDraft'
import { singleClick } from '@/utils/singleClick'
import { useReminderMutations, type ReminderOwner } from './queries'
import { ReminderExample } from './ReminderExample'
import styles from './reminders.module.css'
import { DEFAULT_REMINDER, hasChanges, IMAGE_URL_MAX_LENGTH, REMINDER_VARIABLES, timeOf, toSent } from './schedule'

interface TelegramReminderScheduleRowProps {
  owner: ReminderOwner
  weekday: number
  stored: ReminderInput | undefined
  read: FormRead
}

export function TelegramReminderScheduleRow({ owner, weekday, stored, read }: TelegramReminderScheduleRowProps) {
  const { t } = useTranslation()
  const id = useId()
  const { saving, removal } = useReminderMutations(owner, weekday)
  const source = useReads([read])
  // A removed reminder stays in the fields, where Save can store it again.
  const [lastStored, setLastStored] = useState(stored)
  if (stored && stored !== lastStored) setLastStored(stored)
  const { values, draft } = useDraft(stored ?? lastStored ?? DEFAULT_REMINDER, source.isUpToDate)
  const [isTimeEmptied, setTimeEmptied] = useState(false)
  const isDirty = hasChanges(values, stored ?? DEFAULT_REMINDER)

  function edit(change: Partial<ReminderInput>) {
    for (const [name, value] of Object.entries(change)) draft.setAt(name, value)
  }

  async function save() {
    if (await source.refresh()) saving.mutate(toSent(draft.read().values))
  }

  const imageLabel = t('settings.telegram_bot_unified.reminder_template_image_label')
  const textLabel = t('settings.telegram_bot_unified.reminder_template_label')

  // An emptied field changes nothing, and shows the kept time again once it is left.
  function editTime(time: string) {
    const [hour, minute] = time.split(':')
    setTimeEmptied(!time)
    if (hour) edit({ hour: Number(hour) })
    if (minute) edit({ minute: Number(minute) })
  }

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
            onChange={(imageUrl) => edit({ imageUrl })}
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
          isSending={saving.isPending || source.isReading}
          value={values.template}
          onChange={(template) => edit({ template })}
          onSend={() => void save()}
        />
        <div className={styles.variables}>
          {REMINDER_VARIABLES.map(({ name }) => (
            <TextButton key={name} size="s" onClick={() => edit({ template: `${values.template}{${name}}` })}>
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
          onChange={(pinMessage) => edit({ pinMessage })}
        />
        <Switch
          size="s"
          label={t('settings.telegram_bot_unified.reminder_unpin_after_event_label')}
          checked={values.unpinAfterEvent}
          disabled={!values.pinMessage}
          onChange={(unpinAfterEvent) => edit({ unpinAfterEvent })}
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
        <Button size="s" disabled={!isDirty || saving.isPending || source.isReading} onClick={singleClick(save)}>
          {t(saving.isPending ? 'common.states.loading' : 'common.actions.save')}
        </Button>
      </div>
      <ReminderExample template={values.template} imageUrl={values.imageUrl} />
    </>
  )
}
