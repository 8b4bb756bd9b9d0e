// What an overlay's page cannot see for itself: where its window is, and where the cursor is.
import { screen, type BrowserWindow } from 'electron'
import { sendToWindow } from './ipc'
import { overlayTargets } from './overlay-modes'

export const CURSOR_POLL_INTERVAL_MS = 50
const BOUNDS_REPORT_DELAY_MS = 250
const POLLED_KINDS = ['general', 'party', 'clan'] as const

const cursorInsideByWindow = new WeakMap<BrowserWindow, boolean>()

/** A game that captures the mouse keeps its moves from click-through windows, so the host asks the system instead. */
export function pollOverlayCursor() {
  const windows = new Set(POLLED_KINDS.flatMap(overlayTargets))
  if (windows.size === 0) return

  const cursor = screen.getCursorScreenPoint()
  for (const window of windows) {
    const bounds = window.getBounds()
    const x = cursor.x - bounds.x
    const y = cursor.y - bounds.y
    const inside = x >= 0 && x < bounds.width && y >= 0 && y < bounds.height
    if (inside) sendToWindow(window, 'overlay-cursor-poll', { x, y })
    else if (cursorInsideByWindow.get(window)) sendToWindow(window, 'overlay-cursor-poll', null)
    cursorInsideByWindow.set(window, inside)
  }
}

/** Reports the bounds to the page, which stores them, once a move or resize has come to rest. */
export function attachBoundsPersistence(window: BrowserWindow, condition = () => true) {
  let timer: NodeJS.Timeout | undefined
  const shouldReport = () => !window.isDestroyed() && condition()

  const scheduleReport = () => {
    if (!shouldReport()) return
    clearTimeout(timer)
    timer = setTimeout(() => {
      if (shouldReport()) sendToWindow(window, 'overlay-bounds-changed', window.getBounds())
    }, BOUNDS_REPORT_DELAY_MS)
  }
  window.on('move', scheduleReport)
  window.on('resize', scheduleReport)
}
