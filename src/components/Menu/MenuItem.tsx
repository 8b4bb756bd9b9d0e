/*
 * Draws one menu entry as a button and, when it has children, a submenu anchored to its right.
 * `openedBy` is the state that the mouse, click and key handlers share: it tells whether the
 * submenu is open and whether focus should move into it. The submenu is portalled to the body but
 * stays a React child of the entry, so the pointer being over it still counts as being over the
 * entry.
 */
import { useEffect, useRef, useState, type KeyboardEvent, type ReactNode } from 'react'
import { createPortal } from 'react-dom'
import { IconChevron } from '@/components/icons/IconChevron'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { keepFromOwner } from '@/components/Layer/layerEvents'
import panelStyles from '@/components/Layer/Panel.module.css'
import { Typography } from '@/components/Typography/Typography'
import { useAnchoredOverlay } from '@/hooks/useAnchoredOverlay'
import { useTimer } from '@/hooks/useTimer'
import { isActivationKey } from '@/utils/activationKeys'
import { cx } from '@/utils/cx'
import styles from './Menu.module.css'
import { focusFirstItem, moveItemFocus } from './menuKeys'

export interface MenuItemProps {
  label: string
  startIcon?: ReactNode
  endIcon?: ReactNode
  onClick?: () => void
  disabled?: boolean
  selected?: boolean
  /** Forces a look without changing the behaviour. */
  dataState?: 'default' | 'hover' | 'active' | 'disabled'
  className?: string
  /** The items of its submenu. */
  children?: ReactNode
}

/**
 * Time for the pointer to cross a gap between the entry and its submenu; coming back within it
 * cancels the closing.
 */
const SUBMENU_GRACE_MS = 100

export function MenuItem({
  label,
  startIcon,
  endIcon,
  onClick,
  disabled,
  selected,
  dataState,
  className,
  children,
}: MenuItemProps) {
  const buttonRef = useRef<HTMLButtonElement>(null)
  const submenuRef = useRef<HTMLDivElement>(null)
  const closeTimer = useTimer()
  const [openedBy, setOpenedBy] = useState<'hover' | 'click' | 'key' | null>(null)
  const hasSubmenu = Boolean(children)
  // Derived, so an entry that becomes disabled or loses its children shows no submenu, whatever
  // `openedBy` still holds.
  const open = hasSubmenu && !disabled && openedBy !== null
  const closeSubmenu = () => setOpenedBy(null)

  const { position, overlayProps, overlayStyle } = useAnchoredOverlay({
    open,
    anchorRef: buttonRef,
    overlayRef: submenuRef,
    placement: 'right-start',
    closeOnEscape: false,
    onClose: closeSubmenu,
  })

  // Hover and click leave the focus where it is. After a key, the move waits until the submenu has
  // been placed.
  const takesFocus = openedBy === 'key' && position.ready
  useEffect(() => {
    if (takesFocus) focusFirstItem(submenuRef.current)
  }, [takesFocus])

  // From null or 'hover' a click leads to 'click', so the submenu stays open; from 'click' or
  // 'key' it leads to null and shuts it.
  function handleClick() {
    if (!hasSubmenu) onClick?.()
    // Every click, a tap too, comes after a hover; it must not shut what that hover has only just opened.
    else setOpenedBy(openedBy === null || openedBy === 'hover' ? 'click' : null)
  }

  function handleKey(event: KeyboardEvent) {
    if (!hasSubmenu || !(event.key === 'ArrowRight' || isActivationKey(event))) return
    // Keeps Enter from also clicking the button, since that click would find 'key' and shut the
    // submenu again.
    event.preventDefault()
    setOpenedBy('key')
    // Serves a submenu that is already open, such as one opened by hover. For a closed one the ref
    // is still null and this does nothing; the effect above moves the focus once it is placed.
    focusFirstItem(submenuRef.current)
  }

  function handleSubmenuKey(event: KeyboardEvent<HTMLElement>) {
    keepFromOwner(event)
    if (event.key !== 'ArrowLeft') return moveItemFocus(event)
    event.preventDefault()
    // Focus leaves before the submenu is removed, or it would be lost together with the focused
    // item.
    buttonRef.current?.focus()
    closeSubmenu()
  }

  const hoverProps = hasSubmenu && {
    onMouseEnter: () => {
      closeTimer.cancel()
      // Keeps 'click' or 'key' when the pointer enters, so that a hover does not overwrite how the
      // submenu was opened.
      setOpenedBy((current) => current ?? 'hover')
    },
    // Applies however the submenu was opened, by click or key too.
    onMouseLeave: () => closeTimer.start(closeSubmenu, SUBMENU_GRACE_MS),
  }

  return (
    <div role="none" {...hoverProps}>
      <button
        ref={buttonRef}
        type="button"
        role="menuitem"
        disabled={disabled}
        data-state={dataState}
        aria-current={selected || undefined}
        aria-haspopup={hasSubmenu ? 'menu' : undefined}
        aria-expanded={hasSubmenu ? open : undefined}
        className={cx(styles.item, selected && styles.selected, className)}
        onClick={handleClick}
        onKeyDown={handleKey}
      >
        <IconWrapper icon={startIcon} className={styles.icon} aria-hidden />
        <Typography type="s-body" color="inherit" truncate className={styles.label}>
          {label}
        </Typography>
        <IconWrapper
          icon={hasSubmenu ? <IconChevron direction="right" /> : endIcon}
          className={cx(styles.icon, hasSubmenu && styles.chevron)}
          aria-hidden
        />
      </button>
      {open &&
        createPortal(
          <div
            ref={submenuRef}
            role="menu"
            aria-label={label}
            tabIndex={-1}
            className={cx(panelStyles.panel, styles.menu, styles.submenu)}
            style={overlayStyle}
            onKeyDown={handleSubmenuKey}
            {...overlayProps}
          >
            {children}
          </div>,
          document.body,
        )}
    </div>
  )
}
