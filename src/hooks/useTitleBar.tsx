/*
 * Shares two switches with the components below the provider: whether the title bar shows and
 * whether the layout around the page does. Both start from the route the window opened on, off for
 * an overlay path and on otherwise, and then change through their setters alone. The layout switch
 * also drives a mark on the root element that styles can read.
 */
import { createContext, use, useLayoutEffect, useMemo, useState, type ReactNode } from 'react'
import { currentRoute } from '@/store/navigation'
import { isOverlayPath } from '@/utils/routes'

export interface TitleBarState {
  isVisible: boolean
  setTitleBarVisible: (visible: boolean) => void
  isLayoutVisible: boolean
  setLayoutVisible: (visible: boolean) => void
}

export const TitleBarContext = createContext<TitleBarState | null>(null)

export function TitleBarProvider({ children }: { children: ReactNode }) {
  // The initialiser runs on the first render only, so a later change of route does not move this
  // by itself.
  const [isVisible, setTitleBarVisible] = useState(() => !isOverlayPath(currentRoute()))
  // Takes the first value of `isVisible` and then goes its own way: hiding the title bar later
  // leaves the layout as it is.
  const [isLayoutVisible, setLayoutVisible] = useState(isVisible)

  // Overlay windows are narrow but driven by a mouse; this mark keeps the phone styles out of them.
  useLayoutEffect(() => {
    // While the layout is visible there is no mark; the cleanup below takes it off when the layout
    // returns or the provider goes.
    if (isLayoutVisible) return
    document.documentElement.setAttribute('data-overlay-window', '')
    return () => document.documentElement.removeAttribute('data-overlay-window')
  }, [isLayoutVisible])

  // State setters keep their identity, so the two values are enough as dependencies, and consumers
  // are not drawn again just because the provider was.
  const state = useMemo(
    () => ({ isVisible, setTitleBarVisible, isLayoutVisible, setLayoutVisible }),
    [isVisible, isLayoutVisible],
  )
  return <TitleBarContext value={state}>{children}</TitleBarContext>
}

export function useTitleBar(): TitleBarState {
  const state = use(TitleBarContext)
  if (!state) throw new Error('useTitleBar must be used within a TitleBarProvider')
  return state
}
