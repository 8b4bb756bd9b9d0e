/*
 * Draws an overlay's title bar: an optional back button, the title, and a place at the end that
 * depends on edit mode. There it shows either the controls passed as children or the shortcut for
 * this kind of overlay.
 */
import type { OverlayKind } from '@host/messages'
import { useState, type ReactNode } from 'react'
import { OverlayBackButton } from '@/components/OverlayBackButton/OverlayBackButton'
import { isDesktopApp } from '@/store/desktopBridge'
import { getOverlayEditShortcuts } from '@/store/shortcuts'
import { cx } from '@/utils/cx'
import styles from './overlay.module.css'

interface OverlayTitleBarProps {
  kind: OverlayKind
  title: string
  editMode: boolean
  onBack?: () => void
  /** The controls of edit mode. Outside it their place shows the shortcut that turns it on. */
  children: ReactNode
}

export function OverlayTitleBar({ kind, title, editMode, onBack, children }: OverlayTitleBarProps) {
  // The initializer runs once, on mount, so a shortcut changed later shows up when the title bar
  // is mounted again.
  const [editShortcut] = useState(() => getOverlayEditShortcuts()[kind])
  // The bar acts as a drag handle in the desktop app, and there just in edit mode. If no shortcut
  // is set, the end of the bar stays empty outside edit mode.
  return (
    <header className={cx(styles.titleBar, editMode && isDesktopApp() && styles.dragHandle)}>
      {onBack && (
        <div className={styles.controls}>
          <OverlayBackButton onClick={onBack} />
        </div>
      )}
      <h1 className={cx(styles.caption, styles.title, onBack && styles.centred)}>{title}</h1>
      <div className={styles.controls}>
        {editMode ? children : editShortcut && <kbd className={styles.editShortcut}>{editShortcut}</kbd>}
      </div>
    </header>
  )
}
