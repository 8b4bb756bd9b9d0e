import type { NormalizedPoint } from '@/api/records/location'

export interface PictureSize {
  width: number
  height: number
}

export interface MapImage extends PictureSize {
  url: string
}

/** In picture pixels from the bottom-left corner: `lat` grows upward, `lng` to the right. */
export interface MapPosition {
  lat: number
  lng: number
}

const PRECISION = 100_000

export function normalizeCoordinate(value: number): number {
  return Math.round(Math.min(Math.max(value, 0), 1) * PRECISION) / PRECISION
}

export function toMapLatLng([x, y]: NormalizedPoint, { width, height }: PictureSize): MapPosition {
  return { lat: height * (1 - y), lng: width * x }
}

/** A position beside the picture lands on its nearest edge. */
export function fromMapLatLng({ lat, lng }: MapPosition, { width, height }: PictureSize): NormalizedPoint {
  return [normalizeCoordinate(lng / width), normalizeCoordinate(1 - lat / height)]
}
