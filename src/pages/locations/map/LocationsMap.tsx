/*
 * Connects React props to a Leaflet view that lives outside React's rendering. The view is built
 * once per picture, and effects then pass it the content, the mode, the highlight, the shape being
 * edited and focus requests. Events come back through one set of handlers, with a no-op for each
 * callback the page leaves out. The building effect has to stay first, because the others use the
 * view it stores.
 */
import 'leaflet/dist/leaflet.css'
import '@geoman-io/leaflet-geoman-free/dist/leaflet-geoman.css'
import { type AnnotationType, DEFAULT_ANNOTATION_COLOR } from '@tarnwick/common'
import { useEffect, useEffectEvent, useRef } from 'react'
import type { MapAnnotation, MapLocation } from '@/api/records/location'
import type { MapSpot } from '@/api/records/spot'
import { useStableHandlers } from '@/hooks/useStableHandlers'
import type { SpotStatus } from '../booking/claims'
import type { MapImage } from './coordinates'
import styles from './LocationsMap.module.css'
import { createMapView, type MapView } from './mapView'
import type { MapHandlers } from './types'

/** Drawings can be picked only with `onAnnotationSelect`, and moved only with `onAnnotationMove`. */
export interface DrawingProps extends Partial<
  Pick<MapHandlers, 'onAnnotationDrawn' | 'onAnnotationSelect' | 'onAnnotationMove'>
> {
  annotations?: readonly MapAnnotation[]
  annotationTool?: AnnotationType | null
  annotationColor?: string
  selectedAnnotationId?: number | null
}

interface LocationsMapProps extends DrawingProps, Partial<MapHandlers> {
  image: MapImage
  spots?: readonly { spot: MapSpot; status: SpotStatus }[]
  selectedId?: number | null
  editingSpot?: MapSpot | null
  /** Every new object moves the view to that spot. */
  focusRequest?: { id: number } | null
  highlightedSpotId?: number | null
  locations?: readonly MapLocation[]
  highlightedLocationId?: number | null
  /** The next click places something, whatever lies under it. */
  isPlacing?: boolean
}

const ignore = () => {}

/** A picture to pan and zoom, with what the page draws over it. It fills its box and never talks to the server. */
export function LocationsMap(props: LocationsMapProps) {
  const { url, width, height } = props.image
  // A different address or size gives a new key, so React mounts a fresh map. PictureMap relies on
  // this, as it reads `image` only when building its view.
  return <PictureMap key={`${url} ${width}x${height}`} {...props} />
}

function PictureMap({
  image,
  spots = [],
  selectedId,
  editingSpot,
  focusRequest,
  highlightedSpotId,
  locations = [],
  highlightedLocationId,
  isPlacing = false,
  annotations = [],
  annotationTool: tool = null,
  annotationColor: color = DEFAULT_ANNOTATION_COLOR,
  selectedAnnotationId,
  ...callbacks
}: LocationsMapProps) {
  const boxRef = useRef<HTMLDivElement>(null)
  const view = useRef<MapView>(undefined)
  const handlers = useStableHandlers<MapHandlers>({
    onSelect: callbacks.onSelect ?? ignore,
    onShapeChange: callbacks.onShapeChange ?? ignore,
    onImageError: callbacks.onImageError ?? ignore,
    onSpotHover: callbacks.onSpotHover ?? ignore,
    onLocationHover: callbacks.onLocationHover ?? ignore,
    onLocationClick: callbacks.onLocationClick ?? ignore,
    onPlaced: callbacks.onPlaced ?? ignore,
    onAnnotationDrawn: callbacks.onAnnotationDrawn ?? ignore,
    onAnnotationSelect: callbacks.onAnnotationSelect ?? ignore,
    onAnnotationMove: callbacks.onAnnotationMove ?? ignore,
  })

  // An effect event, so the building effect can use the image and handlers without listing them
  // and rebuilding the map when they change.
  const buildView = useEffectEvent((box: HTMLElement) => createMapView(box, image, handlers))
  useEffect(() => {
    if (!boxRef.current) return
    view.current = buildView(boxRef.current)
    // Unmounting removes the view; after a remount the effect builds another one on the new box.
    return view.current.remove
  }, [])

  // After every render: the view itself skips content that equals what it shows.
  useEffect(() => {
    // The spot being edited is left out because `editShape` receives its points separately, and it
    // would otherwise appear twice. While placing or drawing, `isModeOn` is set, and an active
    // tool also stops drawings from being picked or moved.
    view.current?.draw({
      spots: spots
        .filter(({ spot }) => spot.id !== editingSpot?.id)
        .map(({ spot: { id, name, points, color: ownColor }, status }) => ({
          id,
          name,
          points,
          color: ownColor,
          status,
        })),
      locations: locations.map(({ id, name, position, spotsTaken, spotsTotal }) => ({
        id,
        name,
        position,
        spotsTaken,
        spotsTotal,
      })),
      annotations,
      selectedId,
      selectedAnnotationId,
      isModeOn: isPlacing || tool !== null,
      canPickAnnotations: !tool && callbacks.onAnnotationSelect !== undefined,
      canMoveAnnotations: !tool && callbacks.onAnnotationMove !== undefined,
    })
  })

  useEffect(() => view.current?.setMode({ isPlacing, tool, color }), [isPlacing, tool, color])

  useEffect(() => {
    view.current?.highlight({ spotId: highlightedSpotId, locationId: highlightedLocationId })
  }, [highlightedSpotId, highlightedLocationId])

  // Depends on the points and not on the spot, so a new spot object with the same points array
  // doesn't restart the editing.
  const editedPoints = editingSpot?.points
  useEffect(() => view.current?.editShape(editedPoints), [editedPoints])

  // Reads the current spots without making them a dependency, so reloaded spots don't move the
  // view again. A request for a spot that isn't in the list, or has no points, does nothing and
  // isn't retried later.
  const pointsOf = useEffectEvent((id?: number) => spots.find(({ spot }) => spot.id === id)?.spot.points)
  useEffect(() => {
    const points = pointsOf(focusRequest?.id)
    if (points?.length) view.current?.focus(points)
  }, [focusRequest])

  return <div ref={boxRef} className={styles.map} />
}
