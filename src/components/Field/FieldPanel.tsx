import type { ComponentProps, MouseEvent } from 'react'
import { createPortal } from 'react-dom'
import { cycleTab, layerBoundary } from '@/components/Layer/layerEvents'
import { useAnchoredOverlay } from '@/hooks/useAnchoredOverlay'
import { cx } from '@/utils/cx'
import styles from './FieldPanel.module.css'
import { useOwnRef } from './useOwnRef'

type Anchoring = Omit<Parameters<typeof useAnchoredOverlay>[0], 'open' | 'overlayRef' | 'dismissable'>

interface FieldPanelProps extends ComponentProps<'div'> {
  anchoring: Anchoring
  closing?: boolean
}

// Off screen rather than hidden, so that it can take the focus before it has been placed.
const OFF_SCREEN = -9999

/** The layer that a field opens. Draw it only while it is open or closing. */
export function FieldPanel({ anchoring, closing = false, className, ref, ...rest }: FieldPanelProps) {
  const overlayRef = useOwnRef(ref)
  const { position, overlayProps } = useAnchoredOverlay({
    returnFocus: false,
    ...anchoring,
    open: true,
    overlayRef,
    dismissable: !closing,
  })

  return createPortal(
    <div
      {...rest}
      {...overlayProps}
      {...layerBoundary}
      ref={overlayRef}
      inert={closing}
      className={cx(
        styles.panel,
        position.placement.startsWith('top') && styles.above,
        position.ready && (closing ? styles.closing : styles.placed),
        className,
      )}
      style={{ top: position.ready ? position.top : OFF_SCREEN, left: position.left, width: position.width }}
      onMouseDown={keepFocus}
      onKeyDownCapture={rest.role === 'dialog' ? cycleTab : undefined}
    />,
    document.body,
  )
}

/** A press moves the focus only to a control that can use it; a press on anything else would drop it on the body. */
function keepFocus(event: MouseEvent) {
  if (event.target instanceof Element && !event.target.closest('input, [role="slider"]')) event.preventDefault()
}
