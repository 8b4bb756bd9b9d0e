/*
 * Runtime checks for values that come from markup or stored JSON, where the types promise nothing.
 */
import {
  GUIDE_ALIGNMENTS,
  GUIDE_CALLOUT_KINDS,
  isValidGuideIconSize,
  YOUTUBE_ID_PATTERN,
  type GuideAlignment,
  type GuideCalloutKind,
} from '@tarnwick/common'

export const DEFAULT_ICON_SIZE = 20

export const isCalloutKind = (value: unknown): value is GuideCalloutKind =>
  GUIDE_CALLOUT_KINDS.some((kind) => kind === value)

export const isGuideAlignment = (value: unknown): value is GuideAlignment =>
  GUIDE_ALIGNMENTS.some((alignment) => alignment === value)

export const isYoutubeId = (value: unknown): value is string =>
  typeof value === 'string' && new RegExp(YOUTUBE_ID_PATTERN).test(value)

/**
 * Converts first, because a data attribute arrives as text: '20' becomes the number 20. Whatever
 * `isValidGuideIconSize` turns down becomes the default.
 */
export function normalizeGuideIconSize(value: unknown): number {
  const size = Number(value)
  return isValidGuideIconSize(size) ? size : DEFAULT_ICON_SIZE
}
