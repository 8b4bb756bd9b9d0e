/*
 * Assembles the page of one location. LocationDetail loads the record by the id in the address and
 * hands it to LoadedLocation, which holds the page's state and fills the slots of SpotWorkspace.
 * The gallery state decides whether the stage shows a screenshot or is left empty for the map; the
 * strip, the viewer and the workspace all change it through show. Server changes go through the
 * edits object, and drawings through the drawing object, which the tools, the hint and the map
 * share.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useParams } from 'react-router'
import type { MapLocationDetail } from '@/api/records/location'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { useFileIntake } from '@/components/FileUploader/useFileIntake'
import { IconImage } from '@/components/icons/IconImage'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { useOpening } from '@/hooks/useOpening'
import { isClanLeadership } from '@/store/roles'
import { LocationFormModal } from '../location/LocationFormModal'
import { LOCATION_IMAGE_TYPES } from '../location/pictures'
import { locationQuery } from '../queries'
import { SpotWorkspace } from '../workspace/SpotWorkspace'
import { useImageSize } from '../workspace/useImageSize'
import { DrawingHint, DrawingTools } from './DrawingControls'
import { type GalleryItem, GalleryStrip } from './GalleryStrip'
import { GalleryViewer } from './GalleryViewer'
import styles from './LocationDetail.module.css'
import { BackToWorldMap, LocationHeader } from './LocationHeader'
import { MapDropZone } from './MapDropZone'
import { useDrawing } from './useDrawing'
import { useLocationEdits } from './useLocationEdits'

/**
 * Waiting, found and missing are told apart in that order, so the missing notice never flashes
 * during the first load. The key on LoadedLocation remounts it when the id changes; otherwise an
 * open dialog or a chosen screenshot would carry over to the next location.
 */
export function LocationDetail() {
  const { t } = useTranslation()
  const { id = '' } = useParams()
  const { data: location, isPending } = useQuery(locationQuery(id))

  if (isPending) return <LoadingState page />
  if (location) return <LoadedLocation key={location.id} location={location} />
  return (
    <EmptyState
      icon={<IconImage />}
      title={t('locations.locationMissing')}
      description={t('locations.locationMissingHint')}
      action={<BackToWorldMap />}
    />
  )
}

/**
 * Stepping through the gallery goes by position in images. With ids 7 and 9, next from 9 looks at
 * index 2, finds nothing and shows the map; previous from 7 looks at index -1 with the same
 * result. The arrows therefore end at the map and do not wrap around.
 */
function LoadedLocation({ location }: { location: MapLocationDetail }) {
  const { t } = useTranslation()
  // Passed as an initialiser, so the role is read once at mount and the controls do not change
  // while the page stays open.
  const [canManage] = useState(isClanLeadership)
  const image = useImageSize(location.mapImageUrl)
  const edits = useLocationEdits(location.id)
  const drawing = useDrawing(location)
  // This chooser serves only the replacement of an existing map, and its input is rendered only
  // for managers when there is one. A location without a map takes its first through MapDropZone.
  // An empty choice uploads nothing.
  const { openChooser: chooseMap, inputProps: mapInputProps } = useFileIntake(([file]) => file && edits.uploadMap(file))
  // One value for both dialogs, so they can't be open together.
  const [dialog, setDialog] = useState<'edit' | 'replaceMap' | null>(null)
  const [isSpotMode, setSpotMode] = useState(false)
  // Boxed, so that choosing what is shown already counts as a choice.
  const [gallery, setGallery] = useState<{ shown: GalleryItem }>({ shown: 'map' })
  // Bound to the gallery object, which show replaces on each call; addImages uses it to notice a
  // choice made in the meantime.
  const { remember } = useOpening(gallery)

  const { shown } = gallery
  const show = (item: GalleryItem) => setGallery({ shown: item })
  const { images } = location
  // Undefined for the map, and also for an id that has left the list, as after a deletion. The
  // stage is then empty and the strip marks the map, without resetting the gallery state.
  const screenshot = images.find(({ id }) => id === shown)
  // Past either end of the screenshots lies the map.
  const showNeighbour = (step: number) => show(images[images.findIndex(({ id }) => id === shown) + step]?.id ?? 'map')
  const closeDialog = () => setDialog(null)

  function addImages(files: File[]) {
    // Has to be taken before the upload starts. Once it is done, the last new screenshot is shown
    // only if nobody picked anything meanwhile; otherwise the page would jump away from what the
    // user is looking at.
    const isUnchanged = remember()
    edits.addImages(files, (lastId) => isUnchanged() && show(lastId))
  }

  return (
    <>
      <SpotWorkspace
        image={image}
        locationId={location.id}
        mirrors={location.mirrors}
        onMapNeeded={() => show('map')}
        onSpotModeChange={setSpotMode}
        header={
          <LocationHeader
            location={location}
            canManage={canManage}
            onEdit={() => setDialog('edit')}
            onReplaceMap={() => setDialog('replaceMap')}
          />
        }
        emptyMap={
          location.mapImageUrl ? (
            <LoadingState className={styles.loading} />
          ) : (
            <MapDropZone
              location={location}
              canUpload={canManage}
              isUploading={edits.isUploadingMap}
              onFile={edits.uploadMap}
            />
          )
        }
        mapTools={<DrawingTools drawing={drawing} />}
        mapHint={<DrawingHint drawing={drawing} />}
        mapExtras={{
          annotations: drawing.annotations,
          // The tool stays chosen, but rests while a spot is edited: the pen would take the corner handles' presses.
          annotationTool: isSpotMode ? null : drawing.tool,
          annotationColor: drawing.color,
          selectedAnnotationId: drawing.selected?.id,
          ...(canManage && {
            onAnnotationDrawn: drawing.complete,
            onAnnotationSelect: drawing.select,
            onAnnotationMove: drawing.move,
          }),
        }}
        stage={
          screenshot && (
            <GalleryViewer
              image={screenshot}
              canManage={canManage}
              isDeleting={edits.deleteImage.isPending}
              onPrev={() => showNeighbour(-1)}
              onNext={() => showNeighbour(1)}
              onDelete={() => edits.deleteImage.mutate(screenshot.id)}
            />
          )
        }
        filmstrip={
          (canManage || images.length > 0) && (
            <GalleryStrip
              mapImageUrl={location.mapImageUrl}
              images={images}
              shown={screenshot?.id ?? 'map'}
              canManage={canManage}
              isUploading={edits.isAddingImages}
              onShow={show}
              onAdd={addImages}
            />
          )
        }
      />
      <LocationFormModal
        open={dialog === 'edit'}
        title={t('locations.editLocation')}
        initial={location}
        withMirrors
        onSubmit={(save) => edits.save.mutateAsync({ ...save, location })}
        onClose={closeDialog}
        onResetPreview={location.previewUrl ? () => edits.resetPreview.mutate() : undefined}
        isResettingPreview={edits.resetPreview.isPending}
      />
      <ConfirmModal
        open={dialog === 'replaceMap'}
        variant="warning"
        title={t('locations.replaceMapTitle')}
        message={t('locations.replaceMapMessage')}
        confirmLabel={t('locations.replaceMap')}
        onConfirm={() => {
          // Browsers open a file chooser only in direct response to a user's action, so nothing
          // should be awaited between the confirmation and chooseMap.
          closeDialog()
          chooseMap()
        }}
        onClose={closeDialog}
      />
      {canManage && location.mapImageUrl && (
        <input {...mapInputProps} accept={LOCATION_IMAGE_TYPES} aria-label={t('locations.uploadMap')} />
      )}
    </>
  )
}
