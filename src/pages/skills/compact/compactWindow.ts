import type { OverlayBoundsKind } from '@/store/overlayBounds'

export const COMPACT_WINDOW_NAME = 'compact-window'

export interface CompactChoice {
  label: string
  icon: 'clan' | 'party'
  /** A route path with its query. */
  hashRoute: string
  height: number
}

export interface CompactWindowOptions {
  /** Used when no width is stored for `boundsKind`. */
  width: number
  boundsKind: OverlayBoundsKind
  /** Takes the height from the first choice even when one is stored. */
  fitHeight?: boolean
  title: string
  choiceTitle: string
  /** The first is the default. */
  choices: readonly CompactChoice[]
}

export type OfferedChoice = Omit<CompactChoice, 'hashRoute'> & { url: string }

/** What a compact window is asked to show, by this page or by another. */
export interface CompactOffer {
  title: string
  choices: OfferedChoice[]
}

export const compactRouteUrl = (hashRoute: string) => `${location.origin}${location.pathname}#${hashRoute}`

/** Picture-in-picture shows the page in a frame; the pop-up is known by its name. */
export const isCompactWindow = () => window.self !== window.top || window.name === COMPACT_WINDOW_NAME
