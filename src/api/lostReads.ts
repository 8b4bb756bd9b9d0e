import type { Query } from '@tanstack/react-query'
import { isOutage } from './errors'
import { queryClient } from './queryClient'

declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: {
      /** The page stands without this read: nobody need be told that an outage took it. */
      isOptional?: boolean
    }
  }
}

/** Those whose last answer was an outage. The library forgets the error as soon as it tries again. */
const hitByOutage = new WeakSet<Query>()

queryClient.getQueryCache().subscribe((event) => {
  // Whoever comes back to a page may find the server well again.
  if (event.type === 'observerRemoved' && event.query.getObserversCount() === 0) hitByOutage.delete(event.query)
  if (event.type !== 'updated' || event.action.type !== 'error') return
  if (isOutage(event.action.error)) hitByOutage.add(event.query)
  else hitByOutage.delete(event.query)
})

/** Whether what is on screen lacks this read's answer for want of the server. */
export function isLostRead(query: Query): boolean {
  return (
    hitByOutage.has(query) &&
    query.state.data === undefined &&
    query.observers.some((observer) => observer.getCurrentResult().isEnabled && !observer.options.meta?.isOptional)
  )
}
