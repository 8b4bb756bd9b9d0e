import { leaveViewAs } from '@/store/navigation'
import { endSession, isViewingAs } from '@/store/session'
import { releaseHost } from '../desktop/releaseHost'

export function signOut() {
  if (isViewingAs()) {
    releaseHost()
    leaveViewAs()
  } else {
    // The rest follows from the store's signal: the cache and the connection go, and the layout leads to sign-in.
    endSession()
  }
}
