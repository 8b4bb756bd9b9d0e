import { createContext, use, useEffect } from 'react'
import type { FormState, FormValues } from './types'

// A context cannot be generic: each reader names the values of the form it was written for.
export const FormContext = createContext<unknown>(undefined)

/** The state of the enclosing form. */
export function useFormState<Values extends FormValues = Record<string, unknown>>(): FormState<Values> {
  const form = use(FormContext)
  if (!form) throw new Error('useFormState needs an enclosing Form')
  return form as FormState<Values>
}

/** Has the enclosing form's Submit wait while a field is still getting its value, as from an upload. */
export function useHoldSubmit(isBusy: boolean) {
  const { holdSubmit } = useFormState()
  useEffect(() => (isBusy ? holdSubmit() : undefined), [isBusy, holdSubmit])
}
