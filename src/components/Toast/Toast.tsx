/*
 * Shows one toast and runs its clock. The toast holds no state: it asks its owner first to mark it
 * as leaving, through onClose, and later to drop it, through onGone.
 */
import { useEffect, type ReactNode } from 'react'
import { CloseButton } from '@/components/IconButton/CloseButton'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { STATUS_ICONS } from './statusIcons'
import styles from './Toast.module.css'
import type { ToastOptions, ToastType } from './useToast'

export interface ToastData extends ToastOptions {
  id: string
  type: ToastType
  message: ReactNode
  /**
   * Set by the owner after onClose; it switches the timer from closing to removal.
   */
  isLeaving: boolean
}

interface ToastProps {
  toast: ToastData
  onClose: (id: string) => void
  onGone: (id: string) => void
}

const DEFAULT_DURATION_MS = 5000
const LEAVING_MS = 200

export function Toast({ toast, onClose, onGone }: ToastProps) {
  const { id, type, message, title, icon, isLeaving, duration = DEFAULT_DURATION_MS } = toast

  useEffect(() => {
    // A duration of 0 sets no closing timer. A leaving toast passes this check, so one closed by
    // hand is still removed.
    if (!isLeaving && duration <= 0) return
    const timer = isLeaving ? setTimeout(() => onGone(id), LEAVING_MS) : setTimeout(() => onClose(id), duration)
    // Closing by hand after 2 of 5 seconds cancels the remaining 3. Callbacks that changed on each
    // render would restart the clock here.
    return () => clearTimeout(timer)
  }, [id, duration, isLeaving, onClose, onGone])

  return (
    <div className={cx(styles.toast, styles[type], isLeaving && styles.leaving)} data-toast={type}>
      <span className={styles.tile} aria-hidden>
        {icon ?? STATUS_ICONS[type]}
      </span>
      <div className={styles.text}>
        {title && <Typography type="s-strong">{title}</Typography>}
        <Typography type="s-midi" tag="div" color={title ? 'secondary' : 'primary'}>
          {message}
        </Typography>
      </div>
      <CloseButton onClick={() => onClose(id)} />
    </div>
  )
}
