/*
 * A message box that grows with its text and sends on Enter or by its button. The caller owns the
 * text: typing reports through `onChange`, and a layout effect fits the height to the value that
 * comes back. Key and button share one condition, `allowed`, so they permit sending in the same
 * cases.
 */
import { useLayoutEffect } from 'react'
import type { ChangeEvent, ComponentProps, KeyboardEvent, MouseEvent, ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import fieldStyles from '@/components/Field/Field.module.css'
import { FieldBox } from '@/components/Field/FieldBox'
import { useOwnRef } from '@/components/Field/useOwnRef'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconSend } from '@/components/icons/IconSend'
import { cx } from '@/utils/cx'
import { singleClick } from '@/utils/singleClick'
import styles from './ChatInput.module.css'

/**
 * The remaining textarea props go to the element itself. `onKeyDown` is taken out because the box
 * needs that handler to send on Enter.
 */
export interface ChatInputProps extends Omit<ComponentProps<'textarea'>, 'value' | 'onChange' | 'onKeyDown'> {
  value: string
  onChange: (value: string, event: ChangeEvent<HTMLTextAreaElement>) => void
  /** Emptying the box afterwards is the caller's business. */
  onSend: () => void
  /**
   * Left out, it is true once the value holds more than blanks. Pass it where something besides
   * the text can be sent.
   */
  canSend?: boolean
  isSending?: boolean
  sendLabel?: string
  sendIcon?: ReactNode
  startSlot?: ReactNode
}

export function ChatInput({
  value,
  onChange,
  onSend,
  canSend = value.trim() !== '',
  isSending = false,
  disabled = false,
  sendLabel,
  sendIcon,
  startSlot,
  className,
  ref,
  ...textareaProps
}: ChatInputProps) {
  const { t } = useTranslation()
  const textareaRef = useOwnRef(ref)
  const allowed = canSend && !isSending && !disabled
  const label = sendLabel ?? t('common.actions.send')

  // Clearing the height first lets the box shrink: `scrollHeight` is never less than the element's
  // own inner height, so a deleted line would otherwise leave the box tall. An empty value keeps
  // the style sheet's height. The effect runs before the browser paints, so the interim size is
  // not seen.
  useLayoutEffect(() => {
    const textarea = textareaRef.current
    if (!textarea) return
    textarea.style.height = ''
    if (value) textarea.style.height = `${textarea.scrollHeight}px`
  }, [value, textareaRef])

  function handleKeyDown(event: KeyboardEvent) {
    // While an input method composes a word, Enter confirms the word.
    if (event.key !== 'Enter' || event.shiftKey || event.nativeEvent.isComposing) return
    // Comes before the test of `allowed`, so that Enter adds no line break even when nothing can
    // be sent.
    event.preventDefault()
    if (allowed) onSend()
  }

  // An emptied box puts its button to sleep, and what is typed next belongs in the box.
  function handleSendClick(event: MouseEvent) {
    textareaRef.current?.focus()
    singleClick(onSend)(event)
  }

  return (
    <FieldBox disabled={disabled} className={cx(fieldStyles.m, styles.box, className)}>
      {startSlot}
      <textarea
        {...textareaProps}
        ref={textareaRef}
        rows={1}
        aria-label={textareaProps['aria-label'] ?? textareaProps.placeholder}
        className={cx(fieldStyles.input, styles.textarea)}
        disabled={disabled}
        value={value}
        onChange={(event) => onChange(event.target.value, event)}
        onKeyDown={handleKeyDown}
      />
      <IconButton
        size="s"
        icon={sendIcon ?? <IconSend />}
        aria-label={label}
        title={label}
        disabled={!allowed}
        onClick={handleSendClick}
      />
    </FieldBox>
  )
}
