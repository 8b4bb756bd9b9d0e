/*
 * Draws one file of the review grid with its preview, a remove button and a caption field. The
 * card keeps no caption of its own: an edit is cleaned, handed to the parent and comes back in
 * `item`.
 */
import { useTranslation } from 'react-i18next'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconClose } from '@/components/icons/IconClose'
import { MediaThumbnail } from '@/components/MediaImages/MediaThumbnail'
import { TextField } from '@/components/TextField/TextField'
import { useObjectUrl } from '@/hooks/useObjectUrl'
import { sanitizeCaption } from './captions'
import styles from './MediaLibraryUploadPanel.module.css'
import type { UploadReviewItem } from './reviewItems'

interface UploadReviewCardProps {
  item: UploadReviewItem
  /**
   * Receives text already stripped of characters a caption may not hold: typing `Boss#1` reports
   * `Boss1`.
   */
  onCaptionChange: (caption: string) => void
  onRemove: () => void
}

export function UploadReviewCard({ item, onCaptionChange, onRemove }: UploadReviewCardProps) {
  const { t } = useTranslation()
  const previewUrl = useObjectUrl(item.file)
  // Doubles as the accessible name, because the field is given no separate label.
  const placeholder = t('media_library.image_name_placeholder')

  return (
    <li className={styles.card}>
      <MediaThumbnail url={previewUrl} alt={item.file.name} />
      <IconButton
        icon={<IconClose />}
        aria-label={t('common.actions.remove')}
        variant="secondary"
        size="xs"
        className={styles.remove}
        onClick={onRemove}
      />
      <TextField
        size="s"
        aria-label={placeholder}
        placeholder={placeholder}
        value={item.caption}
        error={item.error}
        onChange={(text) => onCaptionChange(sanitizeCaption(text))}
      />
    </li>
  )
}
