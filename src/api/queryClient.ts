import { QueryClient } from '@tanstack/react-query'

// `networkMode: 'always'`: offline, a request fails and says so, where the default would leave it pending unseen.
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      // Pages count on a fresh read whenever they mount.
      staleTime: 0,
      // Players switch between the game and this window all the time.
      refetchOnWindowFocus: false,
      refetchOnReconnect: true,
      networkMode: 'always',
    },
    mutations: { networkMode: 'always' },
  },
})
