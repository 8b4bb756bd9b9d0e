import { leaveViewAs } from '@/store/navigation'
import { endSession, isViewingAs } from '@/store/session'

export function signOut() {
  if (isViewingAs()) leaveViewAs()
  // The rest follows from the store's signal: the cache and the connection go, and the layout leads to sign-in.
  else endSession()
}
