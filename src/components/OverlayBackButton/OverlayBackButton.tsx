/*
 * Renders a back button that follows the overlay cursor instead of relying on hover. Each new
 * cursor is compared with the button's box and the answer is kept as state, so the effect that
 * talks to the desktop bridge runs when the answer flips and not on every move.
 */
import { memo, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconArrow } from '@/components/icons/IconArrow'
import { useOverlayCursor } from '@/hooks/useOverlayCursor'
import { getAppScale } from '@/store/appScale'
import { desktopBridge } from '@/store/desktopBridge'
import { cx } from '@/utils/cx'
import styles from './OverlayBackButton.module.css'

interface OverlayBackButtonProps {
  onClick: () => void
  className?: string
}

function covers(box: DOMRect, x: number, y: number): boolean {
  return x >= box.left && x <= box.right && y >= box.top && y <= box.bottom
}

/** The mouse passes through an overlay window, so the button asks the host for it while the cursor is over it. */
export const OverlayBackButton = memo(function OverlayBackButton({ onClick, className }: OverlayBackButtonProps) {
  const { t } = useTranslation()
  const cursor = useOverlayCursor()
  const buttonRef = useRef<HTMLButtonElement>(null)
  const [isUnderCursor, setIsUnderCursor] = useState(false)

  useLayoutEffect(() => {
    const button = buttonRef.current
    const scale = getAppScale()
    // The cursor is divided by the app scale to match the box's units: at 1.25, an x of 125 is
    // compared as 100. A missing cursor or button counts as not covered.
    setIsUnderCursor(!!cursor && !!button && covers(button.getBoundingClientRect(), cursor.x / scale, cursor.y / scale))
  }, [cursor])

  useEffect(() => {
    if (!isUnderCursor) return
    desktopBridge.setOverlayHotspotActive(true)
    // Runs when the cursor leaves and also on unmount, so a button removed from under the cursor
    // still gives the mouse back.
    return () => desktopBridge.setOverlayHotspotActive(false)
  }, [isUnderCursor])

  return (
    <span className={cx(styles.wrapper, className)}>
      <IconButton
        ref={buttonRef}
        variant="ghost"
        size="xs"
        className={styles.button}
        icon={<IconArrow direction="left" />}
        aria-label={t('common.actions.back')}
        onClick={onClick}
      />
    </span>
  )
})
