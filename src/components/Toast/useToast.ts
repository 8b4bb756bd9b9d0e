import { createContext, use, type ReactNode } from 'react'

export type ToastType = 'success' | 'danger' | 'warning' | 'info'

export interface ToastOptions {
  /** Milliseconds on screen, 5000 by default; 0 keeps the toast until it is closed. */
  duration?: number
  icon?: ReactNode
  title?: ReactNode
}

export type ShowToast = (type: ToastType, message: ReactNode, options?: ToastOptions) => void

export const ToastContext = createContext<{ showToast: ShowToast } | null>(null)

export function useToast() {
  const toasts = use(ToastContext)
  if (!toasts) throw new Error('useToast must be used within a ToastProvider')
  return toasts
}
