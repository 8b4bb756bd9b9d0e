import type { DraftSave } from '@/hooks/useDraft'

/** Any record; an interface will do. */
export type FormValues = object

/** Messages by field name. A nested field has its dotted path as its key: `errors['members.12.share']`. */
export type FormErrors = Partial<Record<string, string>>
export type FormTouched = Partial<Record<string, boolean>>

/** What a form hands over to the write that reads its record and lays the changes over it. */
export type FormSave<Values extends FormValues> = { values: Values } & Pick<DraftSave<Values>, 'over'>

type InnerNames<Part, Value> = Part extends readonly unknown[] | Date | File
  ? never
  : Part extends object
    ? FieldName<Part, Value>
    : never

/** Names and dotted paths in `Values` whose value a control for `Value` can hold. */
export type FieldName<Values, Value> = {
  [Name in keyof Values & (string | number)]-?:
    | (NonNullable<Values[Name]> extends Value ? `${Name}` : never)
    | `${Name}.${InnerNames<NonNullable<Values[Name]>, Value>}`
}[keyof Values & (string | number)]

type TopLevel<Values> = keyof Values & string

export interface FormActions<Values extends FormValues> {
  /** Back to the initial values, with nothing touched. Values given here become the initial ones. */
  resetForm: (next?: { values?: Values }) => void
  setSubmitting: (isSubmitting: boolean) => void
}

/** What a save knows besides the values, all of it as it was when Submit was pressed. */
export type Submission<Values extends FormValues> = FormActions<Values> & Pick<DraftSave<Values>, 'over'>

/** The functions keep their identity for the form's life, and a part of `values` keeps its own until it changes. */
export interface FormState<Values extends FormValues> extends FormActions<Values> {
  values: Values
  errors: FormErrors
  touched: FormTouched
  isSubmitting: boolean
  /** A field is still getting its value, so Submit has to wait. */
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
