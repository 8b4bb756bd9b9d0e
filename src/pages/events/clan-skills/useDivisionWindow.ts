import { useEffect } from 'react'
import { KmViewKind, kmViewPresets } from '@/pages/skills/km/kmViews'
import { desktopBridge } from '@/store/desktopBridge'
import { getOverlayWindowBounds } from '@/store/overlayBounds'
import { getKmWindowSettings } from '@/store/overlaySettings'

const PARTY_WINDOW_DELAY_MS = 150

const overlayOpacity = (view: KmViewKind) => getKmWindowSettings()?.opacity ?? kmViewPresets[view].opacity

function applyDivisionWindowMode(view: KmViewKind): void {
  const preset = kmViewPresets[view]
  const isCompact = view !== KmViewKind.FULL_SCREEN
  const { x, y, width, height } = (isCompact && getOverlayWindowBounds('clan')) || {}

  desktopBridge.setWindowSize(width && height ? { width, height, maximize: false } : preset.size)
  if (x !== undefined && y !== undefined) desktopBridge.setWindowPosition({ x, y })
  desktopBridge.setWindowFrame(preset.showFrame)
  desktopBridge.setWindowOpacity(isCompact ? overlayOpacity(view) : preset.opacity)
  desktopBridge.setWindowOnTop(preset.isWindowOnTop)
}

/** Keeps the main window in the shape of the view, with the party's own overlay beside it when asked for. */
export function useDivisionWindow(view: KmViewKind, withPartyWindow: boolean): void {
  const isCompact = view !== KmViewKind.FULL_SCREEN

  useEffect(() => applyDivisionWindowMode(KmViewKind.FULL_SCREEN), [])

  // Undone by the clean-up, because the page can also go away under the overlay, as when the session expires.
  useEffect(() => {
    if (!isCompact) return
    applyDivisionWindowMode(view)
    return () => applyDivisionWindowMode(KmViewKind.FULL_SCREEN)
  }, [isCompact, view])

  useEffect(() => {
    if (!isCompact || !withPartyWindow) return
    const timer = setTimeout(() => {
      desktopBridge.openPartySkillsWindow({ opacity: overlayOpacity(view) / 100, ...getOverlayWindowBounds('party') })
    }, PARTY_WINDOW_DELAY_MS)
    return () => {
      clearTimeout(timer)
      desktopBridge.closePartySkillsWindow()
    }
  }, [isCompact, view, withPartyWindow])
}
