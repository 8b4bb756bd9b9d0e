import { useRef, type HTMLAttributes, type MouseEvent, type ReactElement } from 'react'
import { useAnchoredOverlay } from '@/hooks/useAnchoredOverlay'
import { layerBoundary } from './layerEvents'
import { useLayerState } from './useLayerState'

export type TriggerElement = ReactElement<HTMLAttributes<HTMLElement>>

export interface TriggeredPanelProps {
  /** The trigger. It must pass the properties it is given on to its element. */
  children?: TriggerElement
  position?: 'bottom-start' | 'bottom-end' | 'top-start' | 'top-end'
  trigger?: 'click' | 'hover'
  offset?: number
  /** Class of the box around the trigger. */
  className?: string
}

interface Options extends TriggeredPanelProps {
  disabled?: boolean
  returnFocus?: boolean
}

/** How a menu or a drop-down panel opens from its trigger, by click or by hover, and where it stands. */
export function useTriggeredPanel({
  children,
  position: placement,
  trigger = 'click',
  offset,
  disabled = false,
  returnFocus,
}: Options) {
  const anchorRef = useRef<HTMLDivElement>(null)
  const overlayRef = useRef<HTMLDivElement>(null)
  const layer = useLayerState(disabled || !children ? { open: false } : {})
  const overlay = useAnchoredOverlay({
    open: layer.isShown,
    anchorRef,
    overlayRef,
    placement,
    offset,
    dismissable: layer.isOpen,
    onClose: layer.close,
    returnFocus,
  })

  // In hover mode the pointer has opened the panel already; the press is for fingers and keyboards.
  const activate = trigger === 'hover' ? layer.open : layer.toggle
  // The panel is the box's child in React, so these two also cover entering and leaving it.
  const hoverProps = trigger === 'hover' && { onMouseEnter: layer.open, onMouseLeave: layer.closeSoon }

  return {
    layer,
    activate,
    position: overlay.position,
    boxProps: { ref: anchorRef, ...layerBoundary, ...hoverProps },
    panelProps: { ref: overlayRef, style: overlay.overlayStyle, ...overlay.overlayProps },
    triggerProps: {
      'aria-expanded': layer.isOpen,
      onClick: (event: MouseEvent<HTMLElement>) => {
        children?.props.onClick?.(event)
        activate()
      },
    },
  }
}
