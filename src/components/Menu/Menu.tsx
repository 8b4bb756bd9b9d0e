import { cloneElement, useEffect, type KeyboardEvent, type ReactNode } from 'react'
import { createPortal } from 'react-dom'
import { keepFromOwner } from '@/components/Layer/layerEvents'
import panelStyles from '@/components/Layer/Panel.module.css'
import { useTriggeredPanel, type TriggeredPanelProps } from '@/components/Layer/useTriggeredPanel'
import { isActivationKey } from '@/utils/activationKeys'
import { cx } from '@/utils/cx'
import { focusSelfOrChild } from '@/utils/focus'
import styles from './Menu.module.css'
import { MenuItem } from './MenuItem'
import { focusFirstItem, moveItemFocus } from './menuKeys'

export interface MenuItemData {
  /** Needed only where two labels of one level can be equal. */
  key?: string | number
  label: string
  startIcon?: ReactNode
  endIcon?: ReactNode
  onClick?: () => void
  disabled?: boolean
  selected?: boolean
  /** The item opens these as a submenu instead of acting. */
  children?: MenuItemData[]
}

export interface MenuProps<Item extends MenuItemData = MenuItemData> extends TriggeredPanelProps {
  /** A function is called only while the menu shows, which spares a long table the work for every row. */
  items: readonly Item[] | (() => readonly Item[])
  header?: ReactNode
  /** Draws the inside of each top-level item; the menu keeps its button, keys and click. */
  renderItem?: (item: Item, index: number) => ReactNode
  itemClassName?: string
  menuClassName?: string
}

export function Menu<Item extends MenuItemData>({
  items,
  header,
  renderItem,
  itemClassName,
  menuClassName,
  ...props
}: MenuProps<Item>) {
  const { children, className } = props
  const { layer, activate, position, boxProps, panelProps, triggerProps } = useTriggeredPanel(props)
  const { ref: boxRef } = boxProps
  const { ref: menuRef } = panelProps

  const takesFocus = layer.isOpen && position.ready
  // Again once the trigger has scrolled into view, since a hidden menu takes no focus.
  useEffect(() => {
    if (takesFocus) focusFirstItem(menuRef.current)
  }, [takesFocus, position.anchorVisible, menuRef])

  if (!children) return null

  // Focus goes back at once, so that Tab, or a dialog the item opens, starts from the trigger and not a dying item.
  function leave() {
    focusSelfOrChild(boxRef.current)
    layer.close()
  }

  function choose({ onClick }: MenuItemData) {
    if (!onClick || layer.isClosing) return
    leave()
    onClick()
  }

  function handleTriggerKey(event: KeyboardEvent<HTMLElement>) {
    if (isActivationKey(event)) {
      event.preventDefault()
      activate()
    }
    children?.props.onKeyDown?.(event)
  }

  function handleMenuKey(event: KeyboardEvent<HTMLElement>) {
    keepFromOwner(event)
    if (event.key === 'Tab') leave()
    else moveItemFocus(event)
  }

  function drawItem(item: MenuItemData): ReactNode {
    const { key, label, startIcon, endIcon, disabled, selected } = item
    return (
      <MenuItem key={key ?? label} {...{ label, startIcon, endIcon, disabled, selected }} onClick={() => choose(item)}>
        {item.children?.length ? item.children.map(drawItem) : undefined}
      </MenuItem>
    )
  }

  const drawCustomItem = (item: Item, index: number) => (
    <button
      key={item.key ?? item.label}
      type="button"
      role="menuitem"
      className={cx(styles.plainItem, itemClassName)}
      disabled={item.disabled}
      onClick={() => choose(item)}
    >
      {renderItem?.(item, index)}
    </button>
  )

  return (
    <div className={cx(panelStyles.box, className)} {...boxProps}>
      {cloneElement(children, {
        ...triggerProps,
        onKeyDown: handleTriggerKey,
        tabIndex: children.props.tabIndex ?? 0,
        role: children.props.role ?? 'button',
        'aria-haspopup': 'menu',
      })}
      {layer.isShown &&
        createPortal(
          <div
            role="menu"
            tabIndex={-1}
            className={cx(
              panelStyles.panel,
              layer.isClosing && panelStyles.closing,
              styles.menu,
              !position.anchorVisible && styles.adrift,
              menuClassName,
            )}
            onKeyDown={handleMenuKey}
            {...panelProps}
          >
            {header && <div className={styles.header}>{header}</div>}
            {(typeof items === 'function' ? items() : items).map(renderItem ? drawCustomItem : drawItem)}
          </div>,
          document.body,
        )}
    </div>
  )
}
