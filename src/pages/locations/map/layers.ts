import '@geoman-io/leaflet-geoman-free'
import L from 'leaflet'
import type { NormalizedPoint } from '@/api/records/location'
import { fromMapLatLng, type MapImage, toMapLatLng } from './coordinates'

// The editor then leaves alone every layer that does not ask for it with `pmIgnore: false`.
L.PM.setOptIn(true)

export const DASHED = '7 6'

/** Leaflet writes a string as HTML; an element it takes as it is. */
export function textElement(text: string): HTMLElement {
  return Object.assign(document.createElement('span'), { textContent: text })
}

/**
 * A colour that somebody chose. Leaflet writes it into attributes that take "url(…)" too, which would fetch from there.
 */
export const plainColor = (color: string | null) => (color && /^#?\w+$/.test(color) ? color : undefined)

export const toPositions = (points: NormalizedPoint[], image: MapImage) =>
  points.map((point) => toMapLatLng(point, image))

/** Gives a polygon that is already on the map its corner handles. They go when the polygon does. */
export function editCorners(polygon: L.Polygon, image: MapImage, onEdit: (points: NormalizedPoint[]) => void): void {
  polygon.pm.enable({ allowSelfIntersection: false, snappable: false, removeLayerBelowMinVertexCount: false })
  polygon.on('pm:edit', () => {
    const corners = polygon.getLatLngs().flat(2)
    onEdit(corners.map((corner) => fromMapLatLng(corner, image)))
  })
}
