/*
 * Shows a read-only box that opens a calendar for choosing a day or a range. The value belongs to
 * the owner; local state covers only whether the calendar is open and which month it shows. Both
 * modes share one path: the value is turned into a start and an end, and each choice made in the
 * grid goes through one function that gives the owner the shape its mode expects. Opening with the
 * mouse leaves the focus in the box, while the opening keys move it on to a day, where the grid
 * takes over.
 */
import { useEffect, useEffectEvent, useRef, useState, type KeyboardEvent, type MouseEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { Field, type FieldProps } from '@/components/Field/Field'
import fieldStyles from '@/components/Field/Field.module.css'
import { FieldBox } from '@/components/Field/FieldBox'
import { FieldButton } from '@/components/Field/FieldButton'
import { FieldPanel } from '@/components/Field/FieldPanel'
import { useFieldIds } from '@/components/Field/useFieldIds'
import { IconCalendar } from '@/components/icons/IconCalendar'
import { IconClose } from '@/components/icons/IconClose'
import { cx } from '@/utils/cx'
import { currentDate } from '@/utils/dates'
import { displayValue, EMPTY_RANGE, firstOfMonth, isDayDisabled, rangeWithDay } from './calendar'
import type { DatePreset, DateRange, DayLimits } from './calendar'
import styles from './Calendar.module.css'
import { CalendarFooter } from './CalendarFooter'
import { CalendarGrid } from './CalendarGrid'
import { CalendarHeader } from './CalendarHeader'

export type { DatePreset, DateRange }

export interface DatepickerBaseProps extends FieldProps, DayLimits {
  placeholder?: string
  clearable?: boolean
  /** "dd", "mm" (the month) and "yyyy". */
  dateFormat?: string
  /** Told the first day of the month shown: once at the start, then whenever that month changes. */
  onMonthChange?: (month: Date) => void
  /** Quick choices, in place of the Today button. */
  presets?: readonly DatePreset[]
  'aria-label'?: string
}

/**
 * `range` decides the types of `value` and `onChange` together, so code that touches them must
 * test `props.range`; the defaulted copy does not narrow them.
 */
export type DatepickerFieldProps = DatepickerBaseProps &
  (
    | { range?: false; value?: Date | null; onChange?: (value: Date | null) => void }
    | { range: true; value?: DateRange | null; onChange?: (value: DateRange) => void }
  )

const MIN_CALENDAR_WIDTH = 280

/** Focuses the day that Tab would stop at. A month may have none. */
function focusDay(calendar: HTMLElement | null) {
  // When no day is a tab stop, the first button of the panel takes the focus, from where another
  // month can be reached. Nothing happens if the panel is already gone.
  const target = calendar?.querySelector<HTMLElement>('[tabindex="0"]') ?? calendar?.querySelector('button')
  target?.focus({ preventScroll: true })
}

export function DatepickerField(props: DatepickerFieldProps) {
  const { label, error, helperText, size, disabled, className, minDate, maxDate, highlightedDates } = props
  const { range = false, dateFormat = 'dd/mm/yyyy' } = props
  const limits = { minDate, maxDate, highlightedDates }
  // A single day is handled as a range that never gets an end.
  const value = props.range ? (props.value ?? EMPTY_RANGE) : { start: props.value ?? null, end: null }

  const { t } = useTranslation()
  const { ids, controlProps } = useFieldIds({ label, error, helperText })
  const fieldRef = useRef<HTMLDivElement>(null)
  const inputRef = useRef<HTMLInputElement>(null)
  const calendarRef = useRef<HTMLDivElement>(null)
  const [isOpen, setOpen] = useState(false)
  // The value counts here only for the first render; `open` sets the month anew, since the value
  // may have changed in between.
  const [viewDate, setViewDate] = useState(() => value.start ?? currentDate())

  // A number, because the effect compares dependencies by identity and a fresh Date would be
  // reported on every render. Moving from 5 to 12 March changes `viewDate` but not this.
  const shownMonth = firstOfMonth(viewDate).getTime()
  // Reads the latest callback without being a dependency, so an owner passing a new inline
  // function does not cause another report.
  const reportMonth = useEffectEvent((month: Date) => props.onMonthChange?.(month))
  useEffect(() => {
    reportMonth(new Date(shownMonth))
  }, [shownMonth])

  // A single-day owner gets just the start, which is null after clearing.
  function report(next: DateRange) {
    if (props.range) props.onChange?.(next)
    else props.onChange?.(next.start)
  }

  // The default applies to undefined only: `open()` goes to the chosen day's month, while
  // `open(null)` goes to the current one.
  function open(month = value.start) {
    if (disabled) return
    setViewDate(month ?? currentDate())
    setOpen(true)
    inputRef.current?.focus({ preventScroll: true })
  }

  // Closing removes the focused day from the page, so the focus is handed back to the box.
  function close() {
    setOpen(false)
    inputRef.current?.focus({ preventScroll: true })
  }

  function chooseDay(day: Date) {
    // Single mode always begins from the empty range, so the day becomes the start and no end
    // appears. In range mode 12 March and then 5 March give 5 to 12 March.
    const next = rangeWithDay(range ? value : EMPTY_RANGE, day)
    report(next)
    // A range stays open after its first day, until the second one completes it.
    if (!range || next.end) close()
  }

  // Does not check the limits itself; the footer's button is disabled when today may not be
  // chosen. In range mode the result is a range of one day.
  function chooseToday() {
    const now = currentDate()
    report({ start: now, end: now })
    close()
  }

  function clear(event: MouseEvent) {
    // Otherwise the click would go on to the box, whose handler toggles the calendar.
    event.stopPropagation()
    report(EMPTY_RANGE)
    // Null is needed because `value` still holds the old day in this render, and its month would
    // be shown.
    open(null)
  }

  function handleKeyDown(event: KeyboardEvent) {
    // Tab is not prevented, so the calendar closes and the focus moves on as usual.
    if (event.key === 'Tab') setOpen(false)
    if (!['Enter', ' ', 'ArrowDown'].includes(event.key)) return
    // Keeps Enter from submitting a surrounding form and ArrowDown from scrolling the page.
    event.preventDefault()
    if (!isOpen) open()
    // A calendar opened just now is not in the DOM yet, so focusing a day waits for the next
    // frame. If it was open already, the key simply moves the focus into it.
    requestAnimationFrame(() => focusDay(calendarRef.current))
  }

  const title = t(range ? 'common.datepicker.select_date_range' : 'common.datepicker.select_date')
  const placeholder = props.placeholder ?? title
  const calendarId = `${ids.control}-calendar`

  // The panel is a sibling of the box, not its child, so a click on a day does not reach the box's
  // toggle. `aria-controls` is set only while the panel exists.
  return (
    <Field ref={fieldRef} {...{ ids, label, error, helperText, size, disabled, className }}>
      <FieldBox
        active={isOpen}
        invalid={Boolean(error)}
        disabled={disabled}
        onClick={() => (isOpen ? close() : open())}
      >
        <input
          {...controlProps}
          ref={inputRef}
          readOnly
          role="combobox"
          aria-label={props['aria-label'] ?? (label ? undefined : placeholder)}
          aria-haspopup="dialog"
          aria-expanded={isOpen}
          aria-controls={isOpen ? calendarId : undefined}
          className={cx(fieldStyles.input, styles.input, range && styles.rangeInput)}
          placeholder={placeholder}
          disabled={disabled}
          value={displayValue(value, dateFormat, range)}
          onKeyDown={handleKeyDown}
        />
        {props.clearable && (value.start ?? value.end) && !disabled && (
          <FieldButton divided icon={<IconClose />} aria-label={t('common.datepicker.clear')} onClick={clear} />
        )}
        <FieldButton icon={<IconCalendar />} aria-label={t('common.datepicker.open_calendar')} disabled={disabled} />
      </FieldBox>
      {isOpen && (
        <FieldPanel
          ref={calendarRef}
          id={calendarId}
          role="dialog"
          aria-label={title}
          anchoring={{ anchorRef: fieldRef, flip: false, matchAnchorWidth: MIN_CALENDAR_WIDTH, onClose: close }}
          className={styles.calendar}
        >
          <CalendarHeader
            viewDate={viewDate}
            onPreviousMonth={() => setViewDate(firstOfMonth(viewDate, -1))}
            onNextMonth={() => setViewDate(firstOfMonth(viewDate, 1))}
          />
          <CalendarGrid {...limits} {...{ viewDate, range, value }} onChoose={chooseDay} onMove={setViewDate} />
          <CalendarFooter
            presets={props.presets}
            todayDisabled={isDayDisabled(currentDate(), limits, range)}
            onToday={chooseToday}
            onClose={close}
          />
        </FieldPanel>
      )}
    </Field>
  )
}
