/*
 * Shows one screenshot large, with buttons and arrow keys for its neighbours, a full screen switch
 * and, for managers, a delete button. Which image comes next is the parent's decision: the
 * callbacks only ask for a step. The inner viewer is keyed by the image's id, so each screenshot
 * starts with a fresh one and inherits no state from the last.
 */
import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import type { LocationImage } from '@/api/records/location'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconChevron } from '@/components/icons/IconChevron'
import { IconExternalLink } from '@/components/icons/IconExternalLink'
import { IconTrash } from '@/components/icons/IconTrash'
import { ScreenshotViewer } from '@/pages/events/activity/ScreenshotViewer'
import { isKeyTaken, isTyping, usePageKeys } from '../pageKeys'
import styles from './GalleryViewer.module.css'

interface GalleryViewerProps {
  image: LocationImage
  canManage: boolean
  isDeleting: boolean
  onPrev: () => void
  onNext: () => void
  onDelete: () => void
}

export function GalleryViewer({ image, canManage, isDeleting, onPrev, onNext, onDelete }: GalleryViewerProps) {
  const { t } = useTranslation()
  const ref = useRef<HTMLDivElement>(null)
  // Arrow keys move the cursor while typing, and another listener may have claimed the key, so
  // both cases are left alone.
  usePageKeys((event) => {
    if (isTyping(event) || isKeyTaken(event)) return
    if (event.key === 'ArrowLeft') onPrev()
    if (event.key === 'ArrowRight') onNext()
  })

  function toggleFullScreen() {
    // Leaves full screen if any element has it, otherwise requests it for the whole viewer, which
    // keeps the buttons visible. Where the browser has no such method, change is undefined and the
    // press does nothing.
    const change = document.fullscreenElement ? document.exitFullscreen() : ref.current?.requestFullscreen?.()
    change?.catch((error) => console.warn('Full screen was refused', error))
  }

  const tool = (label: string) => ({ variant: 'secondary', size: 's', 'aria-label': label, title: label }) as const

  return (
    <div ref={ref} className={styles.viewer}>
      <ScreenshotViewer key={image.id} screenshot={image.url} className={styles.screenshot} />
      <IconButton
        {...tool(t('locations.screenshotPrev'))}
        className={styles.prev}
        icon={<IconChevron direction="left" />}
        onClick={onPrev}
      />
      <IconButton
        {...tool(t('locations.screenshotNext'))}
        className={styles.next}
        icon={<IconChevron direction="right" />}
        onClick={onNext}
      />
      <div className={styles.corner}>
        <IconButton {...tool(t('locations.screenshotOpen'))} icon={<IconExternalLink />} onClick={toggleFullScreen} />
        {canManage && (
          <IconButton
            {...tool(t('locations.removeScreenshot'))}
            color="danger"
            icon={<IconTrash />}
            disabled={isDeleting}
            onClick={onDelete}
          />
        )}
      </div>
    </div>
  )
}
