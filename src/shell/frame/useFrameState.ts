import { useCallback, useEffect, useState } from 'react'
import { useMediaQuery } from '@/hooks/useMediaQuery'

const MEDIUM_SCREEN = '(width <= 1024px)'

/** Crossing the medium width overrides whatever the user chose with the collapse button. */
export function useSidebarCollapse(defaultCollapsed: boolean) {
  const isMedium = useMediaQuery(MEDIUM_SCREEN)
  const [wasMedium, setWasMedium] = useState(isMedium)
  const [collapsed, setCollapsed] = useState(defaultCollapsed || isMedium)

  if (isMedium !== wasMedium) {
    setWasMedium(isMedium)
    setCollapsed(isMedium)
  }

  return [collapsed, setCollapsed] as const
}

export function useMobileMenu(isMobile: boolean) {
  const [isWanted, setIsWanted] = useState(false)
  const isOpen = isMobile && isWanted
  // Or it would open by itself, over whatever is being typed, when the window is narrow again.
  if (isWanted && !isMobile) setIsWanted(false)
  const close = useCallback(() => setIsWanted(false), [])

  useEffect(() => {
    if (!isOpen) return
    function closeOnEscape(event: KeyboardEvent) {
      if (event.key === 'Escape') close()
    }
    document.addEventListener('keydown', closeOnEscape)
    return () => document.removeEventListener('keydown', closeOnEscape)
  }, [isOpen, close])

  return { isOpen, close, toggle: () => setIsWanted(!isOpen) }
}
