import { useMediaQuery } from './useMediaQuery'
import { useTitleBar } from './useTitleBar'

const NARROW_SCREEN = '(max-width: 768px)'

/** True on a narrow screen. An overlay window, however small, is never one. */
export function useIsMobileLayout(): boolean {
  const { isLayoutVisible } = useTitleBar()
  const isNarrow = useMediaQuery(NARROW_SCREEN)
  return isLayoutVisible && isNarrow
}
