import { onMessage, sendToWindow } from './ipc'
import { HOST_OVERLAY_ROUTES, type OverlayWindowOptions } from './messages'
import { announceEditMode, applyEditMode } from './overlay-modes'
import { attachBoundsPersistence } from './overlay-tracking'
import { ABOVE_GAMES, createWindow, getMainWindow, getWindow, isInSight, loadAppPage } from './windows'

const OVERLAY_WINDOWS = {
  general: { width: 320, height: 180, route: HOST_OVERLAY_ROUTES.general },
  party: { width: 280, height: 220, route: HOST_OVERLAY_ROUTES.party },
}
type OverlayWindowKind = keyof typeof OVERLAY_WINDOWS

/** Windows that the program has asked to close, and that have not yet reported it. */
const closedByApp = new Set<OverlayWindowKind>()
/** Closing takes a moment. A window asked for within it opens afterwards, instead of being lost with the old one. */
const reopenWith = new Map<OverlayWindowKind, OverlayWindowOptions>()

function openOverlayWindow(kind: OverlayWindowKind, options: OverlayWindowOptions = {}) {
  const existing = getWindow(kind)
  if (existing) {
    if (closedByApp.has(kind)) reopenWith.set(kind, options)
    else existing.focus()
    return
  }

  const defaults = OVERLAY_WINDOWS[kind]
  const { x, y } = options
  const size = { width: options.width || defaults.width, height: options.height || defaults.height }
  const hasPlace = x !== undefined && y !== undefined && isInSight({ x, y, ...size })
  const bounds = hasPlace ? { x, y, ...size } : size
  // Created in its place: Windows scales a window that is moved to a monitor of another scale.
  // Win+D would minimise it, and leave it so when the player goes back to the game.
  const window = createWindow(kind, { ...bounds, resizable: true, maximizable: false, minimizable: false })
  // At scales like 125 % the creation rounds the size up, and the overlay would grow each time it is opened.
  window.setBounds(bounds)
  window.setAlwaysOnTop(true, ABOVE_GAMES)
  applyEditMode(window, kind)
  attachBoundsPersistence(window)
  if (options.opacity) window.setOpacity(options.opacity)

  window.once('ready-to-show', () => {
    if (window.isDestroyed()) return
    window.show()
    announceEditMode(window, kind)
    // A reloaded page has to be told again.
    window.webContents.on('did-navigate', () => announceEditMode(window, kind))
  })
  window.on('closed', () => handleClosed(kind))
  loadAppPage(window, defaults.route)
}

function closeOverlayWindow(kind: OverlayWindowKind) {
  reopenWith.delete(kind)
  const window = getWindow(kind)
  if (!window) return
  closedByApp.add(kind)
  window.close()
}

function handleClosed(kind: OverlayWindowKind) {
  const closedByUser = !closedByApp.delete(kind)
  // The main page then switches its setting off.
  if (kind === 'general' && closedByUser) sendToWindow(getMainWindow(), 'general-skills-window-closed')

  const options = reopenWith.get(kind)
  reopenWith.delete(kind)
  if (options) openOverlayWindow(kind, options)
}

export function registerOverlayWindowMessages() {
  onMessage('app::open-general-skills-window', (options) => openOverlayWindow('general', options))
  onMessage('app::close-general-skills-window', () => closeOverlayWindow('general'))
  onMessage('app::open-party-skills-window', (options) => openOverlayWindow('party', options))
  onMessage('app::close-party-skills-window', () => closeOverlayWindow('party'))

  onMessage('app::report-expired-session', () => {
    if (getMainWindow()) return sendToWindow(getMainWindow(), 'session-expired')
    // Nobody is left to sign in again, and an overlay that learns nothing new would mislead the player.
    closeOverlayWindow('general')
    closeOverlayWindow('party')
  })
}
