import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { cx } from '@/utils/cx'
import { todayIso, toIsoDate } from '@/utils/dates'
import { isDayDisabled, monthGrid, monthKey, type DateRange, type DayLimits } from './calendar'
import styles from './Calendar.module.css'

interface CalendarGridProps extends DayLimits {
  viewDate: Date
  range: boolean
  /** Outside range mode the chosen day is `start`. */
  value: DateRange
  onChoose: (day: Date) => void
}

function liesBetween(key: string, first?: string, second?: string): boolean {
  if (!first || !second) return false
  return (first < key && key < second) || (second < key && key < first)
}

export function CalendarGrid({ viewDate, range, value, onChoose, ...limits }: CalendarGridProps) {
  const { t } = useTranslation()
  const [pointedAt, setPointedAt] = useState<string>()
  const today = todayIso()
  const start = value.start ? toIsoDate(value.start) : undefined
  const end = value.end ? toIsoDate(value.end) : undefined
  const previewEnd = range && start && !end ? pointedAt : undefined

  return (
    <div className={styles.grid}>
      {monthGrid(viewDate).map(({ day, date, isCurrentMonth }) => {
        const key = toIsoDate(date)
        const selected = key === start || key === end
        return (
          <button
            key={key}
            type="button"
            aria-label={`${day} ${t(monthKey(date))} ${date.getFullYear()}`}
            aria-pressed={selected}
            aria-current={key === today ? 'date' : undefined}
            disabled={isDayDisabled(date, limits, range)}
            className={cx(
              styles.day,
              !isCurrentMonth && styles.otherMonth,
              limits.highlightedDates?.has(key) && styles.dotted,
              liesBetween(key, start, end) && styles.inRange,
              !selected && (key === previewEnd || liesBetween(key, start, previewEnd)) && styles.preview,
              end && start !== end && key === start && styles.rangeStart,
              start !== end && key === end && styles.rangeEnd,
            )}
            onClick={() => onChoose(date)}
            onMouseEnter={range ? () => setPointedAt(key) : undefined}
            onMouseLeave={range ? () => setPointedAt(undefined) : undefined}
          >
            {day}
          </button>
        )
      })}
    </div>
  )
}
