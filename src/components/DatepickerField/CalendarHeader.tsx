/*
 * Shows the month in view between two buttons that step through the months, with the weekday names
 * below. It keeps no state: a click only calls the owner, who passes the new date back in.
 */
import { useTranslation } from 'react-i18next'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconChevron } from '@/components/icons/IconChevron'
import { monthKey, WEEKDAYS } from './calendar'
import styles from './Calendar.module.css'

interface CalendarHeaderProps {
  /**
   * Only its month and year are read.
   */
  viewDate: Date
  onPreviousMonth: () => void
  onNextMonth: () => void
}

export function CalendarHeader({ viewDate, onPreviousMonth, onNextMonth }: CalendarHeaderProps) {
  const { t } = useTranslation()
  // The title is a live region, so a screen reader announces the new month while focus stays on
  // the button. The weekdays start on Sunday, as the grid's columns do.
  return (
    <>
      <div className={styles.header}>
        <IconButton
          variant="ghost"
          size="s"
          icon={<IconChevron direction="left" />}
          aria-label={t('common.datepicker.prev_month')}
          onClick={onPreviousMonth}
        />
        <span className={styles.title} aria-live="polite">
          {`${t(monthKey(viewDate))} ${viewDate.getFullYear()}`}
        </span>
        <IconButton
          variant="ghost"
          size="s"
          icon={<IconChevron direction="right" />}
          aria-label={t('common.datepicker.next_month')}
          onClick={onNextMonth}
        />
      </div>
      <div className={styles.weekdays}>
        {WEEKDAYS.map((weekday) => (
          <span key={weekday}>{t(`common.datepicker.days.${weekday}`)}</span>
        ))}
      </div>
    </>
  )
}
