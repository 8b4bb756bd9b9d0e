import { createContext, use, useLayoutEffect, useMemo, useState, type ReactNode } from 'react'

export interface TitleBarState {
  isVisible: boolean
  setTitleBarVisible: (visible: boolean) => void
  isLayoutVisible: boolean
  setLayoutVisible: (visible: boolean) => void
}

const OVERLAY_WINDOW_PATHS = ['/general-skills-window', '/party-skills-window', '/km-window']

/** Reads path and hash together: the browser routes by the one, the desktop by the other. */
export function isOverlayWindowRoute(): boolean {
  const address = window.location.pathname + window.location.hash
  return OVERLAY_WINDOW_PATHS.some((path) => address.includes(path))
}

export const TitleBarContext = createContext<TitleBarState | null>(null)

export function TitleBarProvider({ children }: { children: ReactNode }) {
  const [isVisible, setTitleBarVisible] = useState(() => !isOverlayWindowRoute())
  const [isLayoutVisible, setLayoutVisible] = useState(isVisible)

  // Overlay windows are narrow but driven by a mouse; this mark keeps the phone styles out of them.
  useLayoutEffect(() => {
    if (isLayoutVisible) return
    document.documentElement.setAttribute('data-overlay-window', '')
    return () => document.documentElement.removeAttribute('data-overlay-window')
  }, [isLayoutVisible])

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
