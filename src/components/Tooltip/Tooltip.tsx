import { useId, useRef, useState, type FocusEvent, type ReactNode, type SyntheticEvent } from 'react'
import { createPortal } from 'react-dom'
import { Typography } from '@/components/Typography/Typography'
import { useAnchoredOverlay } from '@/hooks/useAnchoredOverlay'
import { useTimer } from '@/hooks/useTimer'
import type { Side } from '@/utils/anchoredPosition'
import { cx } from '@/utils/cx'
import styles from './Tooltip.module.css'
import { useCursorOver } from './useCursorOver'

export interface TooltipProps {
  /** Nothing opens while this is empty. */
  content: ReactNode
  position?: Side
  /** Milliseconds of hovering before it opens. */
  delay?: number
  className?: string
  /** Class of the inline holder around the trigger. */
  holderClassName?: string
  children: ReactNode
}

/** Events also bubble to the holder from a menu or dialog that the trigger opened. */
function isFromTrigger({ target, currentTarget }: SyntheticEvent): boolean {
  return target instanceof Node && currentTarget.contains(target)
}

export function Tooltip({
  content,
  position: side = 'top',
  delay = 200,
  className,
  holderClassName,
  children,
}: TooltipProps) {
  const id = useId()
  const anchorRef = useRef<HTMLSpanElement>(null)
  const overlayRef = useRef<HTMLDivElement>(null)
  const hoverTimer = useTimer()
  const [isHovered, setHovered] = useState(false)
  const [isFocused, setFocused] = useState(false)
  const isCursorOver = useCursorOver(anchorRef)
  const hasContent = Boolean(content) || content === 0
  const open = (isHovered || isFocused || isCursorOver) && hasContent

  function startHover(event: SyntheticEvent) {
    if (!isFromTrigger(event)) return
    if (delay > 0) hoverTimer.start(() => setHovered(true), delay)
    else setHovered(true)
  }

  function endHover() {
    hoverTimer.cancel()
    setHovered(false)
  }

  // React counts the trigger's own menu as inside the holder, and reports no leaving when that menu is removed.
  function endHoverOverLayer(event: SyntheticEvent) {
    if (!isFromTrigger(event)) endHover()
  }

  // A finger never leaves what it pressed: there the hover ends as the focus moves on, say into a dialog this opens.
  function endHoverOnNextFocus() {
    document.addEventListener('focusin', endHover, { once: true })
  }

  function handleFocus(event: FocusEvent) {
    setFocused(isFromTrigger(event) && event.target.matches(':focus-visible'))
  }

  const { position, overlayProps, overlayStyle } = useAnchoredOverlay({
    open,
    anchorRef,
    overlayRef,
    placement: side,
    offset: 12,
    flip: false,
    dismissable: open && isFocused,
    closeOnOutsidePress: false,
    returnFocus: false,
    onClose: () => {
      endHover()
      setFocused(false)
    },
  })
  const arrowAxis = side === 'top' || side === 'bottom' ? 'left' : 'top'

  return (
    <span
      ref={anchorRef}
      className={cx(styles.holder, holderClassName)}
      data-has-tooltip={hasContent || undefined}
      aria-describedby={open ? id : undefined}
      onMouseEnter={startHover}
      onMouseOver={endHoverOverLayer}
      onMouseLeave={endHover}
      onClickCapture={endHoverOnNextFocus}
      onFocus={handleFocus}
      onBlur={() => setFocused(false)}
    >
      {children}
      {open &&
        createPortal(
          <div
            ref={overlayRef}
            id={id}
            role="tooltip"
            className={cx(styles.tooltip, styles[side], className)}
            style={overlayStyle}
            {...overlayProps}
          >
            <Typography type="s-midi" color="inherit" tag="div">
              {content}
            </Typography>
            <span
              className={styles.arrow}
              style={{ [arrowAxis]: `clamp(10px, 50% - ${position.shift}px, 100% - 10px)` }}
            />
          </div>,
          document.body,
        )}
    </span>
  )
}
