/*
 * Draws the frame around a page: sidebar, top bar, progress bar, page content and bottom bar. The
 * mobile state decides whether the sidebar can collapse or instead opens as a menu over a
 * backdrop. That menu's state lives in `useMobileMenu`, and a choice in either bar closes it
 * before the caller's handler runs. Focus follows the menu through two refs: into it on opening,
 * back to its button on closing.
 */
import { useCallback, useEffect, useRef, type ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Sidebar } from '@/components/Sidebar/Sidebar'
import type { SidebarHeader, SidebarItem, SidebarSection } from '@/components/Sidebar/types'
import { useIsLayoutHidden } from '@/hooks/useIsLayoutHidden'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import { cx } from '@/utils/cx'
import { focusSelfOrChild, hasFocusMovedOn } from '@/utils/focus'
import { MobileNav } from './MobileNav'
import { Topbar } from './Topbar'
import type { MobileNavItem } from './types'
import { useMobileMenu, useSidebarCollapse } from './useFrameState'
import styles from './Layout.module.css'

interface LayoutProps {
  /** The top bar's left slot. */
  logo?: ReactNode
  topbarActions?: ReactNode
  stickyTopbar?: boolean
  /**
   * Left out, no sidebar is drawn at all; an empty array still draws one.
   */
  sidebarSections?: SidebarSection[]
  /**
   * On mobile its logo becomes the button that opens the menu. A header without a logo leaves no
   * such button there.
   */
  sidebarHeader?: SidebarHeader
  /**
   * Marks the current entry in the sidebar and in the bottom bar alike, so both lists have to use
   * the same ids.
   */
  sidebarActiveId?: string
  onSidebarItemClick?: (item: SidebarItem) => void
  sidebarUserRole?: string
  mobileNavItems?: MobileNavItem[]
  onMobileNavItemClick?: (item: MobileNavItem) => void
  isNavigating?: boolean
  /**
   * Only a starting value, kept in state from then on. A medium-wide screen starts collapsed even
   * when this is false.
   */
  defaultCollapsed?: boolean
  children?: ReactNode
  className?: string
}

/**
 * One shared array. A new `[]` as the default would be a changed prop at every render and defeat
 * the memo on `MobileNav`.
 */
const NO_ITEMS: MobileNavItem[] = []

export function Layout({
  logo,
  topbarActions,
  stickyTopbar = true,
  sidebarSections,
  sidebarHeader,
  sidebarActiveId,
  onSidebarItemClick,
  sidebarUserRole,
  mobileNavItems = NO_ITEMS,
  onMobileNavItemClick,
  isNavigating = false,
  defaultCollapsed = false,
  children,
  className,
}: LayoutProps) {
  const { t } = useTranslation()
  const isHidden = useIsLayoutHidden()
  const isMobile = useIsMobileLayout()
  const [collapsed, setCollapsed] = useSidebarCollapse(defaultCollapsed)
  const { isOpen: isMenuOpen, close: closeMenu, toggle: toggleMenu } = useMobileMenu(isMobile)
  const menuRef = useRef<HTMLElement>(null)
  const menuButtonRef = useRef<HTMLButtonElement>(null)

  useEffect(() => {
    if (!isMenuOpen) return
    // Both elements are taken now for the cleanup: by then the refs can be empty, as when a wider
    // window removes the menu button.
    const menu = menuRef.current
    const menuButton = menuButtonRef.current
    focusSelfOrChild(menu)
    // A menu left scrolled would hide the keyboard's focus. Touch shows none, and finds the menu as it was left.
    menu?.querySelector(':focus-visible')?.scrollIntoView({ block: 'nearest' })
    return () => {
      // Runs on closing and on unmounting. The focus goes back to the button only if the user has
      // not already taken it elsewhere.
      if (!hasFocusMovedOn(menu)) focusSelfOrChild(menuButton)
    }
  }, [isMenuOpen])

  function chooseSidebarItem(item: SidebarItem) {
    closeMenu()
    onSidebarItemClick?.(item)
  }

  // Kept stable for the memo on `MobileNav`. `closeMenu` does not change, so only a new handler
  // from the caller makes a new function.
  const chooseMobileItem = useCallback(
    (item: MobileNavItem) => {
      closeMenu()
      onMobileNavItemClick?.(item)
    },
    [closeMenu, onMobileNavItemClick],
  )

  const leftSlot =
    isMobile && sidebarHeader?.logo ? (
      <>
        <button
          ref={menuButtonRef}
          type="button"
          className={styles.menuButton}
          aria-label={t('sidebar.menu')}
          aria-expanded={isMenuOpen}
          onClick={toggleMenu}
        >
          {sidebarHeader.logo}
        </button>
        {logo}
      </>
    ) : (
      logo
    )

  return (
    <div className={cx(styles.layout, isMobile && styles.mobile, isHidden && styles.frameless, className)}>
      {sidebarSections && (
        <Sidebar
          ref={menuRef}
          className={cx(styles.sidebar, isMenuOpen && styles.sidebarOpen)}
          sections={sidebarSections}
          header={sidebarHeader}
          activeId={sidebarActiveId}
          userRole={sidebarUserRole}
          collapsed={collapsed && !isMobile}
          collapsible={!isMobile}
          onCollapseChange={setCollapsed}
          onItemClick={chooseSidebarItem}
        />
      )}
      {isMenuOpen && (
        <button type="button" className={styles.backdrop} aria-label={t('common.actions.close')} onClick={closeMenu} />
      )}
      <div className={cx(styles.body, !stickyTopbar && styles.scrollsWhole)}>
        <Topbar className={styles.topbar} logo={leftSlot} actions={topbarActions} sticky={stickyTopbar} />
        {isNavigating && (
          <div className={styles.progress} role="progressbar" aria-label={t('common.a11y.loading_page')} />
        )}
        <main className={styles.page}>{children}</main>
      </div>
      {!isHidden && (
        <MobileNav
          items={mobileNavItems}
          activeId={sidebarActiveId}
          isMenuOpen={isMenuOpen}
          onItemClick={chooseMobileItem}
        />
      )}
    </div>
  )
}
