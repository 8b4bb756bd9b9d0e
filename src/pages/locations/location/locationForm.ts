/*
 * Converts a location between its record and its form: missing values become blanks for the
 * fields, and blanks become null again for saving.
 */
import type { MapLocation } from '@/api/records/location'
import { parseMirrors, toLevel } from './locationRules'

export interface LocationFormValues {
  name: string
  note: string
  levelMin: number | undefined
  levelMax: number | undefined
  mirrors: string
  /** The card picture: one file at most. */
  files: File[]
}

export const toLocationFormValues = (location: MapLocation | undefined): LocationFormValues => ({
  name: location?.name ?? '',
  note: location?.note ?? '',
  levelMin: location?.levelMin ?? undefined,
  levelMax: location?.levelMax ?? undefined,
  mirrors: location?.mirrors.join(', ') ?? '',
  files: [],
})

/**
 * Compares the levels as they would be saved, after rounding and clamping. So 150 and 120 both
 * count as 99 and are not reversed, and an empty level never is.
 */
export function areLevelsReversed(values: Pick<LocationFormValues, 'levelMin' | 'levelMax'>): boolean {
  const [min, max] = [toLevel(values.levelMin), toLevel(values.levelMax)]
  return min !== null && max !== null && min > max
}

export const toLocationInput = ({ name, note, levelMin, levelMax }: LocationFormValues) => ({
  name: name.trim(),
  note: note.trim() || null,
  levelMin: toLevel(levelMin),
  levelMax: toLevel(levelMax),
})

export const toLocationUpdate = (values: LocationFormValues) => ({
  ...toLocationInput(values),
  mirrors: parseMirrors(values.mirrors),
})
