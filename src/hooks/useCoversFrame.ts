import { useLayoutEffect } from 'react'

/** The element around everything a signed-in member sees, but for the title bar, dialogs and toasts. */
export const APP_FRAME_ID = 'app-frame'

/** For a view that is drawn on the body and fills the window: what it hides is out of the keyboard's reach too. */
export function useCoversFrame(): void {
  useLayoutEffect(() => {
    const frame = document.getElementById(APP_FRAME_ID)
    frame?.setAttribute('inert', '')
    return () => frame?.removeAttribute('inert')
  }, [])
}
