import type { Bounds, OverlayKind } from '@host/messages'
import { isRecord } from '@/utils/validators'
import { readEntry, writeEntry } from './storage'
import { STORAGE_KEYS } from './storageKeys'

/** "partyInPlace" is the party skills panel inside the main window. */
export type OverlayBoundsKind = OverlayKind | 'partyInPlace'

function numbersOf<Field extends keyof Bounds>(source: unknown, fields: Field[]): Partial<Pick<Bounds, Field>> {
  const numbers: Partial<Pick<Bounds, Field>> = {}
  for (const field of fields) {
    const value = isRecord(source) ? source[field] : undefined
    if (typeof value === 'number') numbers[field] = value
  }
  return numbers
}

const boundsOf = (source: unknown) => numbersOf(source, ['x', 'y', 'width', 'height'])

export function getOverlayWindowBounds(kind: OverlayBoundsKind): Partial<Bounds> | undefined {
  const stored = readEntry(STORAGE_KEYS.OVERLAY_WINDOW_SIZES, kind)
  return isRecord(stored) ? boundsOf(stored) : undefined
}

/** Holds no undefined fields, so it can be spread over a window's default size. */
export function getOverlayWindowSize(kind: OverlayBoundsKind): { width?: number; height?: number } {
  return numbersOf(getOverlayWindowBounds(kind), ['width', 'height'])
}

export function saveOverlayWindowBounds(kind: OverlayBoundsKind, bounds: Partial<Bounds>): void {
  writeEntry(STORAGE_KEYS.OVERLAY_WINDOW_SIZES, kind, boundsOf(bounds))
}

/** A browser's compact window reports its size and its position apart. */
export function mergeOverlayWindowBounds(kind: OverlayBoundsKind, part: Partial<Bounds>): void {
  saveOverlayWindowBounds(kind, { ...getOverlayWindowBounds(kind), ...boundsOf(part) })
}
