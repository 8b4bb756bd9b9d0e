import type { HostEvents, OverlayKind } from '@host/messages'
import { desktopBridge } from './desktopBridge'

const editing = new Set<OverlayKind>()
const listeners = new Set<() => void>()

function record({ kind, enabled }: HostEvents['overlay-edit-mode']): void {
  if (enabled) editing.add(kind)
  else editing.delete(kind)
  for (const listener of listeners) listener()
}

/** What the host last told this window about each overlay's edit mode. */
export const overlayEditModes = {
  /** Call at start-up: an overlay window is told its mode at first paint, before its page has loaded. */
  watch(): void {
    desktopBridge.on('overlay-edit-mode', record)
  },
  isOn: (kind: OverlayKind) => editing.has(kind),
  /** The host stops reporting a kind that the window no longer shows. */
  forget: (kind: OverlayKind) => record({ kind, enabled: false }),
  subscribe(listener: () => void): () => void {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
}
