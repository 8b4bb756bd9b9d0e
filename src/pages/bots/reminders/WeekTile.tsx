/*
 * Shows an owner's week at a glance, with the reminder's time on each day that has one and a dash
 * on the others. It reads the same query as the editor, so both share one cache entry.
 */
import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { Alert } from '@/components/Alert/Alert'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { ScopeRow } from '../cards/MessageCard'
import { remindersQuery, type ReminderOwner } from './queries'
import styles from './reminders.module.css'
import { weekOverview } from './schedule'

export function WeekTile({ owner }: { owner: ReminderOwner }) {
  const { t } = useTranslation()
  // Before the first answer the week is drawn with dashes. isFetched turns true after a failed
  // attempt as well, so the alert waits for a real failure; it also stays away when a later
  // refetch fails but older data is still there.
  const { data, isFetched } = useQuery(remindersQuery(owner))

  return (
    <>
      <ScopeRow scope={owner.scope}>
        <ul className={styles.week}>
          {weekOverview(data?.data ?? []).map(({ weekday, nameKey, isSet, time }) => (
            <li key={weekday} className={cx(styles.day, isSet && styles.setDay)}>
              <Typography type="xs-body" color="tertiary">
                {t(nameKey)}
              </Typography>
              <Typography type="s-strong" color={isSet ? 'primary' : 'tertiary'} className={styles.dayTime}>
                {time}
              </Typography>
            </li>
          ))}
        </ul>
      </ScopeRow>
      {isFetched && !data && (
        <Alert color="danger">{t('settings.telegram_bot_unified.reminder_schedule_load_error')}</Alert>
      )}
    </>
  )
}
