/*
 * Asks for a reason before something is rejected. The text and the missing mark are kept here, and
 * cancelling, closing the dialog and rejecting all end in `close`, which clears both before
 * telling the caller. The caller owns `open`, so the dialog disappears only when `onClose` changes
 * it.
 */
import { useId, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { Question } from '@/components/ConfirmModal/Question'
import { Modal } from '@/components/Modal/Modal'
import { Textarea } from '@/components/Textarea/Textarea'
import { singleClick } from '@/utils/singleClick'

export interface RejectModalProps {
  open: boolean
  onClose: () => void
  /** Gets the reason as typed; the dialog then closes without waiting. */
  onConfirm: (reason: string) => void
  title: string
  message: string
  inputLabel?: string
  inputPlaceholder?: string
  confirmLabel?: string
  cancelLabel?: string
  /**
   * Disables both footer buttons while it is true.
   */
  isLoading?: boolean
}

export function RejectModal({
  open,
  onClose,
  onConfirm,
  title,
  message,
  inputLabel,
  inputPlaceholder,
  confirmLabel,
  cancelLabel,
  isLoading = false,
}: RejectModalProps) {
  const { t } = useTranslation()
  // Links the dialog to the question's text, so that screen readers read it as the description.
  const questionId = useId()
  const [reason, setReason] = useState('')
  const [isMissing, setMissing] = useState(false)

  // Any edit takes the error away at once; whether the reason is empty is judged again at the next
  // attempt to reject.
  function changeReason(text: string) {
    setReason(text)
    setMissing(false)
  }

  function close() {
    changeReason('')
    onClose()
  }

  function reject() {
    // A reason of spaces alone trims to an empty string, so the dialog stays open with the error.
    // The trimming is just for this test: ' late ' is passed on with its spaces.
    if (!reason.trim()) return setMissing(true)
    // If this throws, `close` is not reached and the typed reason stays in the dialog.
    onConfirm(reason)
    close()
  }

  return (
    <Modal
      open={open}
      onClose={close}
      title={title}
      aria-describedby={questionId}
      footer={
        <>
          <Button variant="secondary" disabled={isLoading} onClick={close}>
            {cancelLabel ?? t('common.actions.cancel')}
          </Button>
          <Button variant="danger" disabled={isLoading} onClick={singleClick(reject)}>
            {confirmLabel ?? t('common.actions.reject')}
          </Button>
        </>
      }
    >
      <Question id={questionId} message={message}>
        <Textarea
          rows={3}
          label={inputLabel ?? t('common.reject_modal.reason')}
          placeholder={inputPlaceholder ?? t('common.reject_modal.reason_placeholder')}
          value={reason}
          onChange={changeReason}
          error={isMissing ? t('common.validation.required') : undefined}
        />
      </Question>
    </Modal>
  )
}
