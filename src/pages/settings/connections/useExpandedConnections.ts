import { useState } from 'react'
import { useLocation } from 'react-router'
import { useTour } from '@/pages/assistant/tours/useTour'
import type { ConnectionStatuses } from './useConnectionStatus'

/** The first connection that still needs doing; nothing while that cannot be told. */
function firstUndone(statuses: ConnectionStatuses): string[] | undefined {
  for (const id of ['telegram', 'overlay'] as const) {
    const status = statuses[id]
    if (!status) continue
    if (!status.isKnown) return undefined
    if (!status.isOn) return [id]
  }
  return []
}

/** Which items are open. The statuses, links and the tour open them; only the user closes one. */
export function useExpandedConnections(statuses: ConnectionStatuses) {
  const location = useLocation()
  const running = useTour()
  const isTouring = running?.tour === 'LINK_TELEGRAM' && !running.finished
  const [expanded, setExpanded] = useState<string[]>()
  const [seen, setSeen] = useState({ location, isTouring: false })

  const hashItem = Object.keys(statuses).find((id) => location.hash === `#${id}`)
  let next = expanded ?? (hashItem ? [hashItem] : firstUndone(statuses))
  const wanted = [location !== seen.location && hashItem, isTouring && !seen.isTouring && 'telegram']
  for (const id of wanted) if (id && !next?.includes(id)) next = [...(next ?? []), id]

  if (next !== expanded) setExpanded(next)
  if (location !== seen.location || isTouring !== seen.isTouring) setSeen({ location, isTouring })

  return { expanded: next ?? [], onChange: setExpanded }
}
