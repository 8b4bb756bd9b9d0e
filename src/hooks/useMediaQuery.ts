import { useSyncExternalStore } from 'react'
import { matchesScreen, subscribeToScreen } from '@/store/breakpoints'

/** Agrees with the same query in a style sheet, at any interface scale. */
export function useMediaQuery(query: string): boolean {
  return useSyncExternalStore(subscribeToScreen, () => matchesScreen(query))
}
