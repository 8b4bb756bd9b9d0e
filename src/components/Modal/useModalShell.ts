import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type MouseEvent } from 'react'
import { hasFocusMovedOn } from '@/utils/focus'
import { lockScroll, pushDialog, trapTab } from './dialogStack'

export interface ModalShellOptions<Content> {
  open: boolean
  onClose: () => void
  closeOnEscape: boolean
  closeOnOverlay: boolean
  closingDuration: number
  content: Content
}

/** What every dialog shares: the key stack, focus, the scroll lock, the backdrop and the closing animation. */
export function useModalShell<Content>({
  open,
  onClose,
  closeOnEscape,
  closeOnOverlay,
  closingDuration,
  content,
}: ModalShellOptions<Content>) {
  const dialogRef = useRef<HTMLDivElement>(null)
  const pressBeganOnBackdrop = useRef(false)

  // The opener is read while rendering: by the time effects run, an `autoFocus` field has taken the focus.
  const [seen, setSeen] = useState(() => ({ open, isClosing: false, opener: document.activeElement }))
  if (seen.open !== open) setSeen({ open, isClosing: !open, opener: open ? document.activeElement : seen.opener })
  const { isClosing, opener } = seen
  const shouldRender = open || isClosing

  // Owners tend to clear their data in the same step as they close.
  const lastOpenContent = useRef(content)
  useLayoutEffect(() => {
    if (open) lastOpenContent.current = content
  })

  useEffect(() => {
    if (!isClosing) return
    const timer = setTimeout(() => setSeen((current) => ({ ...current, isClosing: false })), closingDuration)
    return () => clearTimeout(timer)
  }, [isClosing, closingDuration])

  useEffect(() => (shouldRender ? lockScroll() : undefined), [shouldRender])

  const handleKeyDown = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === 'Tab' && dialogRef.current) trapTab(event, dialogRef.current)
    if (event.key === 'Escape' && closeOnEscape && !event.defaultPrevented && !event.isComposing) onClose()
  })
  useEffect(() => (open ? pushDialog((event) => handleKeyDown(event)) : undefined), [open])

  const isOpenNow = useEffectEvent(() => open)
  useEffect(() => {
    const dialog = dialogRef.current
    if (!open || !dialog) return
    // A dialog that closed in this same step has just handed focus back; that outlives a button inside it.
    const returnTo = hasFocusMovedOn(dialog) ? document.activeElement : opener
    if (!dialog.contains(document.activeElement)) dialog.focus({ preventScroll: true })
    return () => {
      const isStillOpen = isOpenNow() && dialog.isConnected
      if (isStillOpen || hasFocusMovedOn(dialog)) return
      if (returnTo instanceof HTMLElement && returnTo.isConnected) returnTo.focus({ preventScroll: true })
    }
  }, [open, opener])

  const overlayProps = {
    onMouseDown: (event: MouseEvent) => {
      // A double click that opened the dialog ends on its backdrop.
      pressBeganOnBackdrop.current = event.target === event.currentTarget && event.detail < 2
    },
    // Selecting text and letting go beside the dialog also ends in a click on the backdrop.
    onClick: (event: MouseEvent) => {
      if (open && closeOnOverlay && pressBeganOnBackdrop.current && event.target === event.currentTarget) onClose()
    },
  }

  return {
    shouldRender,
    isClosing,
    // oxlint-disable-next-line react/refs -- read only while closed, when nothing writes it
    displayed: open ? content : lastOpenContent.current,
    overlayProps,
    dialogProps: { ref: dialogRef, tabIndex: -1 },
  }
}
