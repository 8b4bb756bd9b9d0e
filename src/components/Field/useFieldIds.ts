import { useId } from 'react'
import type { LabelConfig } from '@/components/Label/Label'

export interface FieldIds {
  control: string
  label: string
  message: string
}

interface FieldTexts {
  id?: string
  label?: string | LabelConfig
  error?: string
  helperText?: string
}

/** The ids that tie a control to its label and message, and the attributes that announce them. */
export function useFieldIds({ id, label, error, helperText }: FieldTexts) {
  const generated = useId()
  const ids: FieldIds = { control: id ?? generated, label: `${generated}-label`, message: `${generated}-message` }
  const controlProps = {
    id: ids.control,
    'aria-required': (typeof label === 'object' && label.required) || undefined,
    'aria-invalid': error ? true : undefined,
    'aria-describedby': error || helperText ? ids.message : undefined,
  }
  return { ids, controlProps }
}
