import type { OverlayKind } from '@host/messages'
import { useEffect, useState } from 'react'
import { desktopBridge } from '@/store/desktopBridge'

/**
 * Whether the overlay takes the mouse instead of letting it through to the game. Always false in a browser.
 * An overlay shown in the main window declares so, which makes that window click-through while it lasts.
 */
export function useOverlayEditMode(kind: OverlayKind, hostedByMainWindow = false): boolean {
  const [editMode, setEditMode] = useState(false)

  useEffect(() => {
    const isHosted = hostedByMainWindow && kind !== 'general'
    // A new listener is given the last report at once. In the main window that one dates from an earlier visit.
    let isCurrent = !isHosted
    const stopListening = desktopBridge.on('overlay-edit-mode', (mode) => {
      if (isCurrent && mode.kind === kind) setEditMode(mode.enabled)
    })
    if (!isHosted) return stopListening

    isCurrent = true
    desktopBridge.setMainOverlayKind(kind)
    return () => {
      stopListening()
      desktopBridge.setMainOverlayKind(null)
    }
  }, [kind, hostedByMainWindow])

  return editMode
}
