/*
 * A single-line input with a label, a message and adornments, put together from the shared field
 * parts. `useFieldIds` supplies the ids and the input's control props, and props not named in the
 * signature go to the input itself. The text belongs to the caller; the only state here is whether
 * a password is revealed.
 */
import { useState, type ChangeEvent, type ComponentProps, type ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Field, type FieldProps } from '@/components/Field/Field'
import fieldStyles from '@/components/Field/Field.module.css'
import { FieldBox, type FieldAdornments } from '@/components/Field/FieldBox'
import { FieldButton } from '@/components/Field/FieldButton'
import { keepCaret } from '@/components/Field/keepCaret'
import { useFieldIds } from '@/components/Field/useFieldIds'
import { IconEye } from '@/components/icons/IconEye'
import { IconEyeOff } from '@/components/icons/IconEyeOff'
import { IconWrapper } from '@/components/icons/IconWrapper'

/**
 * The native `value` and `onChange` are dropped so that they can be declared again with other
 * types: a plain string, and a handler that gets the text before the event.
 */
export interface TextFieldProps
  extends FieldProps, FieldAdornments, Omit<ComponentProps<'input'>, 'size' | 'value' | 'onChange' | 'children'> {
  value?: string
  onChange?: (value: string, event: ChangeEvent<HTMLInputElement>) => void
  endIcon?: ReactNode
  onEndIconClick?: () => void
  /**
   * Takes effect only while `type` is `password`, and the toggle then replaces `endIcon`.
   */
  withPasswordToggle?: boolean
  /** The label, box and message together, for a panel that hangs from the field. */
  fieldRef?: ComponentProps<'div'>['ref']
}

export function TextField({
  id,
  label,
  error,
  helperText,
  size,
  disabled,
  className,
  fieldRef,
  startIcon,
  avatar,
  endIcon,
  onEndIconClick,
  withPasswordToggle = false,
  type,
  placeholder,
  onChange,
  ...inputProps
}: TextFieldProps) {
  const { t } = useTranslation()
  const { ids, controlProps } = useFieldIds({ id, label, error, helperText })
  const [revealed, setRevealed] = useState(false)
  const hasToggle = type === 'password' && withPasswordToggle

  function handleChange(event: ChangeEvent<HTMLInputElement>) {
    // Comes before the caller's handler, which may answer by setting a different text.
    keepCaret(event)
    onChange?.(event.target.value, event)
  }

  // Order matters on the input: `inputProps` can override `controlProps`, but not the class, type,
  // placeholder, disabled state or change handler set after them.
  return (
    <Field ref={fieldRef} {...{ ids, label, error, helperText, size, disabled, className }}>
      <FieldBox startIcon={startIcon} avatar={avatar} invalid={Boolean(error)} disabled={disabled}>
        <input
          {...controlProps}
          {...inputProps}
          className={fieldStyles.input}
          type={hasToggle && revealed ? 'text' : type}
          // A blank still counts as a placeholder, which is how the styles tell an empty field from a filled one.
          placeholder={placeholder || ' '}
          disabled={disabled}
          onChange={handleChange}
        />
        {hasToggle ? (
          <FieldButton
            icon={revealed ? <IconEyeOff /> : <IconEye />}
            aria-label={t(revealed ? 'common.a11y.hide_password' : 'common.a11y.show_password')}
            aria-pressed={revealed}
            tabIndex={0}
            disabled={disabled}
            onClick={() => setRevealed(!revealed)}
          />
        ) : (
          endIcon && <EndIcon icon={endIcon} onClick={disabled ? undefined : onEndIconClick} />
        )}
      </FieldBox>
    </Field>
  )
}

/**
 * A disabled field passes no `onClick`, so its icon falls back to plain decoration. With a handler
 * the icon is a shortcut for the mouse, hidden from screen readers and outside the Tab order.
 * Holding back the default of `mousedown` keeps the focus in the input while the icon is clicked.
 */
function EndIcon({ icon, onClick }: { icon: ReactNode; onClick?: () => void }) {
  if (!onClick) return <IconWrapper icon={icon} className={fieldStyles.endIcon} aria-hidden />
  return (
    <span className={fieldStyles.button} aria-hidden onMouseDown={(event) => event.preventDefault()} onClick={onClick}>
      <IconWrapper icon={icon} />
    </span>
  )
}
