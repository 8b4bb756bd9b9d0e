import type { SpotSettings } from '@tarnwick/common'
import { useState } from 'react'
import type { MapSpot } from '@/api/records/spot'
import { areEqual } from '@/utils/records'
import { bookableWindows, checkBooking, toSwapMinutes } from './bookingChecks'
import { activeClaims, startOf } from './claims'
import { defaultBookingWindow, formatClockTime, gridTimeText, type TimeTexts } from './time'
import type { Booking, BookingProps, RuleViolation } from './types'

const DEFAULT_MINUTES = 60
const ROTATION_MINUTES = 240

/** What the user has set. All else follows the spot and the clock. */
interface Choices {
  isRotation: boolean
  /** Without a start the booking begins now, whenever that is. */
  times?: { from?: string; to: string }
  firstPartyId?: number
  secondPartyId?: number
  swapHours?: number
}

/** The card may have been closed since the booking was sent. */
function choicesOf(refused: Booking | undefined): Choices {
  if (!refused) return { isRotation: false, swapHours: 2 }
  if (!('swapMinutes' in refused)) return { isRotation: false, swapHours: 2, firstPartyId: refused.partyId }
  const { firstPartyId, secondPartyId, swapMinutes } = refused
  return { isRotation: true, swapHours: swapMinutes / 60, firstPartyId, secondPartyId }
}

const timesOf = ({ startsAt, endsAt }: Booking): Choices['times'] => ({
  from: startsAt && formatClockTime(Date.parse(startsAt)),
  to: formatClockTime(Date.parse(endsAt)),
})

/**
 * Tells one state of a spot's claims from the next. Not by their ids or times: the user's own new ones get their ids
 * later, and by the server's clock.
 */
const describeClaims = (spot: MapSpot, now: number) =>
  activeClaims(spot, now)
    .map((claim) => [startOf(claim) <= now, claim.role, claim.partyId].join(' '))
    .sort()

/** The fields of a booking, and the booking that they describe. */
export function useBookingForm(props: BookingProps, settings: SpotSettings) {
  const { spot, now, canClaimAny, ownPartyId, parties, ruleViolation } = props
  const last = ruleViolation?.booking
  const refused = last && Date.parse(last.startsAt ?? last.endsAt) > now ? last : undefined
  const [choices, setChoices] = useState(() => choicesOf(refused))
  const choose = (changes: Partial<Choices>) => setChoices((current) => ({ ...current, ...changes }))
  const { isRotation, swapHours } = choices

  const firstPartyId = choices.firstPartyId ?? ownPartyId ?? parties[0]?.id
  const secondPartyId = choices.secondPartyId ?? parties.find(({ id }) => id !== firstPartyId)?.id

  const claimMinutes = Math.max(DEFAULT_MINUTES, settings.minClaimMinutes ?? 0)
  const situation = [isRotation, claimMinutes, ...describeClaims(spot, now)].join()
  const [settled, settle] = useState<{ situation: string; refusal?: RuleViolation }>({ situation })
  // Times that were typed, or refused, were meant for another situation: the default window replaces them.
  if (settled.situation !== situation) {
    settle({ situation, refusal: ruleViolation })
    choose({ times: undefined })
  }

  const currentSlot = gridTimeText(now)
  const keepsRefused = refused && 'swapMinutes' in refused === isRotation && ruleViolation !== settled.refusal
  const setTimes = choices.times ?? (keepsRefused ? timesOf(refused) : undefined)
  const times: TimeTexts = setTimes
    ? { from: setTimes.from ?? currentSlot, to: setTimes.to }
    : defaultBookingWindow(bookableWindows(spot, now, isRotation)[0], now, isRotation ? ROTATION_MINUTES : claimMinutes)
  const check = checkBooking(spot, times, now, isRotation, settings)
  // The leadership's booking goes out anyway: the server's refusal is what offers them the override.
  const isHeldByMinimum = check.isTooShort && !canClaimAny

  /** Nothing while the fields cannot be sent. */
  function describeBooking(): Booking | undefined {
    const { start, end, isNow, hasValidLength, overlaps } = check
    if (!hasValidLength || overlaps || isHeldByMinimum || firstPartyId === undefined) return undefined
    const range = { startsAt: isNow ? undefined : new Date(start).toISOString(), endsAt: new Date(end).toISOString() }
    if (!isRotation) return { ...range, partyId: canClaimAny ? firstPartyId : undefined }
    const swapMinutes = toSwapMinutes(swapHours)
    if (!swapMinutes || secondPartyId === undefined || secondPartyId === firstPartyId) return undefined
    return { ...range, firstPartyId, secondPartyId, swapMinutes }
  }

  const booking = describeBooking()

  return {
    isRotation,
    swapHours,
    firstPartyId,
    secondPartyId,
    times,
    ...check,
    isHeldByMinimum,
    booking,
    /** The fields still say what was refused. */
    isRefused: refused !== undefined && areEqual(refused, booking),
    choose,
    /** An emptied field keeps its time. */
    setTime(field: keyof TimeTexts, text: string) {
      const { from, to }: TimeTexts = { ...times, [field]: text }
      if (text) choose({ times: { from: from === currentSlot ? undefined : from, to } })
    },
  }
}
