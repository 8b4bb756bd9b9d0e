import { useMutation } from '@tanstack/react-query'
import { useCallback, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { errorToToast, type ErrorKeyTable, isOutage } from '@/api/errors'
import { useToast } from '@/components/Toast/useToast'
import { useSingleFlight } from '@/hooks/useSingleFlight'

export interface ConfirmActionSettings<Target, Result> {
  action: (target: Target) => Promise<Result>
  onSuccess?: (result: Result, target: Target) => unknown
  /** Reads again what the action changes, after a refusal too: somebody else may have been first. */
  refresh?: () => unknown
  successMessage?: string | ((target: Target, result: Result) => string)
  /** Without it, and without `onError`, a failure is silent. */
  errorMessage?: string | ((target: Target, error: unknown) => string)
  /** Server error codes that have a better text than `errorMessage`. */
  errorCodes?: ErrorKeyTable
  /** When given, it alone handles failures. */
  onError?: (error: unknown, target: Target) => void
}

/** Boxed, so that a target of 0, or none at all, still opens the dialog. */
interface Request<Target> {
  target: Target
}

/** Ask, then act: spread `modalProps` on a `ConfirmModal` and call `request` with the thing to act on. */
export function useConfirmAction<Target = void, Result = unknown>({
  action,
  onSuccess,
  refresh,
  successMessage,
  errorMessage,
  errorCodes,
  onError,
}: ConfirmActionSettings<Target, Result>) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const [asked, setAsked] = useState<Request<Target> | null>(null)

  async function notifyOwner(result: Result, target: Target) {
    try {
      await onSuccess?.(result, target)
    } catch (error) {
      console.error('useConfirmAction: onSuccess failed', error)
    }
  }

  function reportFailure(error: unknown, target: Target) {
    if (onError) return onError(error, target)
    if (!errorMessage) return
    const { type, key } = errorToToast(error, errorCodes, '')
    if (key) showToast(type, t(key))
    else showToast(type, typeof errorMessage === 'function' ? errorMessage(target, error) : errorMessage)
  }

  const mutation = useMutation({
    mutationFn: ({ target }: Request<Target>) => action(target),
    onSuccess: (result, done) => {
      refresh?.()
      void notifyOwner(result, done.target)
      if (successMessage)
        showToast(
          'success',
          typeof successMessage === 'function' ? successMessage(done.target, result) : successMessage,
        )
      // The user may have cancelled meanwhile and asked about something else.
      setAsked((current) => (current === done ? null : current))
    },
    onError(error, failed) {
      if (!isOutage(error)) refresh?.()
      reportFailure(error, failed.target)
    },
  })
  const { mutate, isPending } = useSingleFlight(mutation)

  const request = useCallback((target: Target) => setAsked({ target }), [])
  const close = useCallback(() => setAsked(null), [])

  function confirm() {
    if (asked) mutate(asked)
  }

  return {
    request,
    target: asked ? asked.target : null,
    close,
    isPending,
    modalProps: { open: asked !== null, onClose: close, onConfirm: confirm, isLoading: isPending },
  }
}
