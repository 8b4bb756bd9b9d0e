import type { MapLocation } from '@/api/records/location'

export const LEVEL_BOUNDS = { min: 1, max: 99 }
const MAX_MIRRORS = 6

export function parseMirrors(text: string): string[] {
  const names = text.split(',').map((name) => name.trim())
  return [...new Set(names.filter(Boolean))].slice(0, MAX_MIRRORS)
}

/** A location that names no level suits none. */
export function suitsLevel({ levelMin, levelMax }: Pick<MapLocation, 'levelMin' | 'levelMax'>, level: number): boolean {
  if (levelMin == null && levelMax == null) return false
  return (levelMin ?? 0) <= level && level <= (levelMax ?? Infinity)
}

/** A number field applies its bounds only when it is left, and Enter submits without leaving it. */
export function toLevel(typed: number | null | undefined): number | null {
  return typed == null ? null : Math.min(Math.max(Math.round(typed), LEVEL_BOUNDS.min), LEVEL_BOUNDS.max)
}
