import { useCallback, useState, useTransition } from 'react'
import { useLocation, useNavigate } from 'react-router'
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
      startTransition(() => void navigate(id))
    },
    [navigate],
  )

  return { activeId: isNavigating ? pendingId : navIdForPath(pathname), isNavigating, goToEntry }
}
