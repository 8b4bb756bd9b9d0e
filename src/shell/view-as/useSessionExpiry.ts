import { useEffect } from 'react'
import { leaveViewAs } from '@/store/navigation'
import { toDate } from '@/utils/dates'

/** A longer delay overflows the timer, which then fires at once. */
const MAX_TIMER_MS = 2 ** 31 - 1

function msUntil(isoTime: string): number {
  return Math.max(0, toDate(isoTime).getTime() - Date.now())
}

export function useSessionExpiry(expiresAt: string | undefined) {
  useEffect(() => {
    if (!expiresAt) return
    const timer = setTimeout(leaveViewAs, Math.min(msUntil(expiresAt), MAX_TIMER_MS))
    return () => clearTimeout(timer)
  }, [expiresAt])
}
