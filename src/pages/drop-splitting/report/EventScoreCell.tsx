/*
 * Draws one party's cell in an event column: a dash for a placeholder column, a zero where the
 * party has no score, and otherwise a button that hands the event, the row and the score to
 * `onClick`. The score comes from `scoreAt`, and `eventPoints` turns it into the number shown.
 */
import type { DropSplitReportRow } from '@/api/records/dropSplit'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { DATE_FORMATS, formatDate, toDay } from '@/utils/dates'
import type { EventDetailsTarget } from '../event-details/EventDetailsModal'
import type { EventColumnEntry } from '../shared/eventEntries'
import styles from './cells.module.css'
import { eventPoints, scoreAt } from './figures'

export function renderClanEventScoreCell(
  event: EventColumnEntry,
  row: DropSplitReportRow,
  onClick: (target: EventDetailsTarget) => void,
) {
  const isPlaceholder = event.eventType === 'empty'
  const eventScore = scoreAt(row, event.id)
  // A recorded score of 0 points is still an object, so it passes this check and becomes a button;
  // the plain '0' stands for no record at all.
  if (isPlaceholder || !eventScore) {
    return (
      <Typography type="s-body" color={isPlaceholder ? 'disabled' : 'secondary'}>
        {isPlaceholder ? '-' : '0'}
      </Typography>
    )
  }

  const points = eventPoints(eventScore)
  return (
    <button
      type="button"
      className={cx(styles.score, points <= 1 && styles.lowScore)}
      aria-label={`${row.partyInfo.title}, ${event.type} ${formatDate(toDay(event.date), DATE_FORMATS.DATE_MONTH)}: ${points}`}
      onClick={() => onClick({ event, party: row, eventScore })}
    >
      {points}
    </button>
  )
}
