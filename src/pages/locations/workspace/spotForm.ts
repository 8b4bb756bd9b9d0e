/*
 * Converts between a stored spot and the values its form edits. Type ids are strings in the form
 * and numbers in the update, and a mirror that is no longer listed is replaced by the first one.
 */
import type { MapSpot, SpotUpdate } from '@/api/records/spot'
import { toTierId, toTierValue } from '../booking/options'
import { mirrorOf } from './spotList'

export interface SpotFormValues {
  name: string
  note: string
  color: string | null
  tier: string
  typeIds: string[]
  isStrict: boolean
  mirror: string | null
}

export const toSpotFormValues = (spot: MapSpot | undefined, mirrors: readonly string[]): SpotFormValues => ({
  name: spot?.name ?? '',
  note: spot?.note ?? '',
  color: spot?.color ?? null,
  tier: toTierValue(spot?.tier),
  typeIds: (spot?.allowedPartyTypeIds ?? []).map(String),
  isStrict: spot?.requirementStrict ?? false,
  mirror: mirrorOf({ mirror: spot?.mirror ?? null }, mirrors),
})

export function toSpotUpdate({ name, note, color, tier, typeIds, isStrict, mirror }: SpotFormValues): SpotUpdate {
  // Without types the list goes out as null and strictness as false, whatever the switch last
  // held: ['3', '7'] becomes [3, 7], and [] becomes null.
  const hasTypes = typeIds.length > 0
  return {
    name: name.trim(),
    note: note.trim() || null,
    color,
    tierId: toTierId(tier),
    allowedPartyTypeIds: hasTypes ? typeIds.map(Number) : null,
    requirementStrict: hasTypes && isStrict,
    mirror,
  }
}
