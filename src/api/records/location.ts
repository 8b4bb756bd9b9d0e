import type { AnnotationType } from '@tarnwick/common'

/** Fractions of a picture's width and height from its top-left corner, so a picture can be replaced by another size. */
export type NormalizedPoint = [x: number, y: number]

export interface LocationImage {
  id: number
  url: string
}

export interface MapAnnotation {
  id: number
  type: AnnotationType
  /** Arrow: start and tip. Frame: two opposite corners. Label: its centre. Outline: every corner. */
  points: NormalizedPoint[]
  /** Only a label has one. */
  text?: string | null
  color: string
}

export interface MapLocation {
  id: number
  name: string
  note: string | null
  levelMin: number | null
  levelMax: number | null
  /** Named variants of the zone, such as PvP and PvE. */
  mirrors: string[]
  /** On the world map. */
  position: NormalizedPoint
  isHidden: boolean
  previewUrl: string | null
  mapImageUrl: string | null
  spotsTotal: number
  spotsTaken: number
}

export interface MapLocationDetail extends MapLocation {
  images: LocationImage[]
  annotations: MapAnnotation[]
}

export type LocationInput = Pick<MapLocation, 'name' | 'note' | 'levelMin' | 'levelMax' | 'position'>
export type LocationUpdate = Partial<LocationInput & Pick<MapLocation, 'mirrors' | 'isHidden'>>
export type AnnotationInput = Omit<MapAnnotation, 'id'>
export type AnnotationUpdate = Partial<Pick<MapAnnotation, 'color' | 'points'>>
