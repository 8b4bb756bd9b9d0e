import { useState } from 'react'
import type { DialogProps } from '@/components/Modal/Dialog'
import dialogStyles from '@/components/Modal/Dialog.module.css'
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
  // A dialog opened again while it fades out is never unmounted; a new key still gives it a fresh form.
  const [opening, setOpening] = useState({ open, count: 0 })
  if (opening.open !== open) setOpening({ open, count: opening.count + Number(open) })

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
      closeOnOverlay: Boolean(closeOnOverlay) && !form.isLoading,
      closeOnEscape: closeOnEscape && !form.isLoading,
    },
    formProps: {
      ...form,
      onClose,
      formClassName: cx(!form.hideFooter && (stickyFooter ? styles.pinned : styles.flowing)),
      bodyClassName: styles.body,
      footerClassName: dialogStyles.footer,
    },
  }
}
