import { useLayoutEffect } from 'react'
import { useTitleBar } from '@/hooks/useTitleBar'
import { isOverlayPath } from '@/utils/routes'

/** The address of an overlay hides the frame from the start. Whoever is led from there to another page gets it back. */
export function useFrameBack(pathname: string): void {
  const { setTitleBarVisible, setLayoutVisible } = useTitleBar()

  useLayoutEffect(() => {
    if (isOverlayPath(pathname)) return
    setTitleBarVisible(true)
    setLayoutVisible(true)
  }, [pathname, setTitleBarVisible, setLayoutVisible])
}
