import { SideModal, type SideModalProps } from '@/components/SideModal/SideModal'
import { ModalForm } from './ModalForm'
import type { FormValues } from './types'
import { useDialogForm, type DialogFormProps } from './useDialogForm'

export type FormSideModalProps<Values extends FormValues> = DialogFormProps<Values, SideModalProps>

/** The standard create and edit panel; it closes once `onSubmit` has succeeded. Unless asked to, a click beside it does not close it: that would lose the typing. */
export function FormSideModal<Values extends FormValues>({ title, size, ...props }: FormSideModalProps<Values>) {
  const { dialogProps, formProps, formKey } = useDialogForm(props)
  return (
    <SideModal {...dialogProps} title={title} size={size}>
      <ModalForm key={formKey} {...formProps} />
    </SideModal>
  )
}
