/*
 * Turns one drawing into Leaflet layers in the group it is given. The type picks the shape, and
 * the content's flags decide whether it can be clicked or moved. Clicks and moves only report to
 * the handlers; the drawing itself isn't changed here.
 */
import { AnnotationType, DEFAULT_ANNOTATION_COLOR } from '@tarnwick/common'
import L from 'leaflet'
import type { MapAnnotation } from '@/api/records/location'
import { cx } from '@/utils/cx'
import { UNREAD_ANNOTATION_ID } from './constants'
import { fromMapLatLng } from './coordinates'
import { arrowHeadPoints } from './geometry'
import { DASHED, editCorners, plainColor, textElement, toPositions } from './layers'
import styles from './LocationsMap.module.css'
import type { MapContent, MapStage } from './types'

/**
 * Width in screen pixels of an invisible line along the arrow, which makes the 3-pixel shaft
 * easier to hit.
 */
const ARROW_HIT_WIDTH = 16
export const LINE_STYLE = { weight: 3 }
export const AREA_STYLE = { weight: 2.5, fillOpacity: 0.15 }

export function drawAnnotation(
  { image, handlers }: MapStage,
  group: L.LayerGroup,
  { id, type, points, text, color }: MapAnnotation,
  { selectedAnnotationId, canPickAnnotations, canMoveAnnotations }: MapContent,
): void {
  const isRead = id !== UNREAD_ANNOTATION_ID
  // Unread drawings share one id, so a click or move couldn't say which of them was meant.
  const [canPick, canMove] = [isRead && canPickAnnotations, isRead && canMoveAnnotations]
  const positions = toPositions(points, image)
  const [first, second] = positions
  const isSelected = id === selectedAnnotationId
  const base = {
    color: plainColor(color) ?? DEFAULT_ANNOTATION_COLOR,
    interactive: canPick,
    bubblingMouseEvents: false,
  }
  // Spread after the type's own style so that it wins: a selected frame goes from weight 2.5 to 4.
  const selection = isSelected ? { weight: 4, dashArray: DASHED } : {}

  function add<Layer extends L.Layer>(layer: Layer): Layer {
    if (canPick) layer.on('click', () => handlers.onAnnotationSelect(id))
    return layer.addTo(group)
  }

  // A type without the points it needs draws nothing, such as an arrow with one point.
  if (type === AnnotationType.ARROW && first && second) {
    if (canPick) add(L.polyline([first, second], { ...base, weight: ARROW_HIT_WIDTH, opacity: 0 }))
    add(L.polyline([first, second], { ...base, ...LINE_STYLE, ...selection }))
    add(L.polygon(arrowHeadPoints(first, second, image), { ...base, ...LINE_STYLE, fillOpacity: 1 }))
  } else if (type === AnnotationType.FRAME && first && second) {
    add(L.rectangle(L.latLngBounds(first, second), { ...base, ...AREA_STYLE, ...selection }))
  } else if (type === AnnotationType.OUTLINE && first) {
    const isEdited = isSelected && canMove
    // `pmIgnore` keeps Geoman away from each outline except the selected, movable one.
    const outline = add(L.polygon(positions, { ...base, ...AREA_STYLE, ...selection, pmIgnore: !isEdited }))
    if (isEdited) editCorners(outline, image, (corners) => handlers.onAnnotationMove(id, corners))
  } else if (type === AnnotationType.LABEL && first) {
    const html = textElement(text ?? '')
    html.style.color = color
    const icon = L.divIcon({ html, iconSize: [0, 0], className: cx(styles.label, isSelected && styles.selected) })
    // Leaflet sets up dragging only on interactive markers, so a movable label must be interactive
    // even when it can't be picked.
    const label = add(L.marker(first, { icon, interactive: canPick || canMove, draggable: canMove, keyboard: false }))
    label.on('dragend', () => handlers.onAnnotationMove(id, [fromMapLatLng(label.getLatLng(), image)]))
  }
}
