/*
 * Keeps the zoom and position of a picture in one state, so that zooming out can change both at
 * once. A press stores the grip, moves turn the pointer into a position through it, and a release
 * or cancel drops it. The caller spreads `handlers` on the element and applies `zoom` and
 * `position` itself.
 */
import { type PointerEvent, useCallback, useState } from 'react'

const ORIGIN = { x: 0, y: 0 }
const UNZOOMED = { zoom: 1, position: ORIGIN }

/** Zooming a picture by steps, and dragging it while it is larger than its frame. */
export function useZoomPan({ minZoom = 0.5, maxZoom = 2, zoomStep = 0.25 } = {}) {
  const [{ zoom, position }, setView] = useState(UNZOOMED)
  /** Where the pointer holds the picture. */
  const [grip, setGrip] = useState<typeof ORIGIN | null>(null)

  // Works from the latest view, so quick clicks add up, and stops at the limit: 1.9 + 0.25 gives
  // 2.
  const zoomIn = () => setView((view) => ({ ...view, zoom: Math.min(view.zoom + zoomStep, maxZoom) }))
  const zoomOut = () =>
    setView((view) => {
      // At 1 or below the picture fits its frame and can no longer be dragged, so an old offset
      // would be stuck: 1.25 - 0.25 gives 1 and centres it.
      const next = Math.max(view.zoom - zoomStep, minZoom)
      return { zoom: next, position: next <= 1 ? ORIGIN : view.position }
    })
  const reset = useCallback(() => setView(UNZOOMED), [])
  const release = () => setGrip(null)

  const handlers = {
    onPointerDown(event: PointerEvent) {
      if (zoom <= 1) return
      // Captured, the pointer keeps sending its moves and its release here even when it leaves the
      // element mid-drag.
      event.currentTarget.setPointerCapture(event.pointerId)
      event.preventDefault()
      // Pointer minus position, so the picture does not jump when gripped. Pressed at 10,10 with
      // the picture at 5,20, the grip is 5,-10; a move to 15,30 then puts the picture at 10,40.
      setGrip({ x: event.clientX - position.x, y: event.clientY - position.y })
    },
    onPointerMove({ clientX, clientY }: PointerEvent) {
      if (grip) setView((view) => ({ ...view, position: { x: clientX - grip.x, y: clientY - grip.y } }))
    },
    onPointerUp: release,
    onPointerCancel: release,
  }

  return {
    zoom,
    position,
    isDragging: grip !== null,
    zoomIn,
    zoomOut,
    reset,
    canZoomIn: zoom < maxZoom,
    canZoomOut: zoom > minZoom,
    canReset: zoom !== 1,
    handlers,
  }
}
