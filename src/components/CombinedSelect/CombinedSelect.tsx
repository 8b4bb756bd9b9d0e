/*
 * Joins a select and a text input under one label. Either part can be run by its props or keep its
 * own state. With `formatNumber` the input holds two forms of an amount: the typed one, kept here
 * for display, and the plain number that is reported. `handleAmount` derives both from each edit,
 * and the render groups the thousands of whichever is shown.
 */
import { useState, type ReactNode } from 'react'
import { Field, type FieldProps } from '@/components/Field/Field'
import { useFieldIds } from '@/components/Field/useFieldIds'
import { SelectField } from '@/components/SelectField/SelectField'
import type { AvatarSettings, SelectOption } from '@/components/SelectField/types'
import { TextField } from '@/components/TextField/TextField'
import { cx } from '@/utils/cx'
import { amountCharacters, amountValue, groupThousands } from './amountText'
import styles from './CombinedSelect.module.css'

export type CombinedSelectOption<Value extends string = string> = SelectOption<Value>

export interface CombinedSelectProps<Value extends string = string> extends FieldProps, AvatarSettings {
  options: readonly CombinedSelectOption<Value>[]
  selectValue?: Value | ''
  onSelectChange?: (value: Value | undefined) => void
  selectPlaceholder?: string
  /** Locks the choice and leaves the input open. */
  selectDisabled?: boolean
  inputValue?: string
  onInputChange?: (text: string) => void
  inputPlaceholder?: string
  /**
   * Ignored with `formatNumber`, which uses a text input because a number input cannot hold blanks
   * between the digits.
   */
  inputType?: 'text' | 'number'
  /** Shows blanks between the thousands, and hands over the number without them and with a decimal point. */
  formatNumber?: boolean
  /** The page's own control, in place of the text part. */
  input?: ReactNode
}

export function CombinedSelect<Value extends string = string>({
  options,
  selectValue,
  onSelectChange,
  selectPlaceholder,
  selectDisabled = false,
  inputValue,
  onInputChange,
  inputPlaceholder,
  inputType = 'text',
  formatNumber = false,
  input,
  showAvatar,
  avatarShape = 'square',
  className,
  ...fieldProps
}: CombinedSelectProps<Value>) {
  // They are only read here and stay in `fieldProps`, so `Field` receives them as well.
  const { label, error, size, disabled } = fieldProps
  const { ids, controlProps } = useFieldIds(fieldProps)
  // A part without a handler keeps its own value.
  const [ownChoice, setOwnChoice] = useState<Value>()
  // Value and handler fall back separately, so pass both or neither: with `inputValue` alone,
  // typing would go into `ownText` while the prop stayed on show.
  const [ownText, setOwnText] = useState('')
  const text = inputValue ?? ownText
  const reportText = onInputChange ?? setOwnText
  const labelId = label ? ids.label : undefined
  // The amount as typed, with its commas. It is shown until the field is left or the page has another amount.
  const [typedAmount, setTypedAmount] = useState('')
  // After "1500000,50" the reported value is "1500000.50". While `text` equals that, the typed
  // form with its comma stays visible; if the page sets "20" instead, the two differ and `text` is
  // shown.
  const shownAmount = amountValue(typedAmount) === text ? typedAmount : text

  // Takes the input's whole text, including the blanks that the grouping put in, so it has to be
  // cleaned before a value can be derived.
  function handleAmount(typed: string) {
    const amount = amountCharacters(typed)
    const value = amountValue(amount)
    // Text that yields no value is dropped: neither the typed form nor the reported one changes,
    // and the input keeps what it showed.
    if (value === undefined) return
    // Stored together with the report, so that the next render can match the typed form to the
    // value coming back.
    setTypedAmount(amount)
    reportText(value)
  }

  return (
    <Field ids={ids} {...fieldProps} className={className} data-has-value={text === '' ? undefined : ''}>
      <div role="group" aria-labelledby={labelId} className={cx(styles.group, error && styles.invalid)}>
        <SelectField
          {...{ options, size, showAvatar, avatarShape }}
          disabled={disabled || selectDisabled}
          aria-labelledby={labelId}
          className={styles.select}
          placeholder={selectPlaceholder}
          value={selectValue ?? ownChoice}
          onChange={onSelectChange ?? setOwnChoice}
        />
        <div className={styles.input}>
          {input ?? (
            <TextField
              {...controlProps}
              size={size}
              disabled={disabled}
              autoComplete="off"
              placeholder={inputPlaceholder}
              type={formatNumber ? 'text' : inputType}
              inputMode={formatNumber ? 'numeric' : undefined}
              value={formatNumber ? groupThousands(shownAmount) : text}
              onChange={formatNumber ? handleAmount : (typed) => reportText(typed)}
              onBlur={() => setTypedAmount('')}
            />
          )}
        </div>
      </div>
    </Field>
  )
}
