import type { CharacterClass, SpotRole } from '@tarnwick/common'
import type { NormalizedPoint } from './location'

/** A spot's class: only a mark, the rules are the same for all. */
export interface SpotTier {
  id: number
  /** One upper-case letter. */
  name: string
  color: string | null
  description: string | null
  position: number
}

/** A party's time on a spot: a booking until it starts, then a running claim. */
export interface SpotClaim {
  id: number
  partyId: number
  partyName: string
  partyIcon: CharacterClass | null
  claimedByNickname: string
  /** Who ended it early. */
  releasedByNickname: string | null
  role: SpotRole
  startedAt: string
  endsAt: string
  confirmedAt: string | null
  /** Taken past a rule by the clan leadership. */
  isOverride: boolean
}

export interface MapSpot {
  id: number
  name: string
  note: string | null
  color: string | null
  tier: SpotTier | null
  /** Null for any type. */
  allowedPartyTypeIds: number[] | null
  /** Other party types are refused rather than warned. */
  requirementStrict: boolean
  /** Null counts as the location's first mirror. */
  mirror: string | null
  points: NormalizedPoint[] | null
  locationId: number | null
  /** May include claims that are over. */
  claims?: SpotClaim[] | null
}

export interface SpotList {
  data: MapSpot[]
  serverTime: string
}

export interface SpotStatsRow {
  spotId: number
  partyId: number | null
  partyName: string
  partyIcon: CharacterClass | null
  farmMinutes: number
  deffMinutes: number
}

export type SpotInput = Pick<MapSpot, 'name' | 'locationId' | 'mirror'>
export type SpotUpdate = Partial<Omit<MapSpot, 'id' | 'tier' | 'locationId' | 'claims'> & { tierId: number | null }>
export type TierUpdate = Partial<Pick<SpotTier, 'name' | 'color' | 'description'>>

export interface BookingInput {
  /** Absent means the server's own now. */
  startsAt?: string
  endsAt: string
  /** Past the rules; for the clan leadership only. */
  force?: boolean
}

export interface ClaimInput extends BookingInput {
  /** Absent means the user's own party. */
  partyId?: number
}

export interface RotationInput extends BookingInput {
  firstPartyId: number
  secondPartyId: number
  swapMinutes: number
}
