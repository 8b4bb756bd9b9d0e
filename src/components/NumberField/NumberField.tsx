/*
 * Renders a text input for numbers that works with two things: the owner's value and, while the
 * input has focus, a draft of the text being edited. Typing changes the draft and reports the
 * number unbounded; leaving, Enter and stepping run the number through `clampNumber`. The value is
 * controlled, so the owner has to pass back what `onChange` reports, or the next step and the
 * settling start from the old number.
 */
import { useState, type ChangeEvent, type ComponentProps, type FocusEvent, type KeyboardEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { Field, type FieldProps } from '@/components/Field/Field'
import fieldStyles from '@/components/Field/Field.module.css'
import { FieldBox, type FieldAdornments } from '@/components/Field/FieldBox'
import { FieldButton } from '@/components/Field/FieldButton'
import { keepCaret } from '@/components/Field/keepCaret'
import { useFieldIds } from '@/components/Field/useFieldIds'
import { IconChevron } from '@/components/icons/IconChevron'
import { cx } from '@/utils/cx'
import { readNumberText } from '@/utils/numbers'
import styles from './NumberField.module.css'
import { clampNumber, numberText, precisionOfStep } from './numberRules'

type InputProps = Omit<ComponentProps<'input'>, 'size' | 'type' | 'value' | 'onChange' | 'children'>

export interface NumberFieldProps extends FieldProps, FieldAdornments, InputProps {
  value?: number | '' | null
  /** Typing reports the number as typed; the bounds and decimals apply on leaving the field, on Enter and on stepping. */
  onChange: (value: number | undefined, event?: ChangeEvent<HTMLInputElement>) => void
  min?: number
  max?: number
  step?: number
  /**
   * Decimals kept on settling and stepping. By default a `step` below 1 lends its own count, so
   * 0.25 gives 2; a step of 1 or more gives 0.
   */
  precision?: number
  hideControls?: boolean
  /** A unit, shown right after the value while the field is not being edited. */
  suffix?: string
}

export function NumberField({
  id,
  label,
  error,
  helperText,
  size,
  disabled,
  className,
  startIcon,
  avatar,
  value: givenValue,
  onChange,
  min,
  max,
  step = 1,
  precision = precisionOfStep(step),
  hideControls = false,
  suffix,
  placeholder,
  onFocus,
  onBlur,
  onKeyDown,
  ...inputProps
}: NumberFieldProps) {
  const { t } = useTranslation()
  const { ids, controlProps } = useFieldIds({ id, label, error, helperText })
  // The text being edited. It exists only while the input has focus; otherwise the value is shown.
  const [draft, setDraft] = useState<string>()
  // An input that is disabled while it has focus loses it without a blur event.
  if (disabled && draft !== undefined) setDraft(undefined)
  // Empty string, null and undefined all mean no value. A 0 has to survive here, which a plain
  // truthiness test would not allow.
  const value = givenValue === '' ? undefined : (givenValue ?? undefined)
  // Stepping an empty field starts from `min`, or from 0 without one: with `min` 1 and `step` 1
  // the first ArrowUp gives 2.
  const current = value ?? min ?? 0
  const showSuffix = Boolean(suffix) && value !== undefined && draft === undefined

  function stepBy(amount: number) {
    // Rounding also removes binary noise: 0.2 + 0.1 is 0.30000000000000004 and comes out as 0.3 at
    // one decimal.
    const next = clampNumber(current + amount, { min, max, precision })
    // While a draft exists the input shows it instead of the value, so it has to follow the step.
    // Without one, none may be started, as only focus does that.
    if (draft !== undefined) setDraft(numberText(next))
    onChange(next)
  }

  function handleChange(event: ChangeEvent<HTMLInputElement>) {
    keepCaret(event)
    const typed = event.target.value
    const text = readNumberText(typed, max)
    // Refused text leaves the draft as it was, and React puts the earlier text back into the
    // controlled input.
    if (text === undefined) return
    setDraft(typed.replace(/\s/g, ''))
    // An empty field or a lone minus is no number yet: the owner hears undefined while the draft
    // keeps the minus. Text that gives no finite number is drafted but not reported.
    if (text === '' || text === '-') onChange(undefined, event)
    else if (Number.isFinite(Number(text))) onChange(Number(text), event)
  }

  // Applies bounds and decimals to the value and returns the result, because the `value` prop
  // stays old until the owner renders again. The owner is told only of a real change: 1.26 at one
  // decimal reports 1.3, while 1.3 reports nothing.
  function settle(): number | undefined {
    if (value === undefined) return undefined
    const settled = clampNumber(value, { min, max, precision })
    if (settled !== value) onChange(settled)
    return settled
  }

  function handleFocus(event: FocusEvent<HTMLInputElement>) {
    // Without a value the draft becomes an empty string, which still counts as editing because the
    // checks compare with undefined.
    setDraft(numberText(value))
    onFocus?.(event)
  }

  function handleBlur(event: FocusEvent<HTMLInputElement>) {
    // Without the draft the input shows the value again, so "007" turns into "7" and a lone "-"
    // into an empty field.
    setDraft(undefined)
    settle()
    onBlur?.(event)
  }

  function handleKeyDown(event: KeyboardEvent<HTMLInputElement>) {
    if (!inputProps.readOnly && (event.key === 'ArrowUp' || event.key === 'ArrowDown')) {
      // Keeps the browser from moving the caret to the start or end of the text on these keys.
      event.preventDefault()
      stepBy(event.key === 'ArrowUp' ? step : -step)
    }
    // Enter may send the form without the field being left.
    if (event.key === 'Enter') setDraft(numberText(settle()))
    onKeyDown?.(event)
  }

  return (
    <Field {...{ ids, label, error, helperText, size, disabled, className }}>
      <FieldBox
        startIcon={startIcon}
        avatar={avatar}
        invalid={Boolean(error)}
        disabled={disabled}
        className={cx(styles.box, !hideControls && styles.withControls)}
      >
        <input
          autoComplete="off"
          inputMode="decimal"
          {...controlProps}
          {...inputProps}
          type="text"
          className={cx(fieldStyles.input, styles.input, showSuffix && styles.covered)}
          placeholder={placeholder || ' '}
          disabled={disabled}
          value={draft ?? numberText(value)}
          onChange={handleChange}
          onFocus={handleFocus}
          onBlur={handleBlur}
          onKeyDown={handleKeyDown}
        />
        {showSuffix && (
          <span className={styles.suffixLayer} aria-hidden>
            {numberText(value)}
            <span className={styles.suffix}>{suffix}</span>
          </span>
        )}
        {!hideControls && (
          <div className={styles.controls}>
            <FieldButton
              icon={<IconChevron direction="up" />}
              aria-label={t('common.number_field.increment')}
              className={styles.control}
              disabled={disabled || (max !== undefined && current >= max)}
              onClick={() => stepBy(step)}
            />
            <FieldButton
              icon={<IconChevron direction="down" />}
              aria-label={t('common.number_field.decrement')}
              className={styles.control}
              disabled={disabled || (min !== undefined && current <= min)}
              onClick={() => stepBy(-step)}
            />
          </div>
        )}
      </FieldBox>
    </Field>
  )
}
