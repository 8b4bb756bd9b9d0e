/*
 * Turns pointer input on the map box into one outline annotation at a time. Points gather in the
 * shared `stroke`, and a temporary polyline shows them as they come. A release without Shift, or
 * letting go of Shift between clicks, closes the stroke: it is simplified, converted to picture
 * coordinates and handed to `onAnnotationDrawn`. The map's own drag and zoom gestures stay off
 * until the returned function is called.
 */
import { AnnotationType } from '@tarnwick/common'
import L from 'leaflet'
import { LINE_STYLE } from './annotationLayers'
import { FREEHAND_STEP_PX } from './constants'
import { fromMapLatLng } from './coordinates'
import { simplifyStroke } from './geometry'
import type { MapStage } from './types'

const CLICK_AFTER_RELEASE_MS = 300

/** Tracing draws freehand; with Shift each click adds a corner. Returns the function that puts the pen down. */
export function startPen({ map, image, handlers }: MapStage, currentColor: () => string): () => void {
  const box = map.getContainer()
  const line = L.polyline([], { ...LINE_STYLE, interactive: false }).addTo(map)
  const listeners = new AbortController()
  const { signal } = listeners
  let stroke: L.LatLng[] = []
  let isPressed = false
  let releasedAt = Number.NEGATIVE_INFINITY

  // Distance is measured on screen, so the spacing of the points under the hand is the same at
  // every zoom. The line is redrawn even when no point is added, which also removes the loose end
  // that `move` may have shown.
  function addIfMoved(event: PointerEvent) {
    const last = stroke.at(-1)
    const distance = last ? map.latLngToContainerPoint(last).distanceTo(map.mouseEventToContainerPoint(event)) : 0
    if (distance >= FREEHAND_STEP_PX) stroke.push(map.mouseEventToLatLng(event))
    line.setLatLngs(stroke)
  }

  function discard() {
    stroke = []
    isPressed = false
    line.setLatLngs([])
  }

  // The corners are worked out before `discard` empties the stroke. With fewer than three there is
  // no area to enclose, so the stroke vanishes without a call to the handler.
  function finish() {
    const corners = simplifyStroke(stroke, map.getZoom()).map((corner) => fromMapLatLng(corner, image))
    discard()
    if (corners.length >= 3) handlers.onAnnotationDrawn(AnnotationType.OUTLINE, corners)
  }

  const isOnControl = ({ target }: Event) => target instanceof Element && target.closest('.leaflet-control') !== null

  function press(event: PointerEvent) {
    if (event.button !== 0 || isOnControl(event)) return
    event.preventDefault()
    // With the pointer captured, moves and the release still arrive here when the hand leaves the
    // box, so a stroke cannot stay pressed for that reason.
    box.setPointerCapture(event.pointerId)
    isPressed = true
    stroke.push(map.mouseEventToLatLng(event))
    line.setStyle({ color: currentColor() }).setLatLngs(stroke).bringToFront()
  }

  function move(event: PointerEvent) {
    if (stroke.length === 0) return
    // With Shift or between clicks, the pointer's position is only shown as the loose end of the
    // line and never enters `stroke`.
    if (isPressed && !event.shiftKey) addIfMoved(event)
    else line.setLatLngs([...stroke, map.mouseEventToLatLng(event)])
  }

  function release(event: PointerEvent) {
    if (!isPressed) return
    isPressed = false
    releasedAt = event.timeStamp
    // With Shift, a click in place leaves the one corner that `press` added, while a drag adds a
    // second where it ends, which gives a straight side.
    if (event.shiftKey) addIfMoved(event)
    else finish()
  }

  // The browser sends a click after the release, and the map would take it for a click on the
  // picture. A release at 1000 ms swallows a click at 1005 ms but lets one at 1400 ms through.
  // Resetting the time means one release swallows one click at most.
  function swallowClick(event: MouseEvent) {
    if (event.timeStamp - releasedAt <= CLICK_AFTER_RELEASE_MS && !isOnControl(event)) event.stopPropagation()
    releasedAt = Number.NEGATIVE_INFINITY
  }

  function closeOnShiftUp(event: KeyboardEvent) {
    // If Shift goes up while the button is still down, the stroke carries on freehand and
    // `release` finishes it.
    if (event.key === 'Shift' && !isPressed && stroke.length > 0) finish()
  }

  box.addEventListener('pointerdown', press, { signal })
  box.addEventListener('pointermove', move, { signal })
  box.addEventListener('pointerup', release, { signal })
  box.addEventListener('pointercancel', discard, { signal })
  box.addEventListener('click', swallowClick, { signal, capture: true })
  window.addEventListener('keyup', closeOnShiftUp, { signal })

  // Box zoom is Shift and drag, which here draws a straight side.
  const gestures = [map.dragging, map.doubleClickZoom, map.boxZoom]
  for (const gesture of gestures) gesture.disable()

  return () => {
    listeners.abort()
    line.remove()
    for (const gesture of gestures) gesture.enable()
  }
}
