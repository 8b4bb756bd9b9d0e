/*
 * Names the views of a division and gives each one the window size, opacity and frame that it
 * opens with.
 */
import type { WindowSize } from '@host/messages'
import type { ValueOf } from '@tarnwick/common'

/** The ordinary division page, the clan leadership's matrix, or a party leader's own party. */
export const KmViewKind = { FULL_SCREEN: 'FULL_SCREEN', CL_WINDOW: 'CL_WINDOW', PL_WINDOW: 'PL_WINDOW' } as const
/**
 * Shares its name with the object above, so one import serves as both value and type.
 */
export type KmViewKind = ValueOf<typeof KmViewKind>

interface KmViewPreset {
  size: Required<WindowSize>
  /** Percent. */
  opacity: number
  isWindowOnTop: boolean
  showFrame: boolean
}

/**
 * Common to both small windows; only their sizes differ.
 */
const OVERLAY = { opacity: 50, isWindowOnTop: true, showFrame: false }

export const kmViewPresets: Record<KmViewKind, KmViewPreset> = {
  FULL_SCREEN: { size: { width: 0, height: 0, maximize: true }, opacity: 100, isWindowOnTop: false, showFrame: true },
  PL_WINDOW: { size: { width: 375, height: 180, maximize: false }, ...OVERLAY },
  CL_WINDOW: { size: { width: 700, height: 325, maximize: false }, ...OVERLAY },
}
