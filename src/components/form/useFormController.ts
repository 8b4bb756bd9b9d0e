import { useLayoutEffect, useMemo, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDraft } from '@/hooks/useDraft'
import { validateValues, type FormSchema } from './schema'
import type { FormState, FormTouched, FormValues, Submission } from './types'

export interface FormOptions<Values extends FormValues> {
  /** When they change, as after a refetch, every field that the user has not changed follows them. */
  initialValues: Values
  validationSchema?: NoInfer<FormSchema<Values>>
  /**
   * The save, called in the same step as the press. What it returns keeps the form busy until it settles. Have it name
   * its target there and then: the page may show another record by the time the answer arrives.
   */
  onSubmit: (values: Values, submission: Submission<Values>) => Promise<unknown>
  /** For a form that stays open after a save: when the initial values were last read. */
  readAt?: number
}

/** Every top-level field; it does not descend into records or lists. */
const allTouched = (values: object): FormTouched => Object.fromEntries(Object.keys(values).map((name) => [name, true]))

export function useFormController<Values extends FormValues>(options: FormOptions<Values>): FormState<Values> {
  const { initialValues, validationSchema, readAt } = options
  const { values, isDirty, draft } = useDraft(initialValues, readAt)
  // Messages are translated while validating, so a change of language has to draw the form again.
  useTranslation()

  const [touched, setTouched] = useState<FormTouched>({})
  const [submitCount, setSubmitCount] = useState(0)
  const [isSubmitting, setSubmitting] = useState(false)
  const [holds, setHolds] = useState(0)
  const isWaiting = holds > 0

  const latest = useRef({ ...options, isWaiting })
  useLayoutEffect(() => {
    latest.current = { ...options, isWaiting }
  })
  const underWay = useRef(false)

  const actions = useMemo(() => {
    const findErrors = () => validateValues(latest.current.validationSchema, draft.read().values)
    const hasErrors = () => Object.keys(findErrors()).length > 0

    function resetForm({ values: next }: { values?: Values } = {}) {
      draft.reset(next)
      setTouched({})
      setSubmitCount(0)
    }

    async function submitForm() {
      if (underWay.current) return
      setTouched(allTouched(draft.read().values))
      setSubmitCount((count) => count + 1)
      if (hasErrors() || latest.current.isWaiting) return

      underWay.current = true
      setSubmitting(true)
      const { values: submitted, over, markSaved } = draft.startSave()
      try {
        await latest.current.onSubmit(submitted, { over, resetForm, setSubmitting })
        markSaved()
      } finally {
        underWay.current = false
        setSubmitting(false)
      }
    }

    return {
      resetForm,
      submitForm,
      validateForm: () => Promise.resolve(findErrors()),
      setFieldValue: draft.setAt,
      setFieldTouched: (name: string, isTouched = true) =>
        setTouched((marks) => (marks[name] === isTouched ? marks : { ...marks, [name]: isTouched })),
      holdSubmit() {
        setHolds((count) => count + 1)
        return () => setHolds((count) => count - 1)
      },
    }
  }, [draft])

  const errors = validateValues(validationSchema, values)
  return {
    ...actions,
    values,
    errors,
    touched,
    submitCount,
    isSubmitting,
    isWaiting,
    dirty: isDirty,
    isValid: Object.keys(errors).length === 0,
    setTouched,
    setSubmitting,
  }
}
