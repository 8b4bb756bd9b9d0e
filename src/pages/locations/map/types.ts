import type { AnnotationType } from '@tarnwick/common'
import type { Map as LeafletMap } from 'leaflet'
import type { MapAnnotation, MapLocation, NormalizedPoint } from '@/api/records/location'
import type { MapSpot } from '@/api/records/spot'
import type { SpotStatus } from '../booking/claims'
import type { MapImage } from './coordinates'

export interface MapHandlers {
  onSelect: (spotId: number | null) => void
  onShapeChange: (points: NormalizedPoint[]) => void
  onImageError: () => void
  onSpotHover: (spotId: number | null) => void
  onLocationHover: (locationId: number | null) => void
  onLocationClick: (locationId: number) => void
  onPlaced: (point: NormalizedPoint) => void
  onAnnotationDrawn: (tool: AnnotationType, points: NormalizedPoint[]) => void
  onAnnotationSelect: (annotationId: number | null) => void
  onAnnotationMove: (annotationId: number, points: NormalizedPoint[]) => void
}

export type DrawnSpot = Pick<MapSpot, 'id' | 'name' | 'points' | 'color'> & { status: SpotStatus }
export type DrawnLocation = Pick<MapLocation, 'id' | 'name' | 'position' | 'spotsTaken' | 'spotsTotal'>

/** All that is drawn over the picture, as plain data, so that two of them can be compared by value. */
export interface MapContent {
  spots: DrawnSpot[]
  locations: DrawnLocation[]
  annotations: readonly MapAnnotation[]
  selectedId?: number | null
  selectedAnnotationId?: number | null
  /** Placing or drawing: clicks belong to the picture, not to what lies on it. */
  isModeOn: boolean
  canPickAnnotations: boolean
  canMoveAnnotations: boolean
}

/** What every layer and tool of one map works with. */
export interface MapStage {
  map: LeafletMap
  image: MapImage
  handlers: MapHandlers
}
