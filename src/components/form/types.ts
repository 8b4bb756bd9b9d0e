import type { UseQueryResult } from '@tanstack/react-query'

/** Any record; an interface will do. */
export type FormValues = object

/** Messages by field name. A nested field has its dotted path as its key: `errors['members.12.share']`. */
export type FormErrors = Partial<Record<string, string>>
export type FormTouched = Partial<Record<string, boolean>>

/** A read as `useQuery` gives it. */
export type FormRead = Pick<UseQueryResult, 'isFetching' | 'isError' | 'isEnabled' | 'dataUpdatedAt' | 'refetch'>

type TopLevel<Values> = keyof Values & string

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
  /** Something that a save depends on is under way, so Submit has to wait. */
  isWaiting: boolean
  dirty: boolean
  isValid: boolean
  /** How often Submit was tried, whether or not the values passed. */
  submitCount: number
  setFieldValue: {
    <Name extends TopLevel<Values>>(name: Name, value: Values[Name]): void
    /** A path's value is not checked by the compiler. */
    (path: `${TopLevel<Values>}.${string}`, value: unknown): void
  }
  setFieldTouched: (name: string, isTouched?: boolean) => void
  setTouched: (touched: FormTouched) => void
  validateForm: () => Promise<FormErrors>
  /** Reveals every error and, when there is none, runs `onSubmit`. Does nothing while a run is under way. */
  submitForm: () => Promise<void>
  /** Keeps Submit waiting until the function that it gives is called. */
  holdSubmit: () => () => void
}
