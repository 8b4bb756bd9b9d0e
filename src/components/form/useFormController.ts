import { useLayoutEffect, useMemo, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDraft } from '@/hooks/useDraft'
import { validateValues, type FormSchema } from './schema'
import type { FormActions, FormRead, FormState, FormTouched, FormValues } from './types'
import { useReads } from './useReads'

export interface FormOptions<Values extends FormValues> {
  /** When they change, as after a refetch, every field that the user has not changed follows them. */
  initialValues: Values
  validationSchema?: NoInfer<FormSchema<Values>>
  /** The save: what it returns keeps the form busy until it settles. */
  onSubmit: (values: Values, actions: FormActions<Values>) => Promise<unknown>
  /**
   * Where the initial values come from, and whatever else a save needs. Submit waits for those under way and reads them
   * all again, so that a record is never sent as it was before somebody's last change. A new record needs none.
   */
  reads?: readonly FormRead[]
}

const NO_READS: readonly FormRead[] = []

/** Every top-level field; it does not descend into records or lists. */
const allTouched = (values: object): FormTouched => Object.fromEntries(Object.keys(values).map((name) => [name, true]))

export function useFormController<Values extends FormValues>(options: FormOptions<Values>): FormState<Values> {
  const { initialValues, validationSchema, reads = NO_READS } = options
  const sources = useReads(reads)
  const { values, isDirty, draft } = useDraft(initialValues, sources.isUpToDate)
  // Messages are translated while validating, so a change of language has to draw the form again.
  useTranslation()

  const [touched, setTouched] = useState<FormTouched>({})
  const [submitCount, setSubmitCount] = useState(0)
  const [isSubmitting, setSubmitting] = useState(false)
  const [holds, setHolds] = useState(0)
  const isWaiting = sources.isReading || holds > 0

  const latest = useRef({ ...options, isWaiting, refresh: sources.refresh })
  useLayoutEffect(() => {
    latest.current = { ...options, isWaiting, refresh: sources.refresh }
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
      try {
        if (!(await latest.current.refresh()) || hasErrors()) return
        const submitted = draft.read().values
        await latest.current.onSubmit(submitted, { resetForm, setSubmitting })
        draft.markSaved(submitted)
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
