/*
 * Renders a dialog that asks for a yes or no and can hold back the yes until a given text is
 * typed. Whether it is open is the owner's state; only the typed text lives here. That text would
 * outlast a closed dialog, so it is cleared while the dialog is shut.
 */
import { useId, useState, type ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { Modal } from '@/components/Modal/Modal'
import { TextField } from '@/components/TextField/TextField'
import { singleClick } from '@/utils/singleClick'
import { Question } from './Question'

export interface ConfirmModalProps {
  open: boolean
  onClose: () => void
  /** Closing afterwards is up to the owner. */
  onConfirm: () => void
  title: string
  message: ReactNode
  confirmLabel?: string
  cancelLabel?: string
  /**
   * Shown only while `isLoading` is true; without it the button keeps its usual label.
   */
  confirmLoadingLabel?: string
  isLoading?: boolean
  variant?: 'danger' | 'warning' | 'default'
  /** The user must type `value` before the confirm button wakes. */
  confirmText?: { label: string; value: string }
}

export function ConfirmModal({
  open,
  onClose,
  onConfirm,
  title,
  message,
  confirmLabel,
  cancelLabel,
  confirmLoadingLabel,
  isLoading = false,
  variant = 'default',
  confirmText,
}: ConfirmModalProps) {
  const { t } = useTranslation()
  const questionId = useId()
  const [typed, setTyped] = useState('')
  // Setting state during render is fine here because the `typed` test ends it after one extra
  // pass; without that test a closed dialog would render forever.
  if (!open && typed) setTyped('')
  // Only the typed side is trimmed, so `value` must have no blanks at its ends. " Aden " unlocks
  // "Aden", but "aden" does not.
  const isLocked = confirmText !== undefined && typed.trim() !== confirmText.value

  return (
    <Modal
      open={open}
      onClose={onClose}
      title={title}
      aria-describedby={questionId}
      footer={
        <>
          <Button variant="secondary" disabled={isLoading} onClick={() => onClose()}>
            {cancelLabel ?? t('common.actions.cancel')}
          </Button>
          <Button
            variant={variant === 'danger' ? 'danger' : 'primary'}
            disabled={isLoading || isLocked}
            onClick={singleClick(() => onConfirm())}
          >
            {(isLoading && confirmLoadingLabel) || confirmLabel || t('common.actions.confirm')}
          </Button>
        </>
      }
    >
      <Question id={questionId} message={message}>
        {confirmText && (
          <TextField
            label={confirmText.label}
            placeholder={confirmText.value}
            autoComplete="off"
            value={typed}
            onChange={setTyped}
          />
        )}
      </Question>
    </Modal>
  )
}
