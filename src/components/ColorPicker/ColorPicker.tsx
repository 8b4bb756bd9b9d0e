/*
 * Lets the user pick a colour in a panel opened from a swatch, or type its hexadecimal text. The
 * text boxes and the panel's picker all go through `edit`, which keeps a draft and hands complete
 * colours to the owner. Swatch and picker show the owner's `value` while the boxes show the draft,
 * so a half-typed code changes neither of the first two.
 */
import { useRef, useState, type ComponentProps, type MouseEvent } from 'react'
import { HexColorPicker } from 'react-colorful'
import { useTranslation } from 'react-i18next'
import { Field, type FieldProps } from '@/components/Field/Field'
import fieldStyles from '@/components/Field/Field.module.css'
import { FieldBox } from '@/components/Field/FieldBox'
import { FieldPanel } from '@/components/Field/FieldPanel'
import { useFieldIds } from '@/components/Field/useFieldIds'
import { cx } from '@/utils/cx'
import styles from './ColorPicker.module.css'

/**
 * All six digits are required, so the short form "#fff" counts as unfinished.
 */
const COLOR_PATTERN = /^#[0-9A-Fa-f]{6}$/

export interface ColorPickerProps extends FieldProps {
  /** "#RRGGBB", in either case. */
  value: string
  onChange: (color: string) => void
  /** Shows the hexadecimal text box beside the swatch. */
  showValue?: boolean
  popoverAlign?: 'start' | 'end'
}

export function ColorPicker({ value, onChange, showValue, popoverAlign = 'start', ...fieldProps }: ColorPickerProps) {
  const { label, error, disabled } = fieldProps
  const { t } = useTranslation()
  const { ids, controlProps } = useFieldIds(fieldProps)
  const fieldRef = useRef<HTMLDivElement>(null)
  const swatchRef = useRef<HTMLButtonElement>(null)
  const panelRef = useRef<HTMLDivElement>(null)
  const [isOpen, setOpen] = useState(false)

  const [text, setText] = useState(value)
  const [lastValue, setLastValue] = useState(value)
  // Replaces the draft during render when the owner's colour changes, so the boxes do not first
  // paint the old one. Storing `lastValue` ends the repetition: on the next pass the two are
  // equal.
  if (value !== lastValue) {
    setLastValue(value)
    setText(value)
  }

  // For "#12ab3" only the draft changes; one more digit completes the pattern and the owner is
  // told.
  function edit(next: string) {
    setText(next)
    if (COLOR_PATTERN.test(next)) onChange(next)
  }

  function toggle(event: MouseEvent) {
    setOpen(!isOpen)
    // A click without a pointer came from the keyboard, which has no other way into the layer.
    if (event.detail > 0) return
    // The panel is not mounted yet at this point, so focus waits for the next frame and then goes
    // to the first element with tabindex 0. When the key press closed the panel instead, the
    // optional chaining lets this pass without effect.
    requestAnimationFrame(() => panelRef.current?.querySelector<HTMLElement>('[tabindex="0"]')?.focus())
  }

  // Shared by the box beside the swatch and the one in the panel, so both show and edit the same
  // draft.
  const hexProps = {
    className: cx(fieldStyles.input, styles.hexInput),
    value: text,
    maxLength: 7,
    spellCheck: false,
    autoComplete: 'off',
    placeholder: '#RRGGBB',
    disabled,
    onChange: (event) => edit(event.target.value),
    // Unfinished text gives way to the owner's colour. A complete one stays as typed.
    onBlur: () => setText(COLOR_PATTERN.test(text) ? text : value),
  } satisfies ComponentProps<'input'>

  return (
    <Field ref={fieldRef} ids={ids} {...fieldProps}>
      <div className={styles.line}>
        <button
          ref={swatchRef}
          id={showValue ? undefined : ids.control}
          type="button"
          className={cx(styles.swatch, error && styles.invalid)}
          style={{ backgroundColor: value }}
          aria-label={t('common.a11y.select_color', { value })}
          aria-haspopup="dialog"
          aria-expanded={isOpen}
          disabled={disabled}
          onClick={toggle}
        />
        {showValue && (
          <FieldBox className={styles.hexBox} invalid={Boolean(error)} disabled={disabled}>
            <input {...controlProps} {...hexProps} aria-label={label ? undefined : 'HEX'} />
          </FieldBox>
        )}
      </div>
      {isOpen && !disabled && (
        <FieldPanel
          ref={panelRef}
          role="dialog"
          aria-label={t('common.a11y.color_picker')}
          className={cx(fieldStyles.s, styles.panel)}
          anchoring={{
            anchorRef: fieldRef,
            placement: `bottom-${popoverAlign}`,
            offset: 8,
            returnFocus: true,
            returnFocusRef: swatchRef,
            onClose: () => setOpen(false),
          }}
        >
          <HexColorPicker color={value} onChange={edit} />
          <label className={styles.footer}>
            HEX
            <FieldBox className={styles.footerBox}>
              <input {...hexProps} />
            </FieldBox>
          </label>
        </FieldPanel>
      )}
    </Field>
  )
}
