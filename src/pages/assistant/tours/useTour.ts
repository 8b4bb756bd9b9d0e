/*
 * Subscribes a component to the tour store, rendering it again on changes.
 */
import { useSyncExternalStore } from 'react'
import { type TourState, tourStore } from './tourStore'

export function useTour(): TourState | undefined {
  return useSyncExternalStore(tourStore.subscribe, tourStore.get)
}
