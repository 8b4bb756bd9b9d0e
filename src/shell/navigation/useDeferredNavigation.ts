import { useCallback, useState, useTransition } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { currentRoute } from '@/store/navigation'
import { navIdForPath } from './navRoutes'

/** The current page stays on screen, and the chosen entry already shows as active, while the next page loads. */
export function useDeferredNavigation() {
  const navigate = useNavigate()
  const { pathname } = useLocation()
  const [isNavigating, startTransition] = useTransition()
  const [pendingId, setPendingId] = useState('')

  const goToEntry = useCallback(
    ({ id }: { id: string }) => {
      setPendingId(id)
      // The window's own address is ahead of `useLocation` while a page loads.
      startTransition(() => void navigate(id, { replace: id === currentRoute() }))
    },
    [navigate],
  )

  return { activeId: isNavigating ? pendingId : navIdForPath(pathname), isNavigating, goToEntry }
}
