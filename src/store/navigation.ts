import { HOST_OVERLAY_ROUTES } from '@host/messages'
import { ROUTES } from '@/utils/routes'
import { isDesktopApp } from './desktopBridge'
import { sanitizeReturnPath } from './returnPath'
import { exitViewAs } from './session'

/** The route shown now, with its query. On the desktop, routes live in the address's fragment. */
export function currentRoute(): string {
  const { pathname, search, hash } = window.location
  return isDesktopApp() ? hash.slice(1) : pathname + search + hash
}

/** Whether this is one of the host's separate overlays, rather than its main window or a browser's. */
export function isHostOverlay(): boolean {
  return isDesktopApp() && Object.values<string>(HOST_OVERLAY_ROUTES).includes(currentRoute())
}

/** Opens a route as a new page, so that nothing in memory outlives a change of user. */
export function loadRoute(route: string): void {
  if (isDesktopApp()) {
    window.location.hash = route
    window.location.reload()
  } else {
    window.location.assign(route)
  }
}

/** Ends a view-as session and takes the administrator back to where it began. */
export function leaveViewAs(): void {
  loadRoute(sanitizeReturnPath(exitViewAs()) ?? ROUTES.ADMIN_TENANTS)
}
