/*
 * Lays out the map, the spot panel and the dialogs around one workspace. useWorkspace is called
 * once here and its result is handed down, so the list, the map and the dialogs share the same
 * selection, task, highlight and requests. The state kept here concerns the map alone: the picture
 * that failed to load and the draft of a shape being changed. A change on the map replaces the
 * draft, and the save button sends it through the update request.
 */
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { NormalizedPoint } from '@/api/records/location'
import { Button } from '@/components/Button/Button'
import { Picture } from '@/components/Picture/Picture'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import { cx } from '@/utils/cx'
import type { MapImage } from '../map/coordinates'
import { type DrawingProps, LocationsMap } from '../map/LocationsMap'
import { MapHint, MapImageError, MapToolbar } from '../map/MapOverlays'
import { SpotDialogs } from './SpotDialogs'
import { SpotPanel } from './SpotPanel'
import styles from './SpotWorkspace.module.css'
import { useWorkspace, type WorkspaceOptions } from './useWorkspace'

/**
 * The props include the options of useWorkspace. Whatever the component does not destructure by
 * name is passed on to that hook, so a new layout prop has to be named there.
 */
interface SpotWorkspaceProps extends WorkspaceOptions {
  image?: MapImage
  header: ReactNode
  panelBottom?: ReactNode
  /** Stands in for the map while the location has no picture. */
  emptyMap: ReactNode
  mapTools?: ReactNode
  mapHint?: ReactNode
  /**
   * Spread onto the map first, so the props set here win over any of the same name.
   */
  mapExtras?: DrawingProps
  /** Covers the map while set; the map keeps its zoom underneath. */
  stage?: ReactNode
  filmstrip?: ReactNode
}

export function SpotWorkspace({
  image,
  header,
  panelBottom,
  emptyMap,
  mapTools,
  mapHint,
  mapExtras,
  stage,
  filmstrip,
  ...options
}: SpotWorkspaceProps) {
  const { t } = useTranslation()
  const isMobile = useIsMobileLayout()
  const workspace = useWorkspace(options)
  const { selected, task, isViewing, endTask, requests } = workspace
  // The same flag governs the map tools and, as canReshape, the panel's menu item for changing a
  // shape.
  const canDraw = workspace.booker.canClaimAny && !isMobile && image !== undefined
  const reshaped = task === 'shape' ? selected : undefined

  // Keeps the address and not a flag, so the error disappears by itself once another picture is
  // given.
  const [failedUrl, setFailedUrl] = useState<string>()
  // Undefined until the first change on the map, which keeps the save button disabled; until then
  // the map gets the spot's stored points.
  const [newShape, setNewShape] = useState<{ id: number; points: NormalizedPoint[] }>()
  // Drops a draft that belongs to another spot: one for spot 3 goes as soon as spot 4 is reshaped
  // or the task ends. Setting state during rendering makes React render again before the children
  // see the old draft, and the condition is false afterwards, so it does not loop.
  if (newShape && newShape.id !== reshaped?.id) setNewShape(undefined)

  function saveShape() {
    // The task ends only on success, so a refused save leaves the draft on the map for another
    // try.
    if (newShape) requests.update.mutate({ id: newShape.id, body: { points: newShape.points } }, { onSuccess: endTask })
  }

  // The map stays mounted under a stage and is only covered by a class. The toolbar, the hints and
  // the empty map are left out meanwhile.
  return (
    <div className={styles.frame}>
      <div className={styles.workspace}>
        <div className={styles.main}>
          <div className={styles.area}>
            {image && !stage && (
              <Picture src={image.url} fallback={null} alt="" aria-hidden className={styles.backdrop} />
            )}
            {stage}
            {image && (
              <div className={cx(styles.mapLayer, Boolean(stage) && styles.covered)}>
                <LocationsMap
                  {...mapExtras}
                  image={image}
                  spots={workspace.shown}
                  selectedId={selected?.id}
                  // A replaced picture draws the shape anew.
                  editingSpot={reshaped && { ...reshaped, points: newShape?.points ?? reshaped.points }}
                  focusRequest={workspace.focusRequest}
                  highlightedSpotId={workspace.highlightedId}
                  onSpotHover={workspace.highlight}
                  onSelect={workspace.select}
                  onShapeChange={(points) => setNewShape(reshaped && { id: reshaped.id, points })}
                  onImageError={() => setFailedUrl(image.url)}
                />
                {failedUrl === image.url && <MapImageError />}
              </div>
            )}
            {!stage && canDraw && isViewing && mapTools && <MapToolbar>{mapTools}</MapToolbar>}
            {!stage && image && isViewing && mapHint}
            {!stage && image && reshaped && (
              <MapHint placement="bottom" onClose={endTask}>
                {t('locations.editShapeHint')}
                <div className={styles.hintActions}>
                  <Button size="s" variant="secondary" onClick={endTask}>
                    {t('locations.cancel')}
                  </Button>
                  <Button size="s" disabled={!newShape || requests.update.isPending} onClick={saveShape}>
                    {t('locations.saveShape')}
                  </Button>
                </div>
              </MapHint>
            )}
            {!stage && !image && emptyMap}
          </div>
          {filmstrip}
        </div>

        <div className={styles.panel}>
          {header}
          <SpotPanel workspace={workspace} canReshape={canDraw} />
          {panelBottom}
        </div>
      </div>
      <SpotDialogs workspace={workspace} />
    </div>
  )
}
