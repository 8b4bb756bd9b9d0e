/*
 * Renders a search input that shows each keystroke at once but can report it to the parent after a
 * pause. The text lives in local state, and the `value` prop overwrites it just when the prop
 * itself changes. Typing and clearing run through one function that first drops the pending
 * report, so no more than one is ever waiting.
 */
import { useState, type ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import type { FieldSize } from '@/components/Field/Field'
import fieldStyles from '@/components/Field/Field.module.css'
import { FieldBox } from '@/components/Field/FieldBox'
import { FieldButton } from '@/components/Field/FieldButton'
import { useOwnRef } from '@/components/Field/useOwnRef'
import { IconClose } from '@/components/icons/IconClose'
import { IconSearch } from '@/components/icons/IconSearch'
import { useStableHandlers } from '@/hooks/useStableHandlers'
import { useTimer } from '@/hooks/useTimer'
import { cx } from '@/utils/cx'

export interface SearchFieldProps extends Omit<ComponentProps<'input'>, 'size' | 'value' | 'onChange' | 'children'> {
  /** The field follows it whenever it changes, and keeps its own text in between. */
  value?: string
  onChange?: (value: string) => void
  size?: FieldSize
  /** Milliseconds of quiet before the text is reported. */
  debounce?: number
}

export function SearchField({
  value,
  onChange,
  placeholder,
  size = 'm',
  debounce = 0,
  disabled,
  className,
  ref,
  ...inputProps
}: SearchFieldProps) {
  const { t } = useTranslation()
  const inputRef = useOwnRef(ref)
  const [text, setText] = useState(value ?? '')
  const [lastValue, setLastValue] = useState(value)
  // Compares with the last prop, not with the text: while the parent still passes "a", a render
  // leaves a typed "abc" alone. Setting state during render makes React start over before it
  // paints, so the old text does not flash up. A change to undefined keeps the text.
  if (value !== lastValue) {
    setLastValue(value)
    if (value !== undefined) setText(value)
  }

  // A late report goes to the current handler: the one from the keystroke may hold filters that have changed since.
  const { report } = useStableHandlers({ report: (next: string) => onChange?.(next) })
  const timer = useTimer()

  function change(next: string, delay: number) {
    setText(next)
    // Needed on the immediate path too: otherwise older text would be reported after the field was
    // cleared.
    timer.cancel()
    if (delay > 0) timer.start(() => report(next), delay)
    else onChange?.(next)
  }

  // The button disappears once the text is empty, so the focus has to move to the input or it
  // would be lost.
  function clear() {
    change('', 0)
    inputRef.current?.focus()
  }

  // Also the accessible name when there is no id for a label to point to. An aria-label from the
  // caller wins, as its spread comes later.
  const hint = placeholder ?? t('common.search_field.placeholder')
  return (
    <FieldBox startIcon={<IconSearch />} disabled={disabled} className={cx(fieldStyles[size], className)}>
      <input
        autoComplete="off"
        aria-label={inputProps.id ? undefined : hint}
        {...inputProps}
        ref={inputRef}
        type="search"
        className={fieldStyles.input}
        placeholder={hint}
        disabled={disabled}
        value={text}
        onChange={(event) => change(event.target.value, debounce)}
      />
      {text !== '' && !disabled && (
        <FieldButton icon={<IconClose />} aria-label={t('common.search_field.clear')} onClick={clear} />
      )}
    </FieldBox>
  )
}
