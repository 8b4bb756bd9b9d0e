import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useRef, useSyncExternalStore } from 'react'
import { getStoredUser, subscribeToSession } from '@/store/session'

const readPartyId = () => getStoredUser()?.party?.id

/** Many answers are about "the user's own party" without naming it, so a user who was moved needs all of them anew. */
export function useOwnPartyChange(): void {
  const client = useQueryClient()
  const partyId = useSyncExternalStore(subscribeToSession, readPartyId)
  const shownFor = useRef(partyId)

  useEffect(() => {
    if (shownFor.current === partyId) return
    shownFor.current = partyId
    void client.invalidateQueries()
  }, [partyId, client])
}
