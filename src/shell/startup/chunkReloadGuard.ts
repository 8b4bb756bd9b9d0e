import { isBackgroundPrefetchOnly } from '../routes/lazyPage'

const RELOADED_AT_KEY = 'chunk-reload-at'
const MIN_RELOAD_INTERVAL_MS = 10_000

/** Takes the one reload a window gets in any ten seconds; without session storage there is none, lest it loop. */
export function claimChunkReload(now = Date.now()): boolean {
  try {
    const reloadedAt = Number(sessionStorage.getItem(RELOADED_AT_KEY)) || 0
    if (now - reloadedAt < MIN_RELOAD_INTERVAL_MS) return false
    sessionStorage.setItem(RELOADED_AT_KEY, String(now))
    return true
  } catch {
    return false
  }
}

/** After a release the chunks an open page knows are gone from the server; a reload picks up the new ones. */
export function installChunkReloadGuard() {
  window.addEventListener('vite:preloadError', (event) => {
    if (isBackgroundPrefetchOnly() || !claimChunkReload()) return
    event.preventDefault()
    window.location.reload()
  })
}
