import { useEffect, useEffectEvent, useRef, type ComponentProps, type ReactNode, type SyntheticEvent } from 'react'
import { focusSelfOrChild, isFocusVisible } from '@/utils/focus'
import { submitQuietly } from './submitQuietly'
import type { FormState, FormValues } from './types'
import { useFormController, type FormOptions } from './useFormController'
import { FormContext } from './useFormState'

export type FormContent<Values extends FormValues> = ReactNode | ((form: FormState<Values>) => ReactNode)

export interface FormProps<Values extends FormValues>
  extends FormOptions<Values>, Omit<ComponentProps<'form'>, 'onSubmit' | 'children' | 'ref'> {
  children: FormContent<Values>
}

/** A form element with its state. Enter in a field and a button of type "submit" send it. */
export function Form<Values extends FormValues>({
  initialValues,
  validationSchema,
  onSubmit,
  readAt,
  children,
  ...formProps
}: FormProps<Values>) {
  const form = useFormController({ initialValues, validationSchema, onSubmit, readAt })
  const formRef = useRef<HTMLFormElement>(null)

  const showReason = useEffectEvent(() => {
    if (form.isValid) return
    const marked = [...(formRef.current?.querySelectorAll<HTMLElement>('[data-invalid]') ?? [])]
    // Some marks stop no form, such as that of a linked picture that does not load.
    const messages = Object.values(form.errors)
    const wrong = marked.find(({ textContent }) => messages.some((message) => message && textContent.includes(message)))
    const field = wrong ?? marked[0]
    // In a long form the reason why nothing was sent may lie out of sight.
    field?.scrollIntoView?.({ block: 'nearest' })
    // To the ear it is gone once it has been read out.
    if (isFocusVisible())
      focusSelfOrChild(field?.querySelector<HTMLElement>('[aria-invalid="true"]:not([hidden])') ?? field)
  })
  useEffect(() => {
    if (form.submitCount > 0) showReason()
  }, [form.submitCount])

  function handleSubmit(event: SyntheticEvent) {
    event.preventDefault()
    // React carries events through portals: a form in a dialog must not submit the form that opened it.
    event.stopPropagation()
    submitQuietly(form)
  }

  return (
    <FormContext value={form}>
      <form {...formProps} ref={formRef} noValidate onSubmit={handleSubmit}>
        {typeof children === 'function' ? children(form) : children}
      </form>
    </FormContext>
  )
}
