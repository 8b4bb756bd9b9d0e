import { useLayoutEffect, useMemo, useRef, useState } from 'react'
import { useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { validateValues, type FormSchema } from './schema'
import type { FormActions, FormState, FormTouched, FormValues } from './types'
import { allTouched, areEqual, snapshot } from './values'

export interface FormOptions<Values extends FormValues> {
  initialValues: Values
  validationSchema?: NoInfer<FormSchema<Values>>
  onSubmit: (values: Values, actions: FormActions<Values>) => unknown
  /** Starts over when `initialValues` change in content; an equal copy, as after a refetch, changes nothing. */
  enableReinitialize?: boolean
}

/**
 * No input is registered with react-hook-form: it would drop disabled fields and bring the initial value back into
 * an emptied one. Values go in by path, and errors are derived from them, so the two never disagree.
 */
export function useFormController<Values extends FormValues>(options: FormOptions<Values>): FormState<Values> {
  const { initialValues, validationSchema, enableReinitialize } = options
  // Messages are translated while validating, so a change of language has to draw the form again.
  useTranslation()

  const { getValues, setValue, reset, subscribe } = useForm<FormValues>({ defaultValues: initialValues })
  const [baseline, setBaseline] = useState(initialValues)
  const [values, setValues] = useState(initialValues)
  const [touched, setTouched] = useState<FormTouched>({})
  const [submitCount, setSubmitCount] = useState(0)
  const [isSubmitting, setSubmitting] = useState(false)

  const latest = useRef({ ...options, baseline })
  useLayoutEffect(() => {
    latest.current = { ...options, baseline }
  })
  const underWay = useRef(false)

  const actions = useMemo(() => {
    // The library changes its values in place, so whatever leaves it is a copy.
    const readValues = () => snapshot(undefined, getValues()) as Values
    const findErrors = () => validateValues(latest.current.validationSchema, readValues())

    function resetForm({ values: next = latest.current.baseline }: { values?: Values } = {}) {
      reset(next)
      setBaseline(next)
      setTouched({})
      setSubmitCount(0)
    }

    async function submitForm() {
      if (underWay.current) return
      const submitted = readValues()
      setTouched(allTouched(submitted))
      setSubmitCount((count) => count + 1)
      if (Object.keys(findErrors()).length > 0) return

      underWay.current = true
      setSubmitting(true)
      try {
        await latest.current.onSubmit(submitted, { resetForm, setSubmitting })
      } finally {
        underWay.current = false
        setSubmitting(false)
      }
    }

    return {
      resetForm,
      submitForm,
      validateForm: () => Promise.resolve(findErrors()),
      setFieldValue: (name: string, value: unknown) => setValue(name, value),
      setFieldTouched: (name: string, isTouched = true) =>
        setTouched((marks) => (marks[name] === isTouched ? marks : { ...marks, [name]: isTouched })),
    }
  }, [getValues, setValue, reset])

  useLayoutEffect(() => {
    const follow = () => {
      const current = snapshot(undefined, getValues()) as Values
      setValues((shown) => snapshot(shown, current))
    }
    const unsubscribe = subscribe({ formState: { values: true }, callback: follow })
    follow()
    return unsubscribe
  }, [subscribe, getValues])

  const received = useRef(initialValues)
  useLayoutEffect(() => {
    if (!enableReinitialize || areEqual(received.current, initialValues)) return
    received.current = initialValues
    actions.resetForm({ values: initialValues })
  }, [enableReinitialize, initialValues, actions])

  const errors = validateValues(validationSchema, values)
  return {
    ...actions,
    values,
    errors,
    touched,
    submitCount,
    isSubmitting,
    dirty: !areEqual(baseline, values),
    isValid: Object.keys(errors).length === 0,
    setTouched,
    setSubmitting,
  }
}
