/*
 * Shows a grid of images, each with a button to approve and one to reject it. Both buttons feed
 * the same mutation, and `onReviewed` then tells the owner. The list keeps no copy of the images,
 * so a reviewed one stays on screen until the owner passes a new list.
 */
import { useTranslation } from 'react-i18next'
import { mediaLibraryApi } from '@/api/mediaLibrary'
import type { MediaImage } from '@/api/records/media'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconClose } from '@/components/icons/IconClose'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { Typography } from '@/components/Typography/Typography'
import { singleClick } from '@/utils/singleClick'
import styles from './MediaImages.module.css'
import { MediaThumbnail } from './MediaThumbnail'

/** Images that wait for review, each with its uploader and the two verdicts. */
export function PendingImages({ images, onReviewed }: { images: readonly MediaImage[]; onReviewed: () => void }) {
  const { t } = useTranslation()
  // One mutation serves all the cards, so nothing here is tied to a single image; the image's id
  // has to travel with each call.
  const { mutate: review } = useMutationWithToast({
    // The two verdicts differ in the flag alone: approving image 5 sends `{ approve: true }` for
    // id 5, rejecting it sends `{ approve: false }`.
    mutationFn: ({ id, approve }: { id: number; approve: boolean }) =>
      mediaLibraryApi.reviewImage({ params: { id }, body: { approve } }),
    // The arrow drops the mutation's result and arguments, as `onReviewed` takes none. In the
    // picker this is the library's refresh.
    onDone: () => onReviewed(),
    failure: 'media_library.review_error',
  })

  return (
    <ul className={styles.grid} aria-label={t('media_library.own_pending')}>
      {images.map(({ id, url, caption, uploadedByNickname }) => (
        <li key={id} className={styles.card}>
          <MediaThumbnail url={url} alt={caption || t('media_library.untitled')} />
          <div className={styles.verdict}>
            <Typography type="xs-body" color="secondary" truncate className={styles.uploader}>
              {uploadedByNickname}
            </Typography>
            <IconButton
              icon={<IconCheck />}
              aria-label={t('media_library.approve')}
              variant="secondary"
              color="success"
              size="xs"
              onClick={singleClick(() => review({ id, approve: true }))}
            />
            <IconButton
              icon={<IconClose />}
              aria-label={t('media_library.reject')}
              variant="secondary"
              color="danger"
              size="xs"
              onClick={singleClick(() => review({ id, approve: false }))}
            />
          </div>
        </li>
      ))}
    </ul>
  )
}
