import { useSyncExternalStore } from 'react'
import { useTitleBar } from './useTitleBar'

const NARROW_SCREEN = '(max-width: 768px)'

function subscribe(onChange: () => void) {
  const query = window.matchMedia(NARROW_SCREEN)
  query.addEventListener('change', onChange)
  return () => query.removeEventListener('change', onChange)
}

const isNarrowScreen = () => window.matchMedia(NARROW_SCREEN).matches

/** True on a narrow screen. An overlay window, however small, is never one. */
export function useIsMobileLayout(): boolean {
  const { isLayoutVisible } = useTitleBar()
  const isNarrow = useSyncExternalStore(subscribe, isNarrowScreen)
  return isLayoutVisible && isNarrow
}
