/*
 * Lets a time be typed into a masked input or picked from hour and minute columns in a panel. The
 * parent owns the value, while the field keeps its own text, since half-typed input is often no
 * time yet. Each typed text that reads as a time is reported at once; Tab, Enter, blur and
 * dismissal then settle the text into a full time, an empty one or the last meant value. Picks
 * write text and value together, and focus goes back to the input when the last column is done.
 */
import { useId, useRef, useState, type ChangeEvent, type FocusEvent, type KeyboardEvent } from 'react'
import type { FieldProps } from '@/components/Field/Field'
import { FieldPanel } from '@/components/Field/FieldPanel'
import { IconClock } from '@/components/icons/IconClock'
import { useLayerState } from '@/components/Layer/useLayerState'
import { TextField } from '@/components/TextField/TextField'
import { TimeColumn } from './TimeColumn'
import styles from './TimeField.module.css'
import { HOUR_OPTIONS, maskTimeInput, minuteOptions, normalizeTime, roundMinutesToStep } from './timeRules'

export interface TimeFieldProps extends FieldProps {
  /** "HH:mm", or empty for no time. */
  value?: string
  /**
   * Also called while typing is under way, so it can receive a passing time such as 02:30; an
   * emptied input reports "".
   */
  onChange?: (value: string) => void
  minuteStep?: number
  /**
   * Picking an hour then closes the panel; the minutes of the current value are still kept,
   * rounded to the step.
   */
  hideMinutes?: boolean
  placeholder?: string
  /** The focus left the input for a place outside the panel. */
  onBlur?: () => void
  'aria-label'?: string
}

/** Focuses a column's chosen option, or its first. */
function focusColumn(list: HTMLElement | null) {
  list?.querySelector<HTMLElement>('[tabindex="0"]')?.focus()
}

export function TimeField({
  value = '',
  onChange,
  minuteStep = 5,
  hideMinutes = false,
  placeholder = 'HH:mm',
  size = 'm',
  onBlur,
  ...fieldProps
}: TimeFieldProps) {
  const id = useId()
  const fieldRef = useRef<HTMLDivElement>(null)
  const inputRef = useRef<HTMLInputElement>(null)
  const panelRef = useRef<HTMLDivElement>(null)
  const hoursRef = useRef<HTMLDivElement>(null)
  const minutesRef = useRef<HTMLDivElement>(null)
  // A ref and not state, because the focus event runs during the focus() call and its handler must
  // see the flag at once.
  const isTakingFocusBack = useRef(false)
  const { isOpen, isShown, open: show, close: hide } = useLayerState()

  const [text, setText] = useState(value)
  const [lastValue, setLastValue] = useState(value)
  // What an impossible time gives way to: not the 02:30 that was reported on the way from 14:30 to 25:30.
  const [meantValue, setMeantValue] = useState(value)
  // Adjusts state during render when the parent's value changes. Storing lastValue first ends the
  // repetition, as the next pass finds both equal.
  if (value !== lastValue) {
    setLastValue(value)
    // Typing 18 over the hour of 14:30 gives the text "1:30" and the value "01:30". Writing that
    // value back would add a zero in the middle of typing, so the text stays.
    const isUnfinished = text !== lastValue && text !== normalizeTime(text)
    if (!isUnfinished) setText(value)
    // A value that differs from what the unfinished text means came from elsewhere, and becomes
    // the new fallback without disturbing the typing.
    if (!isUnfinished || value !== normalizeTime(text)) setMeantValue(value)
  }

  const [hour, minutes] = value ? value.split(':') : []
  // Rounded for the column and for hour picks only; the input goes on showing a value such as
  // 00:07.
  const minute = minutes === undefined ? undefined : roundMinutesToStep(minutes, minuteStep)

  function open() {
    if (!fieldProps.disabled && !isTakingFocusBack.current) show()
  }

  function closeToInput() {
    hide()
    isTakingFocusBack.current = true
    inputRef.current?.focus({ preventScroll: true })
    isTakingFocusBack.current = false
  }

  function settleText() {
    // Empty is handled first because normalizeTime gives undefined for it too, which would bring
    // the old time back.
    const time = text === '' ? '' : (normalizeTime(text) ?? meantValue)
    setText(time)
    setMeantValue(time)
    // Settling can run twice, on Tab and again on blur; an unchanged time is not reported again.
    if (time !== value) onChange?.(time)
  }

  function dismiss() {
    closeToInput()
    settleText()
  }

  function handleTyping(typed: string, { target }: ChangeEvent<HTMLInputElement>) {
    const masked = maskTimeInput(typed)
    // Undefined means "not a time yet" and is not reported, unlike "", which clears the value.
    const time = masked === '' ? '' : normalizeTime(masked)
    // With the caret further left, the hour of "1:30" may be on its way to 18, and gets no zero yet.
    const isAtEnd = target.selectionEnd === typed.length
    setText(isAtEnd ? (time ?? masked) : masked)
    if (time !== undefined) onChange?.(time)
  }

  // A part not chosen yet counts as 00, so picking minute 15 in an empty field gives 00:15. The
  // padding covers a value such as "9:30", whose hour has one digit.
  function pick(pickedHour = '00', pickedMinute = '00') {
    const time = `${pickedHour.padStart(2, '0')}:${pickedMinute}`
    setText(time)
    onChange?.(time)
  }

  // From the keyboard the focus moves on to the minutes; a pointer pick leaves the panel open and
  // the focus alone.
  function pickHour(picked: string, byKeyboard: boolean) {
    pick(picked, minute)
    if (hideMinutes) closeToInput()
    else if (byKeyboard) focusColumn(minutesRef.current)
  }

  function pickMinute(picked: string) {
    pick(hour, picked)
    closeToInput()
  }

  function handleKeyDown(event: KeyboardEvent) {
    if (event.key === 'Tab') dismiss()
    // It sends the form, which is to get the time that the field then shows.
    if (event.key === 'Enter') settleText()
    if (event.key !== 'ArrowDown') return
    event.preventDefault()
    open()
    // The columns exist only after the panel has rendered, so the focus waits for the next frame.
    // If the field is disabled there is no list, and focusColumn does nothing.
    requestAnimationFrame(() => focusColumn(hoursRef.current))
  }

  function handleBlur(event: FocusEvent) {
    // Moving into the panel is not leaving the field. Without this check the panel would close as
    // soon as one of its options took the focus.
    if (panelRef.current?.contains(event.relatedTarget)) return
    hide()
    settleText()
    onBlur?.()
  }

  return (
    <>
      <TextField
        {...fieldProps}
        ref={inputRef}
        fieldRef={fieldRef}
        size={size}
        role="combobox"
        autoComplete="off"
        aria-haspopup="listbox"
        aria-expanded={isOpen}
        aria-controls={isShown ? `${id}-hours` : undefined}
        placeholder={placeholder}
        value={text}
        endIcon={<IconClock />}
        onEndIconClick={isOpen ? dismiss : open}
        onChange={handleTyping}
        onFocus={open}
        onClick={open}
        onBlur={handleBlur}
        onKeyDown={handleKeyDown}
      />
      {isShown && (
        <FieldPanel
          ref={panelRef}
          anchoring={{ anchorRef: fieldRef, matchAnchorWidth: true, onClose: dismiss }}
          closing={!isOpen}
          className={styles.panel}
        >
          <TimeColumn
            id={`${id}-hours`}
            name="hour"
            listRef={hoursRef}
            options={HOUR_OPTIONS}
            chosen={hour}
            size={size}
            onPick={pickHour}
            onSwitchColumn={() => focusColumn(minutesRef.current)}
            onTab={dismiss}
          />
          {!hideMinutes && (
            <TimeColumn
              id={`${id}-minutes`}
              name="minute"
              listRef={minutesRef}
              options={minuteOptions(minuteStep)}
              chosen={minute}
              size={size}
              onPick={pickMinute}
              onSwitchColumn={() => focusColumn(hoursRef.current)}
              onTab={dismiss}
            />
          )}
        </FieldPanel>
      )}
    </>
  )
}
