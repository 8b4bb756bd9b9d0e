const RELOADED_AT_KEY = 'chunk-reload-at'
const MIN_RELOAD_INTERVAL_MS = 10_000

/**
 * After a release the chunks an open window knows are gone from the server, and a reload picks up the new ones. This
 * takes the one reload a window gets in any ten seconds. There is none offline, where it would end on the browser's
 * error page, nor without session storage, lest it loop.
 */
export function claimChunkReload(now = Date.now()): boolean {
  if (!navigator.onLine) return false
  try {
    const reloadedAt = Number(sessionStorage.getItem(RELOADED_AT_KEY)) || 0
    if (now - reloadedAt < MIN_RELOAD_INTERVAL_MS) return false
    sessionStorage.setItem(RELOADED_AT_KEY, String(now))
    return true
  } catch {
    return false
  }
}
