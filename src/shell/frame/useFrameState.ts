import { useCallback, useEffect, useState } from 'react'

const MEDIUM_SCREEN = '(width <= 1024px)'

/** Crossing the medium width overrides whatever the user chose with the collapse button. */
export function useSidebarCollapse(defaultCollapsed: boolean) {
  const [collapsed, setCollapsed] = useState(() => defaultCollapsed || window.matchMedia(MEDIUM_SCREEN).matches)

  useEffect(() => {
    const query = window.matchMedia(MEDIUM_SCREEN)
    const follow = (event: MediaQueryListEvent) => setCollapsed(event.matches)
    query.addEventListener('change', follow)
    return () => query.removeEventListener('change', follow)
  }, [])

  return [collapsed, setCollapsed] as const
}

export function useMobileMenu(isMobile: boolean) {
  const [isWanted, setIsWanted] = useState(false)
  const isOpen = isMobile && isWanted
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
