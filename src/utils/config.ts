import { LOCAL_SERVER_ORIGIN } from './localServer'

export const APP_VERSION = __APP_VERSION__

// Pages loaded from disk have no origin to fall back on.
const DEFAULT_ORIGIN = window.location.protocol === 'file:' ? LOCAL_SERVER_ORIGIN : window.location.origin

/** The server's origin, without a trailing slash. Unset, it is the page's own. */
export const API_BASE_URL = (import.meta.env.VITE_API_BASE_URL || DEFAULT_ORIGIN).replace(/\/+$/, '')

/** The public content store, ending in a slash. Without one, all pictures are the server's own uploads. */
export const CONTENT_BASE_URL = (import.meta.env.VITE_CONTENT_BASE_URL || `${API_BASE_URL}/uploads`).replace(
  /\/*$/,
  '/',
)

/** The Windows installer of the companion overlay program. */
export const VANDREL_INSTALLER_URL =
  import.meta.env.VITE_VANDREL_INSTALLER_URL || `${CONTENT_BASE_URL}Vandrel-Setup.exe`
