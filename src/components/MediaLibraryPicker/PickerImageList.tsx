/*
 * Renders the picker's images as a list of buttons, or a loading or empty state in their place.
 * The images arrive ready to show; nothing is filtered here.
 */
import { useTranslation } from 'react-i18next'
import type { MediaImage } from '@/api/records/media'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconImage } from '@/components/icons/IconImage'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { MediaThumbnail } from '@/components/MediaImages/MediaThumbnail'
import { Typography } from '@/components/Typography/Typography'
import styles from './MediaLibraryPicker.module.css'

interface PickerImageListProps {
  images: readonly MediaImage[]
  isLoading: boolean
  /**
   * Affects just the wording of an empty list: no matches, or no images at all.
   */
  isSearching: boolean
  /**
   * Adds the section's title under a caption, for images that have one.
   */
  showsSections: boolean
  /**
   * Gets the image's address, not its id, as that is what the picker hands on.
   */
  onPick: (url: string) => void
}

export function PickerImageList({ images, isLoading, isSearching, showsSections, onPick }: PickerImageListProps) {
  const { t } = useTranslation()
  // Comes before the empty check; otherwise a list still on its way would be announced as empty.
  if (isLoading) return <LoadingState title={t('common.states.loading')} />
  // Returning here also keeps an empty `ul` off the page.
  if (images.length === 0) {
    return (
      <EmptyState
        icon={<IconImage />}
        title={t(isSearching ? 'media_library_access.search_no_results' : 'media_library.empty')}
      />
    )
  }

  return (
    <ul className={styles.list}>
      {images.map(({ id, url, caption, status, sectionTitle }) => (
        <li key={id}>
          <button type="button" className={styles.row} onClick={() => onPick(url)}>
            <MediaThumbnail url={url} status={status} className={styles.thumbnail} />
            <span className={styles.texts}>
              <Typography type="s-midi" truncate>
                {caption || t('media_library.untitled')}
              </Typography>
              {showsSections && sectionTitle && (
                <Typography type="xs-body" color="tertiary" truncate>
                  {sectionTitle}
                </Typography>
              )}
            </span>
          </button>
        </li>
      ))}
    </ul>
  )
}
