import type { OverlayKind } from '@host/messages'
import { useEffect, useSyncExternalStore } from 'react'
import { desktopBridge } from '@/store/desktopBridge'
import { overlayEditModes } from '@/store/overlayEditModes'

/**
 * Whether the overlay takes the mouse instead of letting it through to the game. Always false in a browser.
 * An overlay shown in the main window declares so, which makes that window click-through while it lasts.
 */
export function useOverlayEditMode(kind: OverlayKind, hostedByMainWindow = false): boolean {
  useEffect(() => {
    if (!hostedByMainWindow || kind === 'general') return
    desktopBridge.setMainOverlayKind(kind)
    return () => {
      desktopBridge.setMainOverlayKind(null)
      overlayEditModes.forget(kind)
    }
  }, [kind, hostedByMainWindow])

  return useSyncExternalStore(overlayEditModes.subscribe, () => overlayEditModes.isOn(kind))
}
