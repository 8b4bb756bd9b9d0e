/*
 * Puts a form in a modal. One hook splits the props between dialog and form, and a change of its
 * key mounts the form afresh.
 */
import { Modal, type ModalProps } from '@/components/Modal/Modal'
import { ModalForm } from './ModalForm'
import type { FormValues } from './types'
import { useDialogForm, type DialogFormProps } from './useDialogForm'

export type FormModalProps<Values extends FormValues> = DialogFormProps<Values, ModalProps>

/** A form in a centred dialog, which closes once `onSubmit` has succeeded. */
export function FormModal<Values extends FormValues>({
  title,
  size,
  closeOnOverlay = true,
  ...props
}: FormModalProps<Values>) {
  // A click outside closes this dialog unless the caller turns that off.
  const { dialogProps, formProps, formKey } = useDialogForm({ ...props, closeOnOverlay })
  // Without a footer the body class is dropped, and ModalForm then puts no wrapper around the
  // content.
  return (
    <Modal {...dialogProps} title={title} size={size}>
      <ModalForm key={formKey} {...formProps} bodyClassName={props.hideFooter ? undefined : formProps.bodyClassName} />
    </Modal>
  )
}
