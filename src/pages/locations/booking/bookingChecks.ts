import { SpotRole, type SpotSettings } from '@tarnwick/common'
import type { MapSpot, SpotClaim } from '@/api/records/spot'
import { MINUTE_MS } from '@/utils/dates'
import { isClaimRead } from './bookedClaims'
import { activeClaims, currentClaim, endOf, freeWindows, startOf, upcomingClaims } from './claims'
import { resolveTimeRange, snapToGrid, startsNow, type TimeTexts } from './time'
import type { BookingRights } from './types'

const LEAST_CLAIM_MINUTES = 5
/** How early the confirm notice shows in a clan that has reminders off. */
const CONFIRM_LEAD_MINUTES = 10

export const SWAP_HOURS = { min: 0.5, max: 12 }

type Claimed = Pick<MapSpot, 'claims'>

export const canManageClaim = ({ canClaimAny, ownPartyId }: BookingRights, claim: SpotClaim) =>
  isClaimRead(claim) && (canClaimAny || claim.partyId === ownPartyId)

/** A rotation takes both roles; a plain claim only the farming. */
const contestedRole = (isRotation: boolean) => (isRotation ? undefined : SpotRole.FARM)

export const bookableWindows = (spot: Claimed, now: number, isRotation: boolean) =>
  freeWindows(spot, now, LEAST_CLAIM_MINUTES, contestedRole(isRotation))

export function checkBooking(
  spot: Claimed,
  { from, to }: TimeTexts,
  now: number,
  isRotation: boolean,
  settings: SpotSettings,
) {
  const { start, end } = resolveTimeRange(from, to, now)
  const isNow = startsNow(start, now)
  const minutesFrom = (instant: number) => Math.round((end - instant) / MINUTE_MS)
  // The form offers only grid times, so a claim taken now counts from the start of the current slot.
  const countedMinutes = minutesFrom(isNow ? snapToGrid(now) : start)
  const contested = activeClaims(spot, now, contestedRole(isRotation))

  return {
    start,
    end,
    isNow,
    hasValidLength: minutesFrom(start) >= LEAST_CLAIM_MINUTES && minutesFrom(start) <= settings.maxClaimMinutes,
    overlaps: contested.some((claim) => startOf(claim) < end && endOf(claim) > start),
    isTooShort: !isRotation && countedMinutes < (settings.minClaimMinutes ?? 0),
  }
}

/** Nothing for an interval that cannot be sent. */
export function toSwapMinutes(hours: number | undefined): number | undefined {
  const minutes = Math.round((hours ?? 0) * 60)
  return minutes >= SWAP_HOURS.min * 60 && minutes <= SWAP_HOURS.max * 60 ? minutes : undefined
}

/** The farm claim that the user should confirm now, and when it is dropped otherwise. */
export function pendingConfirmation(spot: Claimed, now: number, rights: BookingRights, settings: SpotSettings) {
  if (!settings.noShowMinutes) return undefined
  const horizon = now + (settings.reminderMinutes ?? CONFIRM_LEAD_MINUTES) * MINUTE_MS
  const claim = [currentClaim(spot, now), ...upcomingClaims(spot, now, SpotRole.FARM)].find(
    (each) => each && !each.confirmedAt && canManageClaim(rights, each) && startOf(each) <= horizon,
  )
  return claim && { claim, dropsAt: startOf(claim) + settings.noShowMinutes * MINUTE_MS }
}
