/*
 * Checks a wanted booking against the clan's limits and reports the first one it breaks, without
 * changing anything. The party's stored farm claims and the wanted spans are weighed together, so
 * the wanted spans must not have been stored yet or they would count twice.
 */
import { SpotRole, SpotRuleCode } from '@tarnwick/common'
import { addDays, startOfDay, startOfWeek } from 'date-fns'
import { sumBy } from '../core/collections'
import type { StoredParty } from '../core/model'
import { MINUTE } from '../core/time'
import type { Atlas, StoredSpot } from './data'

/**
 * Instants in milliseconds; the end is exclusive, so spans that merely touch share no time.
 */
export interface Span {
  start: number
  end: number
}

export const overlap = (a: Span, b: Span) => Math.max(0, Math.min(a.end, b.end) - Math.max(a.start, b.start))

/** The first rule that `party` would break by farming `wanted`: one span for a claim, several for a rotation. */
export function brokenRule(
  { settings, claims }: Atlas,
  spot: StoredSpot,
  party: StoredParty,
  wanted: Span[],
  now: number,
): SpotRuleCode | undefined {
  // Guard duty does not count towards the limits, but farm claims on other spots do.
  const held = claims.filter(({ partyId, role }) => partyId === party.id && role === SpotRole.FARM)
  const all = [...held, ...wanted]

  // Tests the periods holding the first and last moment of each wanted span. The "end - 1" keeps a
  // span ending at midnight out of the next day. With a limit of 360, 300 minutes held and 90
  // wanted make 390 and fail.
  const exceeds = (limit: number | null, days: number, periodStart: (instant: number) => Date) =>
    wanted
      .flatMap(({ start, end }) => [periodStart(start), periodStart(end - 1)])
      .map((first) => ({ start: first.getTime(), end: addDays(first, days).getTime() }))
      .some((period) => sumBy(all, (span) => overlap(span, period)) > (limit ?? Infinity) * MINUTE)

  const types = spot.requirementStrict ? spot.allowedPartyTypeIds : null
  if (types && !types.some((id) => id === party.partyTypeId)) return SpotRuleCode.PARTY_TYPE

  // A claim taken now counts from the start of its five-minute slot, as in the form.
  const counted = ({ start, end }: Span) => end - start + (start % (5 * MINUTE))
  // With a minimum of 30, a claim from 12:03 to 12:32 counts 29 + 3 = 32 minutes and passes.
  if (sumBy(wanted, counted) < (settings.minClaimMinutes ?? 0) * MINUTE) return SpotRuleCode.MIN_LENGTH
  if (exceeds(settings.maxMinutesPerDay, 1, startOfDay)) return SpotRuleCode.DAILY_LIMIT
  if (exceeds(settings.maxMinutesPerWeek, 7, (instant) => startOfWeek(instant, { weekStartsOn: 1 })))
    return SpotRuleCode.WEEKLY_LIMIT

  const gap = (settings.minBreakMinutes ?? 0) * MINUTE
  // Widening the wanted span by the gap turns a short break into an overlap; a break of exactly
  // the gap passes.
  const isTooClose = ({ start, end }: Span) =>
    held.some((span) => overlap(span, { start: start - gap, end: end + gap }) > 0)
  if (gap && wanted.some(isTooClose)) return SpotRuleCode.BREAK

  const isAhead = ({ start }: Span) => start > now
  // A claim that starts now passes even when the party is already at its limit of future bookings.
  if (wanted.some(isAhead) && all.filter(isAhead).length > (settings.maxBookingsAhead ?? Infinity))
    return SpotRuleCode.AHEAD_LIMIT
  return undefined
}
