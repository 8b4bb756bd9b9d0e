import type { Bounds } from '@host/messages'
import type { OverlayBoundsKind } from '@/store/overlayBounds'
import { isRecord } from '@/utils/validators'

export type Size = Pick<Bounds, 'width' | 'height'>

export const PIP_MIN_SIZE: Size = { width: 256, height: 94 }
/** The share of the screen's width or height that the browser lets one side take. */
export const PIP_MAX_SIDE = 0.8
const PIP_CHROME: Size = { width: 16, height: 42 }

export const withPipChrome = ({ width, height }: Size): Size => ({
  width: width + PIP_CHROME.width,
  height: height + PIP_CHROME.height,
})

export const withoutPipChrome = ({ width, height }: Size): Size => ({
  width: width - PIP_CHROME.width,
  height: height - PIP_CHROME.height,
})

const COMPACT_WINDOW_REQUESTED_SIZE_KEY = 'vokra::compact-window-requested-size'

/**
 * The inner size that this tab last grew the overlay's window to. The page inside loads after that resize, so it is
 * missing from the bounds which that page stores.
 */
export function readRequestedCompactSize(kind: OverlayBoundsKind): Size | undefined {
  try {
    const stored: unknown = JSON.parse(sessionStorage.getItem(COMPACT_WINDOW_REQUESTED_SIZE_KEY) ?? 'null')
    if (!isRecord(stored) || stored.kind !== kind) return undefined
    const { width, height } = stored
    return typeof width === 'number' && typeof height === 'number' ? { width, height } : undefined
  } catch {
    return undefined
  }
}

export function saveRequestedCompactSize(kind: OverlayBoundsKind, size: Size): void {
  try {
    sessionStorage.setItem(COMPACT_WINDOW_REQUESTED_SIZE_KEY, JSON.stringify({ kind, ...size }))
  } catch {
    // The next window opens at its default size and grows again.
  }
}
