/*
 * Loads one owner's reminders and edits them a weekday at a time, with the days as tabs above the
 * editor of the chosen one. That editor is keyed by weekday, so each day starts with state of its
 * own.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Alert } from '@/components/Alert/Alert'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { Tabs } from '@/components/Tabs/Tabs'
import { cx } from '@/utils/cx'
import { remindersQuery, type ReminderOwner } from './queries'
import styles from './reminders.module.css'
import { reminderOn, weekOverview } from './schedule'
import { TelegramReminderScheduleRow } from './TelegramReminderScheduleRow'

export function TelegramReminderSchedulesEditor({ owner }: { owner: ReminderOwner }) {
  const { t } = useTranslation()
  // 0 is Monday and 6 is Sunday, the numbering of weekOverview. Tabs work with strings, hence the
  // conversions.
  const [weekday, setWeekday] = useState(0)
  const { data, dataUpdatedAt, isPending, isFetched } = useQuery(remindersQuery(owner))
  // A retry after a failed first load can be pending again. isFetched keeps the editor in place
  // then, where the skeleton would unmount it together with what was typed.
  if (isPending && !isFetched) return <Skeleton width="100%" height={220} />

  const schedules = data?.data ?? []
  const days = weekOverview(schedules).map((day) => ({
    value: String(day.weekday),
    label: t(day.nameKey),
    hint: day.time,
    className: cx(styles.dayTab, day.isSet && styles.setDay),
  }))

  // The tabs stand outside the day's editor, so that they keep the focus when another day rebuilds it.
  return (
    <div className={styles.editor}>
      {!data && <Alert color="danger">{t('settings.telegram_bot_unified.reminder_schedule_load_error')}</Alert>}
      <Tabs
        variant="ghost"
        fullWidth
        items={days}
        value={String(weekday)}
        onChange={(day) => setWeekday(Number(day))}
      />
      <TelegramReminderScheduleRow
        key={weekday}
        owner={owner}
        weekday={weekday}
        stored={reminderOn(schedules, weekday)}
        readAt={dataUpdatedAt}
      />
    </div>
  )
}
