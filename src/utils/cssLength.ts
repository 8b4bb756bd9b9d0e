import type { CSSProperties } from 'react'

/** Inline styles that may also set custom properties. */
export type StyleWithVariables = CSSProperties & { [variable: `--${string}`]: string | number | undefined }

/** A number of pixels or a ready length; zero and the empty text mean "not set". */
export function cssLength(length: number | string | undefined): string | undefined {
  if (!length) return undefined
  return typeof length === 'number' ? `${length}px` : length
}
