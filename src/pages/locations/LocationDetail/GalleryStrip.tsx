/*
 * Shows the row of tiles under the stage: the map first, then one per screenshot, with an add
 * button for those who may manage. The strip does not decide what is shown; it reports a click
 * through onShow and marks the tile that the parent names in shown. New pictures arrive by file
 * chooser or by drop, and both ways end in onAdd.
 */
import { type DragEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { LocationImage } from '@/api/records/location'
import { useFileIntake } from '@/components/FileUploader/useFileIntake'
import { IconImage } from '@/components/icons/IconImage'
import { IconPlus } from '@/components/icons/IconPlus'
import { Picture } from '@/components/Picture/Picture'
import { cx } from '@/utils/cx'
import { LOCATION_IMAGE_TYPES } from '../location/pictures'
import styles from './GalleryStrip.module.css'

/** The map, or the id of a screenshot. */
export type GalleryItem = 'map' | number

interface GalleryStripProps {
  mapImageUrl: string | null
  images: LocationImage[]
  /**
   * Has to be 'map' or the id of one of the images, or no tile is marked as selected.
   */
  shown: GalleryItem
  canManage: boolean
  isUploading: boolean
  onShow: (item: GalleryItem) => void
  onAdd: (files: File[]) => void
}

export function GalleryStrip({ mapImageUrl, images, shown, canManage, isUploading, onShow, onAdd }: GalleryStripProps) {
  const { t } = useTranslation()
  const { openChooser, inputProps } = useFileIntake(onAdd)
  const [isDragging, setDragging] = useState(false)

  // Spread onto the strip only when canManage is true; for others the browser handles a drop as
  // usual.
  const dropProps = {
    onDragOver(event: DragEvent) {
      // Dragged text or page elements are ignored. Cancelling the event is what tells the browser
      // that a drop is allowed here.
      if (!event.dataTransfer.types.includes('Files')) return
      event.preventDefault()
      setDragging(true)
    },
    onDragLeave({ currentTarget, relatedTarget }: DragEvent) {
      // The event also fires when the pointer moves from the strip onto one of its own tiles. The
      // highlight goes only if the element entered lies outside, or if there is none.
      if (!(relatedTarget instanceof Node && currentTarget.contains(relatedTarget))) setDragging(false)
    },
    onDrop(event: DragEvent) {
      // Without this the browser may open the dropped file in place of the page.
      event.preventDefault()
      setDragging(false)
      // Two pictures dropped with a PDF pass on the two pictures; a PDF alone calls nothing.
      const pictures = [...event.dataTransfer.files].filter(({ type }) => type.startsWith('image/'))
      if (pictures.length > 0) onAdd(pictures)
    },
  }

  const tab = (item: GalleryItem) => ({
    role: 'tab',
    className: styles.tile,
    'aria-selected': item === shown,
    onClick: () => onShow(item),
  })

  return (
    <div className={cx(styles.strip, isDragging && styles.dragging)} {...(canManage && dropProps)}>
      <div role="tablist" aria-label={t('locations.screenshots')} className={styles.tiles}>
        <button type="button" {...tab('map')}>
          {mapImageUrl ? <Picture src={mapImageUrl} alt="" loading="lazy" draggable={false} /> : <IconImage />}
          <span className={styles.caption}>{t('locations.galleryMap')}</span>
        </button>
        {images.map(({ id, url }) => (
          <button key={id} type="button" aria-label={t('locations.showScreenshot')} {...tab(id)}>
            <Picture src={url} alt="" loading="lazy" draggable={false} />
          </button>
        ))}
      </div>
      {canManage && (
        <>
          <button type="button" className={styles.add} disabled={isUploading} onClick={openChooser}>
            <IconPlus size={16} />
            {t('locations.addScreenshotLong')}
            <span className={styles.addHint}>{t('locations.addScreenshotHint')}</span>
          </button>
          <input {...inputProps} multiple accept={LOCATION_IMAGE_TYPES} aria-label={t('locations.addScreenshot')} />
        </>
      )}
    </div>
  )
}
