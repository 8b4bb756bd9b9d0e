/*
 * Wraps a control in a holder and shows a panel in a portal under `document.body` when the holder
 * is clicked. `useLayerState` keeps the open state, and `useAnchoredOverlay` places the panel
 * beside the holder and reports when it should close. The panel is drawn while `isShown` is true,
 * which includes the closing phase, so its closing style can be seen before it leaves the page.
 */
import { useEffect, useId, useRef, type MouseEvent, type ReactNode } from 'react'
import { createPortal } from 'react-dom'
import { CloseButton } from '@/components/IconButton/CloseButton'
import { cycleTab, keepFromOwner, layerBoundary } from '@/components/Layer/layerEvents'
import { useLayerState } from '@/components/Layer/useLayerState'
import { Typography } from '@/components/Typography/Typography'
import { useAnchoredOverlay, type Placement } from '@/hooks/useAnchoredOverlay'
import { cx } from '@/utils/cx'
import { focusSelfOrChild } from '@/utils/focus'
import styles from './Popover.module.css'

export interface PopoverProps {
  content: ReactNode
  /** Adds a header with a close button. */
  title?: string
  /** Names a panel that has no title. */
  'aria-label'?: string
  placement?: Placement
  offset?: number
  className?: string
  fullWidth?: boolean
  open?: boolean
  onOpenChange?: (open: boolean) => void
  children: ReactNode
}

/**
 * The first match inside the holder gets the ARIA attributes. A child that contains none of these
 * is left without them.
 */
const TRIGGER = 'button, a[href], [role="button"], [role="combobox"]'
/**
 * Used as `top` until the position is ready, so the panel is never seen in a wrong place first.
 */
const OFF_SCREEN = -9999

export function Popover({
  content,
  title,
  'aria-label': label,
  placement = 'bottom',
  offset = 8,
  className,
  fullWidth,
  open,
  onOpenChange,
  children,
}: PopoverProps) {
  const panelId = useId()
  const titleId = useId()
  const anchorRef = useRef<HTMLDivElement>(null)
  const overlayRef = useRef<HTMLDivElement>(null)
  const layer = useLayerState({ open, onOpenChange })
  const { isShown } = layer
  // Placement follows `isShown` but dismissal follows `isOpen`: a panel that is already closing
  // keeps its place and is not dismissed again.
  const { position, overlayProps } = useAnchoredOverlay({
    open: isShown,
    anchorRef,
    overlayRef,
    placement,
    offset,
    dismissable: layer.isOpen,
    onClose: layer.close,
  })

  // Screen readers ignore these on a plain holder, so they go on the control inside it, whatever component drew that.
  useEffect(() => {
    // The effect has no dependency list because any render may bring a different control, so the
    // attributes are written afresh each time. `aria-controls` is removed when the panel is not
    // shown, as its id would then point to nothing.
    const trigger = anchorRef.current?.querySelector(TRIGGER)
    if (!trigger) return
    trigger.setAttribute('aria-haspopup', 'dialog')
    trigger.setAttribute('aria-expanded', String(isShown))
    if (isShown) trigger.setAttribute('aria-controls', panelId)
    else trigger.removeAttribute('aria-controls')
  })

  function handleTriggerClick(event: MouseEvent) {
    keepFromOwner(event)
    layer.toggle()
    // Enter or Space on a button produces a click with `detail` 0, while a mouse click counts from
    // 1.
    const isFromKeyboard = event.detail === 0
    // `layer.isOpen` still has its value from before the toggle, so false means that the panel is
    // now opening. It is not in the document yet, hence the wait for the next frame before focus
    // moves into it.
    if (isFromKeyboard && !layer.isOpen) requestAnimationFrame(() => focusSelfOrChild(overlayRef.current))
  }

  return (
    <>
      <div
        ref={anchorRef}
        role="presentation"
        className={cx(styles.holder, fullWidth && styles.fullWidth)}
        onClick={handleTriggerClick}
        onKeyDown={layerBoundary.onKeyDown}
      >
        {children}
      </div>
      {isShown &&
        createPortal(
          <div
            ref={overlayRef}
            id={panelId}
            role="dialog"
            tabIndex={-1}
            aria-label={label}
            aria-labelledby={title ? titleId : undefined}
            className={cx(styles.panel, layer.isClosing && styles.closing, className)}
            // Parked off screen rather than hidden, so that an `autoFocus` field inside can take focus.
            style={{ top: position.ready ? position.top : OFF_SCREEN, left: position.left }}
            {...overlayProps}
            {...layerBoundary}
            onKeyDownCapture={cycleTab}
          >
            {title && (
              <div className={styles.header}>
                <Typography id={titleId} type="m-strong">
                  {title}
                </Typography>
                <CloseButton className={styles.close} onClick={layer.close} />
              </div>
            )}
            {typeof content === 'string' ? (
              <Typography type="s-body" color="secondary" tag="p">
                {content}
              </Typography>
            ) : (
              content
            )}
          </div>,
          document.body,
        )}
    </>
  )
}
