import { type ReactNode, useId } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import type { FormRead } from '@/components/form/types'
import { useReads } from '@/components/form/useReads'
import { Modal } from '@/components/Modal/Modal'
import { useOpening } from '@/hooks/useOpening'
import { useStableHandlers } from '@/hooks/useStableHandlers'
import { singleClick } from '@/utils/singleClick'
import styles from './DraftModal.module.css'

interface DraftModalProps {
  open: boolean
  title: string
  size?: 's' | 'm'
  submitLabel?: string
  canSubmit: boolean
  /** Its success closes the dialog. */
  onSubmit: () => Promise<unknown>
  /** Where the fields come from. */
  reads?: readonly FormRead[]
  onClose: () => void
  children: ReactNode
}

/** A form dialog whose button sleeps until the fields can be sent. */
export function DraftModal({
  submitLabel,
  canSubmit,
  onSubmit,
  reads = [],
  size = 'm',
  children,
  ...dialog
}: DraftModalProps) {
  const { t } = useTranslation()
  const source = useReads(reads, dialog.open)
  const opening = useOpening(dialog.open)
  const latest = useStableHandlers({ send: onSubmit })

  async function submit() {
    if (!canSubmit) return
    const isStillOpen = opening.remember()
    if (!(await source.refresh())) return
    // By now the fields have followed the read; those of a dialog closed meanwhile stay as they were sent.
    await (isStillOpen() ? latest.send() : onSubmit())
    if (isStillOpen()) dialog.onClose()
  }

  const formId = useId()
  const footer = (
    <>
      <Button variant="secondary" onClick={dialog.onClose}>
        {t('locations.cancel')}
      </Button>
      <Button type="submit" form={formId} disabled={!canSubmit || source.isReading} onClick={singleClick()}>
        {submitLabel ?? t('locations.save')}
      </Button>
    </>
  )

  return (
    <Modal {...dialog} size={size} footer={footer} className={styles.modal}>
      <form
        id={formId}
        className={styles.form}
        noValidate
        onSubmit={(event) => {
          event.preventDefault()
          // Telling the user about a failure is the caller's business.
          submit().catch(() => undefined)
        }}
      >
        {children}
      </form>
    </Modal>
  )
}

export function FieldPair({ children }: { children: ReactNode }) {
  return <div className={styles.pair}>{children}</div>
}
