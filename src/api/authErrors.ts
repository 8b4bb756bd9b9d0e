import { ErrorCode } from '@tarnwick/common'
import { desktopBridge, isDesktopApp } from '@/store/desktopBridge'
import { currentRoute, isHostOverlay, leaveViewAs, loadRoute } from '@/store/navigation'
import { saveSignInReturnPath } from '@/store/returnPath'
import { endSession, isViewingAs } from '@/store/session'
import { ROUTES } from '@/utils/routes'
import { serverErrorCode, serverErrorStatus } from './errors'

/** The window event raised when a read-only view-as session tries to write. */
export const VIEW_AS_REFUSED_EVENT = 'tarn:view-as-refused'

/**
 * Requests tend to expire together. Only one sent under the session that is still stored may end it: a latecomer
 * would sign out the administrator who was just restored, or the user who has just signed in again.
 */
export function handleAuthError(error: unknown, wasSentWithStoredToken: boolean): void {
  if (serverErrorStatus(error) !== 403) return
  const code = serverErrorCode(error)

  if (code === ErrorCode.VIEW_AS_READ_ONLY) {
    window.dispatchEvent(new Event(VIEW_AS_REFUSED_EVENT))
  } else if (code === ErrorCode.JWT_TOKEN_EXPIRED && wasSentWithStoredToken) {
    // Only the main window has an address to come back to.
    if (isHostOverlay()) desktopBridge.reportExpiredSession()
    else if (isViewingAs()) leaveViewAs()
    else returnToSignIn()
  }
}

function returnToSignIn(): void {
  const route = currentRoute()
  if (!route.startsWith(ROUTES.SIGN_IN)) saveSignInReturnPath(route)
  endSession()
  // The desktop page stays loaded, and the shell hears of the session's end.
  if (isDesktopApp()) window.location.hash = ROUTES.SIGN_IN
  else loadRoute(ROUTES.SIGN_IN)
}
