import type { SpotRuleCode } from '@tarnwick/common'
import type { Party, PartyType } from '@/api/records/party'
import type { ClaimInput, MapSpot, RotationInput } from '@/api/records/spot'

export type Booking = ClaimInput | RotationInput

/** A booking that the server refused, and the rule that it breaks. */
export interface RuleViolation {
  code: SpotRuleCode
  booking: Booking
}

export interface BookingRights {
  /** The clan leadership: books for any party and manages every claim. */
  canClaimAny: boolean
  /** The party that the user leads. */
  ownPartyId?: number
}

export interface SpotActions {
  claim: (body: ClaimInput) => void
  rotate: (body: RotationInput) => void
  cancelBooking: (claimId: number) => void
  confirm: (claimId: number) => void
}

/** What the card and its form are given; they send nothing themselves. */
export interface BookingProps extends BookingRights {
  spot: MapSpot
  /** By the server's clock. */
  now: number
  isPending: boolean
  parties: readonly Party[]
  partyTypes: readonly PartyType[]
  ownPartyTypeId?: number | null
  /** Left by this spot's last booking. */
  ruleViolation?: RuleViolation
  /** Sends that booking again, past the rules. */
  onOverride?: () => void
  actions: SpotActions
}
