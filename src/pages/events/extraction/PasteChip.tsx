/*
 * Shows how full the batch is and takes screenshots by drop or through the file chooser. The
 * visible button opens a hidden file input, and both ways end in the caller's handlers, which own
 * the files. Pasting is merely hinted at here and handled elsewhere.
 */
import { type ChangeEventHandler, type DragEventHandler, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { IconImage } from '@/components/icons/IconImage'
import { Typography } from '@/components/Typography/Typography'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import { SCREENSHOT_ACCEPT } from '../activity/screenshotTypes'
import styles from './PasteChip.module.css'

interface PasteChipProps {
  count: number
  max: number
  /**
   * Stops the click from opening the chooser, but `onDrop` still fires, so the caller's handler
   * has to turn files away itself.
   */
  disabled: boolean
  onDrop: DragEventHandler
  onFileInput: ChangeEventHandler<HTMLInputElement>
}

export function PasteChip({ count, max, disabled, onDrop, onFileInput }: PasteChipProps) {
  const { t } = useTranslation()
  const isMobile = useIsMobileLayout()
  const chooser = useRef<HTMLInputElement>(null)

  // Cancelling the drag-over event is what makes the button a drop target; without it, browsers
  // would not deliver the drop to `onDrop`.
  return (
    <>
      <button
        type="button"
        className={styles.chip}
        // A disabled button would leave a dropped file to the browser, which opens it in place of the program.
        aria-disabled={disabled}
        onClick={() => !disabled && chooser.current?.click()}
        onDragOver={(event) => event.preventDefault()}
        onDrop={onDrop}
      >
        <IconImage size={20} aria-hidden />
        <span className={styles.text}>
          <Typography type="s-midi" truncate>
            {t('event_detail.extract_activity.screenshots_count', { count, max })}
          </Typography>
          <Typography type="xs-body" color="tertiary" truncate>
            {t(
              isMobile
                ? 'event_detail.extract_activity.paste_zone_hint_touch'
                : 'event_detail.extract_activity.paste_zone_hint',
              { max },
            )}
          </Typography>
        </span>
      </button>
      <input ref={chooser} type="file" hidden multiple accept={SCREENSHOT_ACCEPT} onChange={onFileInput} />
    </>
  )
}
