import { SpotRole } from '@tarnwick/common'
import type { Party } from '@/api/records/party'
import type { SpotClaim } from '@/api/records/spot'
import { MINUTE_MS } from '@/utils/dates'
import { endOf, startOf } from './claims'
import type { Booking } from './types'

interface Booker {
  ownPartyId?: number
  nickname: string
  parties: readonly Party[]
}

/** Only a read brings a new claim's id. Until then it has one below zero, and nothing can be asked of it. */
export const isClaimRead = ({ id }: Pick<SpotClaim, 'id'>) => id > 0

/** A spot's claims with those that a booking has just made, unless a read has brought them already. */
export function addBookedClaims(
  claims: readonly SpotClaim[],
  booking: Booking,
  { ownPartyId, nickname, parties }: Booker,
  now: number,
): SpotClaim[] {
  const all = [...claims]

  function add(role: SpotRole, partyId: number | undefined, start: number, end: number) {
    const middle = (start + end) / 2
    const isRead = all.some((claim) => claim.role === role && startOf(claim) < middle && middle < endOf(claim))
    if (partyId === undefined || isRead) return
    const party = parties.find(({ id }) => id === partyId)
    all.push({
      id: -1 - all.length,
      partyId,
      partyName: party?.title ?? '',
      partyIcon: party?.partyType?.icon ?? null,
      claimedByNickname: nickname,
      releasedByNickname: null,
      role,
      startedAt: new Date(start).toISOString(),
      endsAt: new Date(end).toISOString(),
      confirmedAt: null,
      isOverride: booking.force ?? false,
    })
  }

  const last = Date.parse(booking.endsAt)
  const isRotation = 'swapMinutes' in booking
  const step = isRotation ? booking.swapMinutes * MINUTE_MS : Infinity
  let [farming, guarding] = isRotation
    ? [booking.firstPartyId, booking.secondPartyId]
    : [booking.partyId ?? ownPartyId, undefined]
  for (let start = booking.startsAt ? Date.parse(booking.startsAt) : now; start < last; start += step) {
    const end = Math.min(start + step, last)
    add(SpotRole.FARM, farming, start, end)
    add(SpotRole.DEFF, guarding, start, end)
    ;[farming, guarding] = [guarding, farming]
  }
  return all
}
