/*
 * Gives a component the session's current token and draws it again when a session change brings a
 * different one.
 */
import { useSyncExternalStore } from 'react'
import { getToken, subscribeToSession } from '@/store/session'

export function useToken(): string | undefined {
  return useSyncExternalStore(subscribeToSession, getToken)
}
