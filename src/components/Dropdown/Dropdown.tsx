/*
 * Ties a single child element to a panel drawn in the document body. The hook receives the props
 * and returns the layer's state with the props for box, trigger and panel; the panel is mounted
 * only while the layer is shown, and takes a closing class on its way out.
 */
import { cloneElement, type ReactNode } from 'react'
import { createPortal } from 'react-dom'
import styles from '@/components/Layer/Panel.module.css'
import { useTriggeredPanel, type TriggeredPanelProps } from '@/components/Layer/useTriggeredPanel'
import { cx } from '@/utils/cx'

export interface DropdownProps extends TriggeredPanelProps {
  content?: ReactNode
  closeOnContentClick?: boolean
  disabled?: boolean
  contentClassName?: string
}

/** A trigger that opens a free-form panel; the content brings its own inner space. */
export function Dropdown({ content, closeOnContentClick, contentClassName, ...props }: DropdownProps) {
  // Read from `props` rather than split off, because the hook needs them too.
  const { children, className, trigger } = props
  const { layer, boxProps, panelProps, triggerProps } = useTriggeredPanel({
    ...props,
    returnFocus: trigger !== 'hover',
  })
  // This must stay below the hook, and above `cloneElement`, which throws without an element.
  if (!children) return null

  // With a hover trigger the child is rendered untouched. Otherwise the trigger props are merged
  // over its own, so the child has to pass them on to its element.
  return (
    <div className={cx(styles.box, className)} {...boxProps}>
      {trigger === 'hover' ? children : cloneElement(children, { ...triggerProps, 'aria-haspopup': true })}
      {layer.isShown &&
        createPortal(
          <div
            className={cx(styles.panel, layer.isClosing && styles.closing, contentClassName)}
            onClick={closeOnContentClick ? layer.close : undefined}
            {...panelProps}
          >
            {content}
          </div>,
          document.body,
        )}
    </div>
  )
}
