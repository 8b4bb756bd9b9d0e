/*
 * Draws the weeks of one month as day buttons and handles pointing and arrow keys on them. The
 * value and the month shown belong to the owner; local state holds just the day pointed at and the
 * day a key last led to. Days are compared as "yyyy-MM-dd" text, whose order is date order. A key
 * press stores its target and, where needed, asks the owner for another month; once both are
 * rendered, the target is the one button with tab index 0 and receives the focus.
 */
import { useLayoutEffect, useRef, useState, type KeyboardEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { cx } from '@/utils/cx'
import { todayIso, toIsoDate } from '@/utils/dates'
import { isDayDisabled, monthGrid, monthKey, type CalendarCell, type DateRange, type DayLimits } from './calendar'
import styles from './Calendar.module.css'
import { dayByKey } from './dayKeys'

interface CalendarGridProps extends DayLimits {
  viewDate: Date
  range: boolean
  /** Outside range mode the chosen day is `start`. */
  value: DateRange
  onChoose: (day: Date) => void
  /** A key has moved to this day, which may lie in another month. */
  onMove: (day: Date) => void
}

/**
 * The ends may come in either order, since the pointer can be before the start: 12 and 5 March
 * enclose the 8th just as 5 and 12 do. The ends themselves do not count, and a missing one gives
 * false.
 */
function liesBetween(key: string, first?: string, second?: string): boolean {
  if (!first || !second) return false
  return (first < key && key < second) || (second < key && key < first)
}

export function CalendarGrid({ viewDate, range, value, onChoose, onMove, ...limits }: CalendarGridProps) {
  const { t } = useTranslation()
  const gridRef = useRef<HTMLDivElement>(null)
  const [pointedAt, setPointedAt] = useState<string>()
  // A date, since another press may lead to the same day again and must focus it again.
  const [movedTo, setMovedTo] = useState<Date>()
  const moved = movedTo && toIsoDate(movedTo)
  const today = todayIso()
  const start = value.start ? toIsoDate(value.start) : undefined
  const end = value.end ? toIsoDate(value.end) : undefined
  // Only a half-chosen range has a preview; once the end is set, pointing at days changes nothing.
  const previewEnd = range && start && !end ? pointedAt : undefined

  const cells = monthGrid(viewDate)
  const isEnabled = (date: Date) => !isDayDisabled(date, limits, range)
  const enabledKeys = cells.filter(({ date }) => isEnabled(date)).map(({ date }) => toIsoDate(date))
  // The first of these that is shown and enabled wins, so a day reached by key goes before the
  // chosen one. In a month with none of them it is the first enabled day, and without enabled days
  // no button is a tab stop.
  const tabStop = [moved, start, end, today].find((key) => key && enabledKeys.includes(key)) ?? enabledKeys[0]

  // Runs after the new month is in the DOM, because the move and the month change are rendered
  // together. Focusing inside the key handler would still search the old cells.
  useLayoutEffect(() => {
    if (movedTo) gridRef.current?.querySelector<HTMLElement>('[tabindex="0"]')?.focus()
  }, [movedTo])

  function handleKeyDown(event: KeyboardEvent, { date, isCurrentMonth }: CalendarCell) {
    // Without a target the key keeps its normal effect, so Tab can still leave the grid.
    const target = dayByKey(date, event, isEnabled)
    if (!target) return
    event.preventDefault()
    setMovedTo(target)
    // Among the neighbouring months' days a key leaves the month shown as it is.
    if (isCurrentMonth || !enabledKeys.includes(toIsoDate(target))) onMove(target)
  }

  // The label spells out month and year because a day number can occur twice: the grid for March
  // 2025 also shows 1 April.
  function drawDay(cell: CalendarCell) {
    const { day, date, isCurrentMonth } = cell
    const key = toIsoDate(date)
    const selected = key === start || key === end
    return (
      <div key={key} role="gridcell" className={styles.group}>
        <button
          type="button"
          tabIndex={key === tabStop ? 0 : -1}
          aria-label={`${day} ${t(monthKey(date))} ${date.getFullYear()}`}
          aria-pressed={selected}
          aria-current={key === today ? 'date' : undefined}
          disabled={!isEnabled(date)}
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
          onKeyDown={(event) => handleKeyDown(event, cell)}
          onMouseEnter={range ? () => setPointedAt(key) : undefined}
          onMouseLeave={range ? () => setPointedAt(undefined) : undefined}
        >
          {day}
        </button>
      </div>
    )
  }

  // The cells are whole weeks, so the division leaves no rest: 42 cells make six rows.
  return (
    <div ref={gridRef} role="grid" className={styles.grid}>
      {Array.from({ length: cells.length / 7 }, (_, week) => (
        <div key={week} role="row" className={styles.group}>
          {cells.slice(week * 7, week * 7 + 7).map(drawDay)}
        </div>
      ))}
    </div>
  )
}
