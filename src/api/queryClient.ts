import {
  focusManager,
  QueryCache,
  QueryClient,
  type InvalidateOptions,
  type InvalidateQueryFilters,
} from '@tanstack/react-query'
import { isOutage, serverErrorStatus, shouldRetryQuery } from './errors'

class ServerStateCache extends QueryClient {
  /**
   * The library restarts a running refetch on invalidation, but lets a running first read stand. That read may have
   * been answered before the change, and the page would then keep showing the old state.
   */
  override invalidateQueries(filters?: InvalidateQueryFilters, options?: InvalidateOptions): Promise<void> {
    if (filters?.refetchType !== 'none') {
      for (const query of this.getQueryCache().findAll({ ...filters, type: 'active', fetchStatus: 'fetching' })) {
        if (query.state.data === undefined) void query.cancel({ revert: true })
      }
    }
    return super.invalidateQueries(filters, options)
  }
}

const queryCache = new QueryCache({
  // The library keeps the last answer through any failure, and a page would go on showing what has been deleted.
  onError: (error, query) => {
    if (serverErrorStatus(error) === 404) query.setState({ data: undefined })
  },
})

// By itself the library hears only changes of visibility, though a desktop window always counts as visible, and it
// misses the network's return in a window that was opened offline.
focusManager.setEventListener((onReturn) => {
  const events = ['visibilitychange', 'focus', 'online']
  const listener = () => onReturn()
  for (const event of events) window.addEventListener(event, listener)
  return () => events.forEach((event) => window.removeEventListener(event, listener))
})

// `networkMode: 'always'`: offline, a request fails and says so, where the default would leave it pending unseen.
export const queryClient = new ServerStateCache({
  queryCache,
  defaultOptions: {
    queries: {
      retry: shouldRetryQuery,
      // Pages count on a fresh read whenever they mount.
      staleTime: 0,
      // Players switch between the game and this window all the time, so only what an outage lost is read again.
      refetchOnWindowFocus: ({ state }) => state.status === 'error' && isOutage(state.error),
      refetchOnReconnect: true,
      networkMode: 'always',
    },
    mutations: { networkMode: 'always' },
  },
})
