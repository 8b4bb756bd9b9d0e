/*
 * Wraps an image's thumbnail in a button whose accessible name joins the preview label and the
 * caption.
 */
import { useTranslation } from 'react-i18next'
import type { MediaImage } from '@/api/records/media'
import { MediaThumbnail } from '@/components/MediaImages/MediaThumbnail'
import styles from './MediaLibraryAccess.module.css'

export function PreviewButton({ image, onClick }: { image: MediaImage; onClick: () => void }) {
  const { t } = useTranslation()
  // An empty caption counts as missing, so the name still ends in the untitled label.
  const alt = `${t('common.a11y.image_preview')}: ${image.caption || t('media_library.untitled')}`
  return (
    <button type="button" className={styles.preview} onClick={onClick}>
      <MediaThumbnail url={image.url} alt={alt} status={image.status} />
    </button>
  )
}
