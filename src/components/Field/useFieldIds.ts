import { useId } from 'react'

export interface FieldIds {
  control: string
  label: string
  message: string
}

/** The ids that tie a control to its label and message, and the attributes that announce the message. */
export function useFieldIds({ id, error, helperText }: { id?: string; error?: string; helperText?: string }) {
  const generated = useId()
  const ids: FieldIds = { control: id ?? generated, label: `${generated}-label`, message: `${generated}-message` }
  const controlProps = {
    id: ids.control,
    'aria-invalid': error ? true : undefined,
    'aria-describedby': error || helperText ? ids.message : undefined,
  }
  return { ids, controlProps }
}
