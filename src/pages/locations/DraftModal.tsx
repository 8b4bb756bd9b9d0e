import { type ReactNode, useId } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { Modal } from '@/components/Modal/Modal'
import { singleClick } from '@/utils/singleClick'
import styles from './DraftModal.module.css'

interface DraftModalProps {
  open: boolean
  title: string
  size?: 's' | 'm'
  submitLabel?: string
  canSubmit: boolean
  onSubmit: () => void
  onClose: () => void
  children: ReactNode
}

/** A form dialog whose button sleeps until the fields can be sent. */
export function DraftModal({ submitLabel, canSubmit, onSubmit, size = 'm', children, ...dialog }: DraftModalProps) {
  const { t } = useTranslation()
  const formId = useId()
  const footer = (
    <>
      <Button variant="secondary" onClick={dialog.onClose}>
        {t('locations.cancel')}
      </Button>
      <Button type="submit" form={formId} disabled={!canSubmit} onClick={singleClick()}>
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
          if (canSubmit) onSubmit()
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
