/*
 * Cells for a member's boost score and for their attendance at one event. Both turn missing
 * figures into a number before showing them, so a member without data still gets a readable cell.
 * Attendance is looked up by member and event, and the entry found decides the points, the weight
 * and the colour.
 */
import type { TFunction } from 'i18next'
import type { InPartyAttendanceEntry, InPartyMemberDrop, InPartyReportEvent } from '@/api/records/partySplit'
import { IconEyeOff } from '@/components/icons/IconEyeOff'
import { Progress } from '@/components/Progress/Progress'
import { Status } from '@/components/Status/Status'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import { Typography, type TypographyColor } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { DATE_FORMATS, formatDate, toDay } from '@/utils/dates'
import { formatNumber } from '@/utils/numbers'
import { attendanceAt, numberOrZero } from '../report'
import styles from './table.module.css'

export function BoostCell({
  score,
  isIgnored,
  t,
}: {
  score?: number | null
  /**
   * An ignored score is still shown, with a muted bar and a status whose tooltip explains it.
   */
  isIgnored?: boolean | null
  t: TFunction
}) {
  return (
    <div className={styles.boost}>
      <Progress
        showValue
        value={numberOrZero(score)}
        aria-label={t('in_party_drop_splitting.table.boost_score')}
        className={cx(styles.bar, isIgnored && styles.ignored)}
      />
      {isIgnored && (
        <Tooltip content={t('in_party_drop_splitting.table.boost_ignored_hint')}>
          <Status variant="outline" startIcon={<IconEyeOff />} live={false}>
            {t('in_party_drop_splitting.table.boost_ignored')}
          </Status>
        </Tooltip>
      )}
    </div>
  )
}

/**
 * Being present is checked first: a missing entry or an absent member is grey whatever `inTime`
 * says. Present members are green when in time and amber when not.
 */
function attendanceColor(entry: InPartyAttendanceEntry | undefined): TypographyColor {
  if (!entry?.present) return 'tertiary'
  return entry.inTime ? 'success' : 'warning'
}

interface AttendanceCellProps {
  member: InPartyMemberDrop
  event: InPartyReportEvent
  /**
   * Gets the event alone, so a click on any member's cell reports the same thing for that column.
   */
  onClick: (event: InPartyReportEvent) => void
}

export function AttendanceCell({ member, event, onClick }: AttendanceCellProps) {
  // Placeholder columns leave here, before the attendance lookup, and show a dash that can't be
  // clicked.
  if (event.eventType === 'empty') {
    return (
      <Typography type="s-body" color="tertiary">
        -
      </Typography>
    )
  }

  const entry = attendanceAt(member, event)
  // Weight and colour follow `present`, not the points, so an absent member who has points still
  // gets them in plain grey.
  const points = formatNumber(numberOrZero(entry?.points), 2)
  return (
    <button
      type="button"
      data-tour="pds-attendance"
      className={styles.attendance}
      aria-label={`${member.nickname}, ${event.type} ${formatDate(toDay(event.date), DATE_FORMATS.DATE_MONTH)}: ${points}`}
      onClick={() => onClick(event)}
    >
      <Typography type={entry?.present ? 's-strong' : 's-body'} color={attendanceColor(entry)}>
        {points}
      </Typography>
    </button>
  )
}
