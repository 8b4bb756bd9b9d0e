/*
 * Gives moves and clicks on the picture their meaning according to the current mode: placing a
 * location, drawing with a tool, or hovering and selecting. `setMode` replaces the mode that the
 * map's listeners read on each event. Two-click shapes are built here from `start`, with a preview
 * in a layer group of their own, while outlines are left to the pen that `setMode` starts and
 * `dropDrawing` stops.
 */
import { AnnotationType, DEFAULT_ANNOTATION_COLOR } from '@tarnwick/common'
import L from 'leaflet'
import { AREA_STYLE, LINE_STYLE } from './annotationLayers'
import { LOCATION_HOVER_RADIUS_PX } from './constants'
import { fromMapLatLng, toMapLatLng } from './coordinates'
import { nearestWithin } from './geometry'
import { startPen } from './pen'
import type { DrawnLocation, MapStage } from './types'

export interface PointerMode {
  isPlacing: boolean
  tool: AnnotationType | null
  color: string
}

/** Decides what a move or a click on the picture itself means. */
export function createPointerTools(stage: MapStage, drawnLocations: () => DrawnLocation[]) {
  const { map, image, handlers } = stage
  const box = map.getContainer()
  const preview = L.layerGroup().addTo(map)
  let mode: PointerMode = { isPlacing: false, tool: null, color: DEFAULT_ANNOTATION_COLOR }
  // The first corner of a two-click shape; undefined while none has been begun.
  let start: L.LatLng | undefined
  let hoveredId: number | null = null
  let stopPen: (() => void) | undefined

  const isModeOn = () => mode.isPlacing || mode.tool !== null

  function locationAt(pixel: L.Point): number | null {
    // While placing or drawing, no location counts as under the pointer, so nothing is hovered.
    if (isModeOn()) return null
    const distanceTo = ({ position }: DrawnLocation) =>
      map.latLngToContainerPoint(toMapLatLng(position, image)).distanceTo(pixel)
    return nearestWithin(drawnLocations(), LOCATION_HOVER_RADIUS_PX, distanceTo)?.id ?? null
  }

  function hover(locationId: number | null) {
    // Mouse moves come in a stream; the handler hears only of a change of location.
    if (locationId === hoveredId) return
    hoveredId = locationId
    box.toggleAttribute('data-over-location', locationId !== null)
    handlers.onLocationHover(locationId)
  }

  function dropDrawing() {
    start = undefined
    preview.clearLayers()
    stopPen?.()
    stopPen = undefined
  }

  function showRubberBand(from: L.LatLng, to: L.LatLng) {
    // The band ends right under the pointer, so it must not be interactive, or it could take the
    // second click itself.
    const style = { color: mode.color, interactive: false }
    const band =
      mode.tool === AnnotationType.ARROW
        ? L.polyline([from, to], { ...style, ...LINE_STYLE })
        : L.rectangle(L.latLngBounds(from, to), { ...style, ...AREA_STYLE })
    preview.clearLayers().addLayer(band)
  }

  // A label needs one click. An arrow needs two: the first only sets `start`, the second reports
  // the pair in the order clicked. The outline is ignored here because the pen reports it.
  function clickWithTool(tool: AnnotationType, position: L.LatLng) {
    if (tool === AnnotationType.OUTLINE) return
    if (tool !== AnnotationType.LABEL && !start) {
      start = position
      return
    }
    // Has to come before `dropDrawing`, which clears `start`.
    const points = (start ? [start, position] : [position]).map((each) => fromMapLatLng(each, image))
    dropDrawing()
    handlers.onAnnotationDrawn(tool, points)
  }

  map.on('mouseout', () => hover(null))
  map.on('mousemove', ({ latlng, containerPoint }) => {
    hover(locationAt(containerPoint))
    if (start) showRubberBand(start, latlng)
  })
  map.on('click', ({ latlng, containerPoint }) => {
    // Placing wins over a tool if both are set.
    if (mode.isPlacing) return handlers.onPlaced(fromMapLatLng(latlng, image))
    if (mode.tool) return clickWithTool(mode.tool, latlng)
    handlers.onAnnotationSelect(null)
    // Looked up afresh: a finger taps without having hovered.
    const locationId = locationAt(containerPoint)
    if (locationId === null) handlers.onSelect(null)
    else handlers.onLocationClick(locationId)
  })

  return {
    setMode(next: PointerMode) {
      // Only a change of tool abandons a half-drawn shape. A new colour alone keeps it, and the
      // preview takes that colour on the next move.
      if (next.tool !== mode.tool) {
        dropDrawing()
        // The pen gets a function, not a colour, so it reads the mode in force at each press,
        // including one set after it started.
        if (next.tool === AnnotationType.OUTLINE) stopPen = startPen(stage, () => mode.color)
      }
      mode = next
      box.toggleAttribute('data-mode-on', isModeOn())
      if (isModeOn()) hover(null)
    },
    stop: dropDrawing,
  }
}
