import { useEffect } from 'react'
import { useLocation } from 'react-router'

/** Scrolls to the element when the route's fragment names it, once the page is `ready` to show it. */
export function useHashScroll(id: string, ready: boolean): void {
  const isTarget = useLocation().hash === `#${id}`

  useEffect(() => {
    if (isTarget && ready) document.getElementById(id)?.scrollIntoView({ behavior: 'smooth', block: 'start' })
  }, [id, isTarget, ready])
}
