/*
 * Shows a library image as a small picture that loads lazily and sends no referrer to its host.
 */
import { MediaImageStatus } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { IconClock } from '@/components/icons/IconClock'
import { Picture } from '@/components/Picture/Picture'
import { cx } from '@/utils/cx'
import styles from './MediaImages.module.css'

interface MediaThumbnailProps {
  /**
   * Without an address the frame is still rendered, so the layout keeps its place.
   */
  url: string | undefined
  /**
   * Empty by default, which marks the picture as decorative; pass a text where no caption stands
   * beside it.
   */
  alt?: string
  /** An image that waits for review carries a clock. */
  status?: MediaImageStatus
  className?: string
}

/** A square as wide as its place. */
export function MediaThumbnail({ url, alt = '', status, className }: MediaThumbnailProps) {
  const { t } = useTranslation()
  return (
    <span className={cx(styles.thumbnail, className)}>
      {url && <Picture src={url} alt={alt} loading="lazy" referrerPolicy="no-referrer" />}
      {status === MediaImageStatus.PENDING && (
        <span role="img" title={t('media_library.own_pending')} className={styles.clock}>
          <IconClock size={12} aria-hidden />
        </span>
      )}
    </span>
  )
}
