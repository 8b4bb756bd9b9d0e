import L from 'leaflet'
import type { NormalizedPoint } from '@/api/records/location'
import { MISSING_PICTURE } from '@/components/Picture/missingPicture'
import { i18n } from '@/locales/i18n'
import { pictureAddress } from '@/utils/pictureAddress'
import { MAP_INITIAL_MIN_ZOOM, MAP_MAX_ZOOM, MAP_ZOOM_STEP, SPOT_FOCUS, SPOT_LABELS_MIN_ZOOM } from './constants'
import { createContentLayer } from './contentLayer'
import type { MapImage } from './coordinates'
import { DASHED, editCorners, toPositions } from './layers'
import { createPointerTools } from './pointerTools'
import type { MapContent, MapHandlers } from './types'

const ZOOM_EPSILON = 0.001

/** Keeps the whole picture as the farthest view, whatever size the box takes. */
function keepFitted(map: L.Map, bounds: L.LatLngBounds): ResizeObserver {
  const box = map.getContainer()
  function fit(wasFitted: boolean) {
    map.setMinZoom(MAP_INITIAL_MIN_ZOOM)
    const zoom = map.getBoundsZoom(bounds)
    if (wasFitted || map.getZoom() < zoom) map.setView(bounds.getCenter(), zoom, { animate: false })
    map.setMinZoom(Math.min(zoom, map.getZoom()))
  }
  fit(true)

  const observer = new ResizeObserver(() => {
    if (!box.clientWidth || !box.clientHeight) return
    const wasFitted = map.getZoom() <= map.getMinZoom() + ZOOM_EPSILON
    map.invalidateSize({ animate: false })
    fit(wasFitted)
  })
  observer.observe(box)
  return observer
}

/** Runs actions at once, or, while a pointer is down on the box, only the last one after it is up again. */
function afterPress(box: HTMLElement, signal: AbortSignal): (action: () => void) => void {
  let isPressed = false
  let waiting: (() => void) | undefined
  // A tick later, so that the drag's end and the click still find their layers.
  const release = () =>
    setTimeout(() => {
      isPressed = false
      if (!signal.aborted) waiting?.()
      waiting = undefined
    })
  box.addEventListener('pointerdown', ({ button }) => (isPressed = button === 0), { signal, capture: true })
  window.addEventListener('pointerup', release, { signal, capture: true })
  window.addEventListener('pointercancel', release, { signal, capture: true })
  return (action) => {
    waiting = isPressed ? action : undefined
    if (!isPressed) action()
  }
}

export type MapView = ReturnType<typeof createMapView>

/** The Leaflet side of `LocationsMap`: one view over one picture. */
export function createMapView(box: HTMLElement, image: MapImage, handlers: MapHandlers) {
  const bounds = L.latLngBounds([0, 0], [image.height, image.width])
  const map = L.map(box, {
    crs: L.CRS.Simple,
    minZoom: MAP_INITIAL_MIN_ZOOM,
    maxZoom: MAP_MAX_ZOOM,
    zoomSnap: 0,
    zoomDelta: MAP_ZOOM_STEP,
    maxBoundsViscosity: 1,
    attributionControl: false,
    zoomControl: false,
    fadeAnimation: false,
    pmIgnore: false,
  })
  L.control
    .zoom({ zoomInTitle: i18n.t('common.a11y.zoom_in'), zoomOutTitle: i18n.t('common.a11y.zoom_out') })
    .addTo(map)
  const resizes = keepFitted(map, bounds)
  map.setMaxBounds(bounds)
  L.imageOverlay(pictureAddress(image.url), bounds, { errorOverlayUrl: MISSING_PICTURE.src })
    .on('error', handlers.onImageError)
    .addTo(map)

  const markZoom = () => box.toggleAttribute('data-far', map.getZoom() < SPOT_LABELS_MIN_ZOOM)
  map.on('zoomend', markZoom)
  markZoom()

  const stage = { map, image, handlers }
  const listeners = new AbortController()
  const drawWhenReleased = afterPress(box, listeners.signal)
  const reshapeWhenReleased = afterPress(box, listeners.signal)
  const contentLayer = createContentLayer(stage)
  let content: MapContent | undefined
  const tools = createPointerTools(stage, () => content?.locations ?? [])
  let editedShape: L.Polygon | undefined
  let editedPoints: NormalizedPoint[] | null | undefined

  return {
    setMode: tools.setMode,
    highlight: contentLayer.highlight,

    /** A live update must not pull a label or a corner from under the pointer that drags it. */
    draw(next: MapContent) {
      if (JSON.stringify(next) === JSON.stringify(content)) return
      content = next
      drawWhenReleased(() => {
        contentLayer.draw(next)
        editedShape?.bringToFront()
      })
    },

    /** Corners that the user has dragged come back here from the page, and are in place already. */
    editShape(points: NormalizedPoint[] | null | undefined) {
      reshapeWhenReleased(() => {
        if (points === editedPoints) return
        editedPoints = points
        editedShape?.remove()
        editedShape = undefined
        if (!points?.length) return
        const style = { color: 'var(--gaming-accent-400)', weight: 2.5, dashArray: DASHED, fillOpacity: 0.2 }
        editedShape = L.polygon(toPositions(points, image), { ...style, bubblingMouseEvents: false, pmIgnore: false })
        // A click that just misses a handle would otherwise deselect the spot and lose the new shape.
        editedShape.on('click', L.DomEvent.stopPropagation).addTo(map)
        editCorners(editedShape, image, (corners) => {
          editedPoints = corners
          handlers.onShapeChange(corners)
        })
      })
    },

    focus(points: NormalizedPoint[]) {
      const { marginPx, maxZoom } = SPOT_FOCUS
      map.fitBounds(L.latLngBounds(toPositions(points, image)), { padding: [marginPx, marginPx], maxZoom })
    },

    remove() {
      listeners.abort()
      resizes.disconnect()
      tools.stop()
      // Leaflet ends a zoom animation on a timer, which throws if the map has gone by then.
      Object.assign(map, { _animatingZoom: false }).remove()
    },
  }
}
