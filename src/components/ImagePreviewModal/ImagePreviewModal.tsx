/*
 * Shows one image in a large dialog, with the same caption as the dialog's title and the image's
 * alternative text.
 */
import { useTranslation } from 'react-i18next'
import { Modal } from '@/components/Modal/Modal'
import { Picture } from '@/components/Picture/Picture'
import styles from './ImagePreviewModal.module.css'

export interface ImagePreviewModalProps {
  open: boolean
  onClose: () => void
  imageUrl: string
  title?: string
}

export function ImagePreviewModal({ open, onClose, imageUrl, title }: ImagePreviewModalProps) {
  const { t } = useTranslation()
  // An empty title falls back to the general wording too, so the image keeps a text for screen
  // readers.
  const caption = title || t('common.a11y.image_preview')
  return (
    <Modal open={open} onClose={onClose} title={caption} size="l" className={styles.modal}>
      {imageUrl && <Picture src={imageUrl} alt={caption} className={styles.image} />}
    </Modal>
  )
}
