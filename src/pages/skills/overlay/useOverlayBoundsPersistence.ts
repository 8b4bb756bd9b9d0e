/*
 * Saves an overlay window's place and size under its kind, by one of two routes. In the desktop
 * program the host reports the bounds, which are stored whole. In a compact browser window the
 * position comes from polling and the size from resize events, and the two are merged in
 * separately. Either follower returns its own cleanup, which the effect passes on to React, so a
 * change of kind stops the old follower before the next one starts.
 */
import { useEffect } from 'react'
import { desktopBridge, isDesktopApp } from '@/store/desktopBridge'
import { mergeOverlayWindowBounds, saveOverlayWindowBounds, type OverlayBoundsKind } from '@/store/overlayBounds'
import { isCompactWindow } from '../compact/compactWindow'

const RESIZE_SETTLE_MS = 300
const POSITION_POLL_MS = 1000
const FIRST_POSITION_MS = 1500

function followHostWindow(kind: OverlayBoundsKind): () => void {
  return desktopBridge.on('overlay-bounds-changed', (bounds) => {
    // A report with a zero width or height is dropped, so it cannot replace usable bounds.
    if (bounds.width && bounds.height) saveOverlayWindowBounds(kind, bounds)
  })
}

/** A browser has no event for a moved window, so the position is polled. */
function followCompactWindow(kind: OverlayBoundsKind): () => void {
  let seen = { x: window.screenX, y: window.screenY }
  let resizeTimer: ReturnType<typeof setTimeout> | undefined

  function storePosition() {
    seen = { x: window.screenX, y: window.screenY }
    mergeOverlayWindowBounds(kind, seen)
  }

  function storeSize() {
    const { innerWidth: width, innerHeight: height } = window
    if (width && height) mergeOverlayWindowBounds(kind, { width, height })
  }

  function handleResize() {
    // Restarting the wait lets a long drag of the edge write once, 300 ms after its last event.
    clearTimeout(resizeTimer)
    resizeTimer = setTimeout(storeSize, RESIZE_SETTLE_MS)
  }

  // Stores the position once even if the window is not moved, since the poll writes only on a
  // difference from `seen`.
  const firstPosition = setTimeout(storePosition, FIRST_POSITION_MS)
  const poll = setInterval(() => {
    if (window.screenX !== seen.x || window.screenY !== seen.y) storePosition()
  }, POSITION_POLL_MS)
  window.addEventListener('resize', handleResize)

  return () => {
    clearTimeout(resizeTimer)
    clearTimeout(firstPosition)
    clearInterval(poll)
    window.removeEventListener('resize', handleResize)
  }
}

/** Remembers where the overlay's window stands. An ordinary browser tab stores nothing. */
export function useOverlayBoundsPersistence(kind: OverlayBoundsKind): void {
  useEffect(() => {
    if (isDesktopApp()) return followHostWindow(kind)
    return isCompactWindow() ? followCompactWindow(kind) : undefined
  }, [kind])
}
