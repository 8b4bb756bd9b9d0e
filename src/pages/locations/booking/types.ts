import type { SpotRuleCode } from '@tarnwick/common'
import type { Party, PartyType } from '@/api/records/party'
import type { ClaimInput, MapSpot, RotationInput } from '@/api/records/spot'
import type { BookingRights } from './bookingChecks'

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
  /** The rule that this spot's last request broke. */
  ruleViolation?: SpotRuleCode
  /** Sends that request again, past the rules. */
  onOverride?: () => void
  actions: SpotActions
}
