import { useLayoutEffect, useRef } from 'react'

/** The element around everything a signed-in member sees, but for the title bar, dialogs and toasts. */
export const APP_FRAME_ID = 'app-frame'

/**
 * For a view that is drawn on the body and fills the window: it takes the focus, and what it hides is out of the
 * keyboard's reach. Returns the view's ref.
 */
export function useCoversFrame() {
  const viewRef = useRef<HTMLElement>(null)

  useLayoutEffect(() => {
    const frame = document.getElementById(APP_FRAME_ID)
    frame?.setAttribute('inert', '')
    viewRef.current?.focus()
    return () => frame?.removeAttribute('inert')
  }, [])

  return viewRef
}
