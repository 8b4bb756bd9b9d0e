/*
 * Shows the location's preview as a backdrop and, over it, either an upload target or a notice
 * that there is no map. A chosen or dropped file goes through useFileIntake to onFile, and the
 * parent does the upload and reports it back through isUploading.
 */
import { useTranslation } from 'react-i18next'
import type { MapLocation } from '@/api/records/location'
import { useFileIntake } from '@/components/FileUploader/useFileIntake'
import { IconUpload } from '@/components/icons/IconUpload'
import { cx } from '@/utils/cx'
import { LocationPreview } from '../location/LocationPreview'
import { LOCATION_IMAGE_TYPES } from '../location/pictures'
import styles from './MapDropZone.module.css'

interface MapDropZoneProps {
  location: MapLocation
  canUpload: boolean
  isUploading: boolean
  onFile: (file: File) => void
}

export function MapDropZone({ location, canUpload, isUploading, onFile }: MapDropZoneProps) {
  const { t } = useTranslation()
  // Takes the first file alone, so a drop of three hands over one, and an empty list never reaches
  // onFile. The lock covers drops during an upload, which the disabled button cannot stop.
  const { isDragging, openChooser, inputProps, dropProps } = useFileIntake(([file]) => file && onFile(file), {
    locked: isUploading,
  })

  // Without canUpload the spread adds nothing, so the zone has no drop handlers.
  return (
    <div className={styles.zone} {...(canUpload && dropProps)}>
      <LocationPreview location={location} className={styles.backdrop} />
      {canUpload ? (
        <>
          <button
            type="button"
            className={cx(styles.target, isDragging && styles.dragging)}
            disabled={isUploading}
            onClick={openChooser}
          >
            <IconUpload size={32} className={styles.icon} />
            <span className={styles.title}>{t(isUploading ? 'locations.uploadingMap' : 'locations.dropMapTitle')}</span>
            {t('locations.dropMapHint')}
          </button>
          <input {...inputProps} accept={LOCATION_IMAGE_TYPES} aria-label={t('locations.uploadMap')} />
        </>
      ) : (
        <div className={styles.target}>
          <span className={styles.title}>{t('locations.noMapTitle')}</span>
          {t('locations.noMapMember')}
        </div>
      )}
    </div>
  )
}
