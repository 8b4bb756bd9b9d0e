import L from 'leaflet'
import {
  ARROW_HEAD_ANGLE,
  ARROW_HEAD_SIZE,
  FREEHAND_MAX_POINTS,
  SIMPLIFY_TOLERANCE_GROWTH,
  SIMPLIFY_TOLERANCE_PX,
} from './constants'
import type { MapPosition, PictureSize } from './coordinates'

/** The tip and the two barbs. Measured in picture pixels, so the head zooms with the picture. */
export function arrowHeadPoints(start: MapPosition, tip: MapPosition, { width, height }: PictureSize): MapPosition[] {
  const direction = Math.atan2(tip.lat - start.lat, tip.lng - start.lng)
  const length = ARROW_HEAD_SIZE * Math.max(width, height)
  const barb = (angle: number) => ({ lat: tip.lat - length * Math.sin(angle), lng: tip.lng - length * Math.cos(angle) })
  return [tip, barb(direction + ARROW_HEAD_ANGLE), barb(direction - ARROW_HEAD_ANGLE)]
}

/** Works in screen pixels, so a stroke drawn zoomed in keeps finer detail. */
export function simplifyStroke(stroke: MapPosition[], zoom: number): MapPosition[] {
  const pixels = stroke.map((position) => L.CRS.Simple.latLngToPoint(L.latLng(position), zoom))
  for (let tolerance = SIMPLIFY_TOLERANCE_PX; ; tolerance *= SIMPLIFY_TOLERANCE_GROWTH) {
    const kept = L.LineUtil.simplify(pixels, tolerance)
    if (kept.length <= FREEHAND_MAX_POINTS) return kept.map((pixel) => L.CRS.Simple.pointToLatLng(pixel, zoom))
  }
}

/** Of equally near items the later one wins: it is drawn on top. */
export function nearestWithin<Item>(items: readonly Item[], radius: number, distanceTo: (item: Item) => number) {
  let nearest: Item | undefined
  let least = radius
  for (const item of items) {
    const distance = distanceTo(item)
    if (distance > least) continue
    nearest = item
    least = distance
  }
  return nearest
}
