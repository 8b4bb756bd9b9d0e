/*
 * Lets the user choose a date and an event for the batch. Both fields read from and write to the
 * `choice` object and the component keeps no state, so how a new date affects the chosen event is
 * settled by whoever provides `choice`.
 */
import { useTranslation } from 'react-i18next'
import { DatepickerField } from '@/components/DatepickerField/DatepickerField'
import { SelectField } from '@/components/SelectField/SelectField'
import styles from './AIExtractTab.module.css'
import type { ExtractEventChoice } from './useRecentExtractEvents'

interface EventPickerProps {
  choice: ExtractEventChoice
  disabled: boolean
}

export function EventPicker({ choice, disabled }: EventPickerProps) {
  const { t } = useTranslation()
  // With no events to offer, the event field is disabled, but the date field stays usable.
  return (
    <>
      <DatepickerField
        className={styles.date}
        placeholder={t('event_detail.extract_activity.select_date')}
        value={choice.selectedDate}
        onChange={choice.setSelectedDate}
        minDate={choice.minDate}
        maxDate={choice.maxDate}
        highlightedDates={choice.eventDateSet}
        disabled={disabled}
      />
      <SelectField
        className={styles.event}
        avatarShape="square"
        placeholder={t('event_detail.extract_activity.select_event')}
        options={choice.eventOptions}
        disabled={disabled || choice.eventOptions.length === 0}
        value={choice.selectedEventId}
        onChange={choice.setSelectedEventId}
      />
    </>
  )
}
