/*
 * Works out the times of a booking on each render and keeps state only for what the user typed.
 * Typed times carry the situation they were typed in, so a different mode, minimum length or set
 * of claims drops them and the computed window returns.
 */
import type { SpotSettings } from '@tarnwick/common'
import { useState } from 'react'
import type { MapSpot } from '@/api/records/spot'
import { bookableWindows } from './bookingChecks'
import { runningClaims, upcomingClaims } from './claims'
import { defaultBookingWindow, type TimeTexts } from './time'

const DEFAULT_MINUTES = 60
const ROTATION_MINUTES = 240

/** The first free window, following the clock until the user types a time, and again once the situation changes. */
export function useBookingTimes(spot: MapSpot, now: number, isRotation: boolean, settings: SpotSettings) {
  const claimMinutes = Math.max(DEFAULT_MINUTES, settings.minClaimMinutes ?? 0)
  const idsOf = (claims: { id: number }[]) => claims.map(({ id }) => id)
  const situation = [isRotation, claimMinutes, idsOf(runningClaims(spot, now)), idsOf(upcomingClaims(spot, now))].join(
    '|',
  )

  const [typed, setTyped] = useState<{ situation: string; times: TimeTexts }>()
  // Setting state during render makes React render again at once, before outdated times reach the
  // screen.
  if (typed && typed.situation !== situation) setTyped(undefined)

  const [firstWindow] = bookableWindows(spot, now, isRotation)
  const times = typed?.times ?? defaultBookingWindow(firstWindow, now, isRotation ? ROTATION_MINUTES : claimMinutes)

  function setTime(field: keyof TimeTexts, text: string) {
    // Stores the other field as well, so it stops following the clock too.
    if (text) setTyped({ situation, times: { ...times, [field]: text } })
  }

  return [times, setTime] as const
}
