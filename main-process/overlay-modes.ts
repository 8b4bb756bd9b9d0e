// An overlay lets the mouse through to the game until its kind's edit mode is switched on by a global shortcut.
import type { BrowserWindow } from 'electron'
import { createShortcutGroup, toHostAccelerator } from './accelerators'
import { onMessage, sendToWindow } from './ipc'
import { ignoreRepeats } from './key-repeat'
import { OVERLAY_KINDS, type MainOverlayKind, type OverlayEditShortcuts, type OverlayKind } from './messages'
import { getMainWindow, getWindow } from './windows'

const overlayEditAccelerators = createShortcutGroup()
/** A kind's mode outlives its windows. */
const overlayEditModes: Record<OverlayKind, boolean> = { party: false, clan: false, general: false }
let mainOverlayKind: MainOverlayKind | null = null

export const isMainHostingOverlay = () => mainOverlayKind !== null

/** The live windows that show this kind: its own window, then the main window while it hosts the kind. */
export function overlayTargets(kind: OverlayKind): BrowserWindow[] {
  const ownWindow = kind === 'clan' ? undefined : getWindow(kind)
  const hostingWindow = mainOverlayKind === kind ? getMainWindow() : undefined
  return [ownWindow, hostingWindow].filter((window) => window !== undefined)
}

/** Mouse moves are still forwarded, so that the page can show its hover states. */
function applyOverlayClickThrough(window: BrowserWindow) {
  window.setIgnoreMouseEvents(true, { forward: true })
}

function setTakesMouse(window: BrowserWindow, takesMouse: boolean) {
  if (takesMouse) window.setIgnoreMouseEvents(false)
  else applyOverlayClickThrough(window)
}

export function applyEditMode(window: BrowserWindow, kind: OverlayKind) {
  setTakesMouse(window, overlayEditModes[kind])
}

export function announceEditMode(window: BrowserWindow, kind: OverlayKind) {
  sendToWindow(window, 'overlay-edit-mode', { kind, enabled: overlayEditModes[kind] })
}

function setOverlayEditMode(kind: OverlayKind, enabled: boolean) {
  overlayEditModes[kind] = enabled
  for (const window of overlayTargets(kind)) {
    applyEditMode(window, kind)
    announceEditMode(window, kind)
  }
}

export function setMainOverlayKind(kind: MainOverlayKind | null) {
  mainOverlayKind = kind
  const window = getMainWindow()
  if (!window) return
  if (kind) {
    applyEditMode(window, kind)
    announceEditMode(window, kind)
  } else {
    setTakesMouse(window, true)
  }
}

export function registerOverlayEditShortcuts(shortcuts: OverlayEditShortcuts) {
  // All three go first: when two kinds swap keys, each asks for the key that the other still holds.
  overlayEditAccelerators.unregisterAll()
  for (const kind of OVERLAY_KINDS) {
    const accelerator = toHostAccelerator(shortcuts[kind])
    if (accelerator)
      overlayEditAccelerators.register(
        accelerator,
        ignoreRepeats(() => setOverlayEditMode(kind, !overlayEditModes[kind])),
      )
  }
}

export function registerOverlayModeMessages() {
  onMessage('app::set-main-overlay-kind', setMainOverlayKind)
  onMessage('app::register-overlay-edit-shortcuts', registerOverlayEditShortcuts)

  // Lets the back button be clicked while the rest of the hosted overlay stays click-through.
  onMessage('app::set-overlay-hotspot-active', (active, sender) => {
    const window = getMainWindow()
    if (!window || window.webContents !== sender || !mainOverlayKind || overlayEditModes[mainOverlayKind]) return
    setTakesMouse(window, active)
  })
}
