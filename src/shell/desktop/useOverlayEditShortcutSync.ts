import { useEffect } from 'react'
import { desktopBridge, isDesktopApp } from '@/store/desktopBridge'
import { getOverlayEditShortcuts, SHORTCUTS_CHANGED_EVENTS } from '@/store/shortcuts'

const register = () => desktopBridge.registerOverlayEditShortcuts(getOverlayEditShortcuts())

/** Keeps the host's shortcuts for the overlays' edit modes equal to the stored ones. */
export function useOverlayEditShortcutSync() {
  useEffect(() => {
    if (!isDesktopApp()) return
    register()
    window.addEventListener(SHORTCUTS_CHANGED_EVENTS.overlayEdit, register)
    return () => window.removeEventListener(SHORTCUTS_CHANGED_EVENTS.overlayEdit, register)
  }, [])
}
