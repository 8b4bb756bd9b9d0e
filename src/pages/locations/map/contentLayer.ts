/*
 * Draws the map's spots, location markers and drawings into one Leaflet layer group and passes
 * clicks and hovers to the handlers. `draw` empties the group and fills it again, while
 * `highlight` only changes styles. Both end in the same restyling step, which works on the layers
 * remembered by id. The highlight is kept between calls, so it survives a redraw.
 */
import L from 'leaflet'
import { cx } from '@/utils/cx'
import { SPOT_STATUS_COLORS } from '../booking/claims'
import { drawAnnotation } from './annotationLayers'
import { LOCATION_MARKER_RADIUS } from './constants'
import { toMapLatLng } from './coordinates'
import { DASHED, plainColor, textElement, toPositions } from './layers'
import styles from './LocationsMap.module.css'
import type { DrawnLocation, DrawnSpot, MapContent, MapStage } from './types'

const SPOT_STYLES = {
  normal: { weight: 1.5, fillOpacity: 0.3 },
  highlighted: { weight: 2.5, fillOpacity: 0.45 },
  selected: { weight: 3, fillOpacity: 0.5, dashArray: DASHED },
}

const MARKER_STYLES = {
  normal: { radius: LOCATION_MARKER_RADIUS.normal, color: 'var(--gaming-bg-darkest)', weight: 1 },
  highlighted: { radius: LOCATION_MARKER_RADIUS.highlighted, color: 'var(--gaming-text-primary)', weight: 1.5 },
}

const NAME_GAP_PX = 12

/** A name that its side of the map has no room for moves inwards, and one at the top goes below its marker. */
function moveIntoView(name: HTMLElement, box: HTMLElement) {
  // The old shift has to go before measuring, or it would be counted into the new one.
  name.style.translate = ''
  const { left, right, top, width, height } = name.getBoundingClientRect()
  const edges = box.getBoundingClientRect()
  // The measured boxes are in zoomed pixels but `translate` is in the element's own, hence the
  // divisions. Browsers without `currentCSSZoom` count as 1.
  const zoom = name.currentCSSZoom || 1
  // No further than to its marker, which may itself be out of view.
  const toRight = Math.min(Math.max(edges.left - left, 0), width / 2)
  // A name 80 pixels wide that sticks out by 60 moves 40, half its width.
  const toLeft = Math.min(Math.max(right - edges.right, 0), width / 2)
  // A name 20 pixels high, at zoom 1, moves down by 20 + 2 × 12 = 44 pixels.
  const down = top < edges.top ? height / zoom + 2 * NAME_GAP_PX : 0
  name.style.translate = `${(toRight - toLeft) / zoom}px ${down}px`
}

export interface Highlight {
  spotId?: number | null
  locationId?: number | null
}

/** Spots, location markers and drawings. A highlight restyles them in place; any other change draws them anew. */
export function createContentLayer(stage: MapStage) {
  const { map, image, handlers } = stage
  const group = L.layerGroup().addTo(map)
  // The selected spot is left out, so a highlight never replaces its selected style.
  const unselectedSpots = new Map<number, L.Polygon>()
  const markers = new Map<number, L.CircleMarker>()
  let highlight: Highlight = {}

  function drawSpot({ id, name, points, color, status }: DrawnSpot, { selectedId, isModeOn }: MapContent) {
    // A spot without an outline can't be drawn and is skipped.
    if (!points?.length) return
    const isSelected = id === selectedId
    const statusColor = SPOT_STATUS_COLORS[status]
    const ownColor = plainColor(color)
    // A free spot with a colour of its own uses it for both line and fill. With another status the
    // line takes the status colour and the fill keeps the spot's own; without an own colour, both
    // show the status.
    const polygon = L.polygon(toPositions(points, image), {
      ...SPOT_STYLES[isSelected ? 'selected' : 'normal'],
      color: (status === 'free' && ownColor) || statusColor,
      fillColor: ownColor ?? statusColor,
      interactive: !isModeOn,
      bubblingMouseEvents: false,
    })
    const className = cx(styles.spotName, isSelected && styles.selected)
    polygon
      .bindTooltip(textElement(name), { permanent: true, direction: 'center', className })
      .on('click', () => handlers.onSelect(id))
      .on('mouseover', () => handlers.onSpotHover(id))
      .on('mouseout', () => handlers.onSpotHover(null))
      .addTo(group)
    // The SVG element exists only once the polygon is on the map, so this has to follow `addTo`.
    Object.assign(polygon.getElement() ?? {}, { role: 'img', ariaLabel: name })
    if (!isSelected) unselectedSpots.set(id, polygon)
  }

  function drawLocation({ id, name, position, spotsTaken, spotsTotal }: DrawnLocation, { isModeOn }: MapContent) {
    // With 3 of 5 spots taken the label ends in "3/5"; without spots it is the name alone.
    const label = textElement(spotsTotal > 0 ? `${name} ${spotsTaken}/${spotsTotal}` : name)
    const marker = L.circleMarker(toMapLatLng(position, image), {
      ...MARKER_STYLES.normal,
      className: styles.marker,
      fillColor: 'var(--gaming-accent-400)',
      fillOpacity: 1,
      interactive: !isModeOn,
      bubblingMouseEvents: false,
    })
    marker
      .bindTooltip(label, { permanent: true, direction: 'top', offset: [0, -6], className: styles.locationName })
      .on('click', () => handlers.onLocationClick(id))
      .addTo(group)
    markers.set(id, marker)
  }

  function keepNameInView() {
    const name = markers
      .get(highlight.locationId ?? -1)
      ?.getTooltip()
      ?.getElement()
    if (name) moveIntoView(name, map.getContainer())
  }
  // Panning or zooming changes how much room the name has, so its shift is worked out again.
  map.on('moveend', keepNameInView)

  function applyHighlight() {
    for (const [id, polygon] of unselectedSpots) {
      // Both styles set the same properties, so switching back to normal undoes the highlight
      // completely.
      polygon.setStyle(SPOT_STYLES[id === highlight.spotId ? 'highlighted' : 'normal'])
    }
    for (const [id, marker] of markers) {
      const isHighlighted = id === highlight.locationId
      marker.setStyle(MARKER_STYLES[isHighlighted ? 'highlighted' : 'normal'])
      marker.getTooltip()?.getElement()?.toggleAttribute('data-highlighted', isHighlighted)
      if (isHighlighted) marker.bringToFront()
    }
    keepNameInView()
  }

  return {
    draw(content: MapContent) {
      // The group and both maps are emptied together, or a later highlight would restyle layers
      // that are no longer on the map.
      group.clearLayers()
      unselectedSpots.clear()
      markers.clear()
      for (const spot of content.spots) drawSpot(spot, content)
      for (const location of content.locations) drawLocation(location, content)
      for (const annotation of content.annotations) drawAnnotation(stage, group, annotation, content)
      // Fresh layers start in their normal style, so the current highlight has to be put on them
      // again.
      applyHighlight()
    },
    highlight(next: Highlight) {
      highlight = next
      applyHighlight()
    },
  }
}
