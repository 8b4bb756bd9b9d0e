/*
 * Holds the list of toasts and offers showToast to everything below it. A toast is added, marked
 * as leaving and finally removed, the last two at the request of the Toast itself. The stack is
 * rendered into the body, outside the provider's own place in the page.
 */
import { useCallback, useMemo, useState, type ReactNode } from 'react'
import { createPortal } from 'react-dom'
import { Toast, type ToastData } from './Toast'
import styles from './Toast.module.css'
import { ToastContext, type ShowToast } from './useToast'

const createToastId = () => `toast-${Date.now()}-${Math.random().toString(36).slice(2, 9)}`

function isSameNotice(a: ToastData, b: ToastData): boolean {
  // Messages are compared by identity, so equal texts match but two separately created elements do
  // not. Duration and icon play no part.
  return a.type === b.type && a.message === b.message && a.title === b.title
}

export function ToastProvider({ children }: { children: ReactNode }) {
  const [toasts, setToasts] = useState<ToastData[]>([])

  const showToast = useCallback<ShowToast>((type, message, options) => {
    const toast: ToastData = { ...options, id: createToastId(), type, message, isLeaving: false }
    // The updater sees the newest list, so two equal calls in a row add one toast.
    setToasts((list) =>
      list.some((shown) => !shown.isLeaving && isSameNotice(shown, toast)) ? list : [...list, toast],
    )
  }, [])

  const close = useCallback((id: string) => {
    setToasts((list) => list.map((toast) => (toast.id === id ? { ...toast, isLeaving: true } : toast)))
  }, [])

  const remove = useCallback((id: string) => setToasts((list) => list.filter((toast) => toast.id !== id)), [])

  // Stays the same object, so a new toast does not re-render the users of the context.
  const value = useMemo(() => ({ showToast }), [showToast])
  return (
    <ToastContext value={value}>
      {children}
      {createPortal(
        <div role="status" aria-live="polite" aria-atomic="false" className={styles.stack} data-toasts>
          {toasts.map((toast) => (
            <Toast key={toast.id} toast={toast} onClose={close} onGone={remove} />
          ))}
        </div>,
        document.body,
      )}
    </ToastContext>
  )
}
