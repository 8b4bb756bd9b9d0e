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
  'children' | 'footer' | 'aria-describedby'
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
  // A form that is opened again rests until its earlier save is answered, or it would send the same change twice. One
  // without a footer, as for somebody who may only read, has no Submit to rest.
  const [savesUnderWay, setSavesUnderWay] = useState(0)
  const isLoading = Boolean(form.isLoading) || (savesUnderWay > 0 && !form.hideFooter)

  async function submitAndClose(...submission: Parameters<typeof form.onSubmit>) {
    const isStillOpen = opening.remember()
    setSavesUnderWay((count) => count + 1)
    try {
      await form.onSubmit(...submission)
      if (isStillOpen()) onClose()
    } finally {
      setSavesUnderWay((count) => count - 1)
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
      closeOnOverlay: Boolean(closeOnOverlay) && !isLoading,
      closeOnEscape: closeOnEscape && !isLoading,
    },
    formProps: {
      ...form,
      isLoading,
      onSubmit: submitAndClose,
      onClose,
      formClassName: cx(!form.hideFooter && (stickyFooter ? styles.pinned : styles.flowing)),
      bodyClassName: styles.body,
      footerClassName: dialogStyles.footer,
    },
  }
}
