import { useState } from 'react'
import type { DialogProps } from '@/components/Modal/Dialog'
import dialogStyles from '@/components/Modal/Dialog.module.css'
import { useOpening } from '@/hooks/useOpening'
import { cx } from '@/utils/cx'
import styles from './DialogForm.module.css'
import type { ModalFormProps } from './ModalForm'
import type { FormValues } from './types'

export type DialogFormProps<Values extends FormValues, Dialog extends DialogProps> = Omit<
  Dialog,
  'children' | 'footer'
> &
  Omit<ModalFormProps<Values>, 'onClose' | 'formClassName' | 'bodyClassName' | 'footerClassName'>

/** Splits the properties of a dialog that holds a form between the two. */
export function useDialogForm<Values extends FormValues>({
  open,
  onClose,
  icon,
  closeOnOverlay,
  closeOnEscape = true,
  showCloseButton,
  stickyFooter = true,
  className,
  'aria-label': label,
  ...form
}: Omit<DialogFormProps<Values, DialogProps>, 'title'>) {
  const opening = useOpening(open)
  const [savingOpening, setSavingOpening] = useState<number>()
  const isBusy = Boolean(form.isLoading) || savingOpening === opening.count

  async function submitAndClose(...submission: Parameters<typeof form.onSubmit>) {
    const isStillOpen = opening.remember()
    setSavingOpening(opening.count)
    try {
      await form.onSubmit(...submission)
      if (isStillOpen()) onClose()
    } finally {
      if (isStillOpen()) setSavingOpening(undefined)
    }
  }

  return {
    formKey: opening.count,
    dialogProps: {
      open,
      onClose,
      icon,
      showCloseButton,
      stickyFooter,
      className,
      'aria-label': label,
      closeOnOverlay: Boolean(closeOnOverlay) && !isBusy,
      closeOnEscape: closeOnEscape && !isBusy,
    },
    formProps: {
      ...form,
      onSubmit: submitAndClose,
      onClose,
      formClassName: cx(!form.hideFooter && (stickyFooter ? styles.pinned : styles.flowing)),
      bodyClassName: styles.body,
      footerClassName: dialogStyles.footer,
    },
  }
}
