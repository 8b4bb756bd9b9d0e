import type { Feature } from '@tarnwick/common'
import { useState } from 'react'
import { useMe } from '@/hooks/useMe'
import { getStoredUser } from '@/store/session'

const NONE: Feature[] = []

/** The stored user stands in until the server has answered, and for good if it fails to. */
export function useLayoutUser(enabled: boolean) {
  const [storedUser] = useState(getStoredUser)
  const { data, isLoading, isFetched } = useMe({ enabled })

  return {
    user: data ?? storedUser,
    clanData: data?.clanData,
    disabledFeatures: data?.disabledFeatures ?? NONE,
    // Only the very first fetch counts. After a failure a page that asks for the user starts another,
    // and hiding the page for that one would mount and unmount it for ever.
    isMeLoading: isLoading && !isFetched,
  }
}
