import type { KeyboardEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { singleClick } from '@/utils/singleClick'
import { Form, type FormContent } from './Form'
import { submitQuietly } from './submitQuietly'
import type { FormValues } from './types'
import type { FormOptions } from './useFormController'

export interface ModalFormProps<Values extends FormValues> extends FormOptions<Values> {
  children: FormContent<Values>
  submitLabel?: string
  cancelLabel?: string
  /** Other work than the form's own save keeps both buttons disabled. */
  isLoading?: boolean
  /** For a short form whose errors speak for themselves: Submit sleeps until the values pass, and Enter sends them. */
  canSubmit?: (values: Values) => boolean
  hideFooter?: boolean
  onClose?: () => void
  formClassName?: string
  bodyClassName?: string
  footerClassName?: string
}

function keepEnterFromSubmitting(event: KeyboardEvent) {
  if (event.key === 'Enter' && event.target instanceof HTMLInputElement) event.preventDefault()
}

/** A form with Cancel and Submit below it. Submit stays enabled for invalid values: a click on it reveals the errors. */
export function ModalForm<Values extends FormValues>({
  children,
  submitLabel,
  cancelLabel,
  isLoading = false,
  canSubmit,
  hideFooter = false,
  onClose,
  formClassName,
  bodyClassName,
  footerClassName,
  ...formOptions
}: ModalFormProps<Values>) {
  const { t } = useTranslation()

  return (
    <Form {...formOptions} className={formClassName} onKeyDown={canSubmit ? undefined : keepEnterFromSubmitting}>
      {(form) => {
        const content = typeof children === 'function' ? children(form) : children
        const isBusy = isLoading || form.isSubmitting
        return (
          <>
            {bodyClassName ? <div className={bodyClassName}>{content}</div> : content}
            {!hideFooter && (
              <div className={footerClassName}>
                <Button variant="secondary" disabled={isBusy} onClick={() => onClose?.()}>
                  {cancelLabel ?? t('common.actions.cancel')}
                </Button>
                <Button
                  data-tour="form-submit"
                  type={canSubmit ? 'submit' : 'button'}
                  disabled={isBusy || form.isWaiting || canSubmit?.(form.values) === false}
                  onClick={singleClick(canSubmit ? undefined : () => submitQuietly(form))}
                >
                  {isBusy ? t('common.states.loading') : (submitLabel ?? t('common.actions.submit'))}
                </Button>
              </div>
            )}
          </>
        )
      }}
    </Form>
  )
}
