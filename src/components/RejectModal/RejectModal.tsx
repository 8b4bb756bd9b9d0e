import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { Question } from '@/components/ConfirmModal/Question'
import { Modal } from '@/components/Modal/Modal'
import { Textarea } from '@/components/Textarea/Textarea'
import { singleClick } from '@/utils/singleClick'

export interface RejectModalProps {
  open: boolean
  onClose: () => void
  /** Gets the reason as typed, and the dialog closes. A promise is waited for: if it fails, the reason stays. */
  onConfirm: (reason: string) => void | Promise<unknown>
  title: string
  message: string
  inputLabel?: string
  inputPlaceholder?: string
  confirmLabel?: string
  cancelLabel?: string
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
  const [reason, setReason] = useState('')
  const [isMissing, setMissing] = useState(false)
  const awaited = useRef<Promise<unknown>>(undefined)

  function changeReason(text: string) {
    setReason(text)
    setMissing(false)
  }

  function close() {
    awaited.current = undefined
    changeReason('')
    onClose()
  }

  function reject() {
    if (!reason.trim()) return setMissing(true)
    const sending = onConfirm(reason)
    if (!sending) return close()
    awaited.current = sending
    sending.then(
      // By now the dialog may have been closed and opened for something else.
      () => awaited.current === sending && close(),
      // Telling the user about a failure is the caller's business.
      () => {},
    )
  }

  return (
    <Modal
      open={open}
      onClose={close}
      title={title}
      footer={
        <>
          <Button variant="secondary" disabled={isLoading} onClick={close}>
            {cancelLabel ?? t('common.actions.cancel')}
          </Button>
          <Button variant="danger" disabled={isLoading} onClick={(event) => singleClick(reject)(event)}>
            {confirmLabel ?? t('common.actions.reject')}
          </Button>
        </>
      }
    >
      <Question message={message}>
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
