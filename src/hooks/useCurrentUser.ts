import { useState, useSyncExternalStore } from 'react'
import { getStoredUser, subscribeToSession } from '@/store/session'
import { useMe } from './useMe'

/** For whatever depends on the user's own party: reads the user again as it opens, and follows later changes. */
export function useCurrentUser() {
  const { isFetchedAfterMount, isSuccess, isStale } = useMe()
  // The frame has often just read the user, and then the page asks for nothing.
  const [isJustRead] = useState(isSuccess && !isStale)
  const user = useSyncExternalStore(subscribeToSession, getStoredUser)
  /** Until the user has been read again, a missing party may only mean an old copy. */
  return { user, isConfirmed: isFetchedAfterMount || isJustRead }
}
