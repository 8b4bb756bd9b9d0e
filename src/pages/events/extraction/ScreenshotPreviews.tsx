/*
 * Shows the chosen screenshots as a grid of tiles, each with a button to remove it, or a hint on
 * how to add some when there are none. It holds no state of its own: the caller owns the list and
 * drops an entry when onRemove names its position. During analysis the removal buttons are
 * disabled and an overlay gives the number of screenshots being processed.
 */
import { useTranslation } from 'react-i18next'
import { Card } from '@/components/Card/Card'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconClose } from '@/components/icons/IconClose'
import { IconImage } from '@/components/icons/IconImage'
import { Picture } from '@/components/Picture/Picture'
import { Spinner } from '@/components/Spinner/Spinner'
import { Typography } from '@/components/Typography/Typography'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import styles from './ScreenshotPreviews.module.css'

interface ScreenshotPreviewsProps {
  /**
   * Each URL is also the key of its tile, so the URLs must differ from one another. Keying by URL
   * rather than position keeps the remaining tiles in place when an earlier one is removed.
   */
  previewUrls: readonly string[]
  isAnalyzing: boolean
  /**
   * The position counts from 0, whereas the image's alt text counts from 1: the tile named #3
   * reports position 2.
   */
  onRemove: (position: number) => void
}

export function ScreenshotPreviews({ previewUrls, isAnalyzing, onRemove }: ScreenshotPreviewsProps) {
  const { t } = useTranslation()
  const isMobile = useIsMobileLayout()

  // With no screenshots the overlay is not shown either, even if isAnalyzing is set.
  if (previewUrls.length === 0) {
    return (
      <Card className={styles.empty}>
        <EmptyState
          icon={<IconImage />}
          title={t('event_detail.extract_activity.paste_empty_title')}
          description={t(
            isMobile ? 'event_detail.extract_activity.paste_empty_touch' : 'event_detail.extract_activity.paste_empty',
          )}
        />
      </Card>
    )
  }

  return (
    <Card className={styles.card}>
      <ul className={styles.grid}>
        {previewUrls.map((url, position) => (
          <li key={url} className={styles.tile}>
            <Picture src={url} alt={`${t('activities.form.screenshot')} #${position + 1}`} />
            <IconButton
              icon={<IconClose />}
              variant="secondary"
              size="xs"
              className={styles.remove}
              aria-label={t('common.actions.remove')}
              disabled={isAnalyzing}
              onClick={() => onRemove(position)}
            />
          </li>
        ))}
      </ul>
      {isAnalyzing && (
        <div className={styles.overlay}>
          <Spinner size="l" />
          <Typography type="m-midi">
            {t('event_detail.extract_activity.processing_n', { count: previewUrls.length })}
          </Typography>
        </div>
      )}
    </Card>
  )
}
