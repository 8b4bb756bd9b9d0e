import type { FieldPath, FieldPathValue, FieldValues } from 'react-hook-form'

export type FormValues = FieldValues

/** Messages by field name. A nested field has its dotted path as its key: `errors['members.12.share']`. */
export type FormErrors = Partial<Record<string, string>>
export type FormTouched = Partial<Record<string, boolean>>

export interface FormActions<Values extends FormValues> {
  /** Back to the initial values, with nothing touched. Values given here become the initial ones. */
  resetForm: (next?: { values?: Values }) => void
  setSubmitting: (isSubmitting: boolean) => void
}

/** The functions keep their identity for the form's life, and a part of `values` keeps its own until it changes. */
export interface FormState<Values extends FormValues> extends FormActions<Values> {
  values: Values
  errors: FormErrors
  touched: FormTouched
  isSubmitting: boolean
  dirty: boolean
  isValid: boolean
  /** How often Submit was tried, whether or not the values passed. */
  submitCount: number
  setFieldValue: <Name extends FieldPath<Values>>(name: Name, value: FieldPathValue<Values, Name>) => void
  setFieldTouched: (name: string, isTouched?: boolean) => void
  setTouched: (touched: FormTouched) => void
  validateForm: () => Promise<FormErrors>
  /** Reveals every error and, when there is none, runs `onSubmit`. Does nothing while a run is under way. */
  submitForm: () => Promise<void>
}
