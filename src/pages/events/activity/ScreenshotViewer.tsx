/*
 * Shows a screenshot that can be zoomed and dragged, over a backdrop made of the same picture. All
 * zoom state lives in useZoomPan: its handlers go on the stage, its zoom and position become the
 * picture's transform, and its remaining members drive the toolbar.
 */
import { useTranslation } from 'react-i18next'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconMinus } from '@/components/icons/IconMinus'
import { IconPlus } from '@/components/icons/IconPlus'
import { IconRotate } from '@/components/icons/IconRotate'
import { Picture } from '@/components/Picture/Picture'
import { useZoomPan } from '@/hooks/useZoomPan'
import { cx } from '@/utils/cx'
import styles from './ScreenshotViewer.module.css'

interface ScreenshotViewerProps {
  screenshot?: string | null
  className?: string
}

/** Fills a parent that has a height; in any other it is 16:9. */
export function ScreenshotViewer({ screenshot, className }: ScreenshotViewerProps) {
  const { t } = useTranslation()
  const { zoom, position, isDragging, handlers, ...view } = useZoomPan()
  // Has to come after the hooks, which must run on each render even when there is no screenshot.
  if (!screenshot) return null

  const tool = { variant: 'ghost', size: 's' } as const
  // The translation is divided by the zoom because scale stands first in the transform and
  // enlarges it again. With zoom 2 and x at 100, translate gets 50px, which shows as 100px, so the
  // picture keeps pace with the position at any zoom. The backdrop repeats the picture, so it is
  // hidden from assistive technology and has no fallback of its own.
  return (
    <div className={cx(styles.viewer, className)}>
      <Picture src={screenshot} fallback={null} alt="" aria-hidden draggable={false} className={styles.backdrop} />
      <div className={cx(styles.stage, zoom > 1 && styles.movable, isDragging && styles.dragging)} {...handlers}>
        <Picture
          src={screenshot}
          alt="Activity screenshot"
          draggable={false}
          className={styles.picture}
          style={{ transform: `scale(${zoom}) translate(${position.x / zoom}px, ${position.y / zoom}px)` }}
        />
      </div>
      <div role="toolbar" aria-label={t('common.a11y.zoom_controls')} className={styles.toolbar}>
        <IconButton
          {...tool}
          icon={<IconMinus />}
          aria-label={t('common.a11y.zoom_out')}
          disabled={!view.canZoomOut}
          onClick={view.zoomOut}
        />
        <span aria-live="polite" className={styles.percent}>
          {Math.round(zoom * 100)}%
        </span>
        <IconButton
          {...tool}
          icon={<IconPlus />}
          aria-label={t('common.a11y.zoom_in')}
          disabled={!view.canZoomIn}
          onClick={view.zoomIn}
        />
        <span className={styles.divider} aria-hidden />
        <IconButton
          {...tool}
          icon={<IconRotate />}
          aria-label={t('common.a11y.reset_zoom')}
          disabled={!view.canReset}
          onClick={view.reset}
        />
      </div>
    </div>
  )
}
