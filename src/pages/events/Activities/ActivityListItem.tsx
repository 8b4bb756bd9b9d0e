/*
 * Renders one report as a row that is a button, with its event, date, party and a status marker.
 * The row only displays and reports the click; whether it is selected is decided by the list.
 */
import { ActivityReportStatus } from '@tarnwick/common'
import type { PartyActivity } from '@/api/records/activity'
import { EventAvatar } from '@/components/Avatar/EventAvatar'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconClock } from '@/components/icons/IconClock'
import { type Tone, toneClass } from '@/components/styles/tone'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { formatDate, toDay } from '@/utils/dates'
import { singleClick } from '@/utils/singleClick'
import styles from './ActivityList.module.css'

/**
 * The Record type makes the compiler demand a tone for every status, so a status added to the enum
 * cannot be forgotten here.
 */
const STATUS_TONES: Record<ActivityReportStatus, Tone> = {
  APPROVED: 'success',
  PENDING: 'warning',
  FILLED: 'info',
  REJECTED: 'danger',
  SKIPPED: 'default',
}

interface ActivityListItemProps {
  activity: PartyActivity
  selected: boolean
  onSelect: () => void
}

export function ActivityListItem({ activity, selected, onSelect }: ActivityListItemProps) {
  const { title, date, type, status, partyTitle } = activity
  // Only an approved report gets the check. The others share the clock and differ by tone alone: a
  // rejected one is a clock in the danger tone.
  const Marker = status === ActivityReportStatus.APPROVED ? IconCheck : IconClock

  // The selection is exposed through aria-pressed, and a report without a date shows a dash.
  return (
    <li>
      <button
        type="button"
        data-tour="activity-item"
        aria-pressed={selected}
        className={styles.item}
        onClick={singleClick(onSelect)}
      >
        <EventAvatar type={type} size="sm" aria-hidden />
        <span className={styles.lines}>
          <Typography type="m-midi" truncate>
            {title}
          </Typography>
          <Typography type="xs-body" color="secondary">
            {date ? formatDate(toDay(date)) : '-'}
          </Typography>
        </span>
        <span className={cx(styles.lines, styles.end)}>
          <Marker size={16} className={cx(styles.marker, toneClass(STATUS_TONES[status]))} aria-hidden />
          <Typography type="s-body" color="secondary" truncate>
            {partyTitle}
          </Typography>
        </span>
      </button>
    </li>
  )
}
