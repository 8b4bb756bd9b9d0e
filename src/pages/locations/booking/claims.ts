import { SpotRole } from '@tarnwick/common'
import type { MapSpot, SpotClaim } from '@/api/records/spot'
import { DAY_MS, MINUTE_MS, toDate } from '@/utils/dates'

type Claimed = Pick<MapSpot, 'claims'>

export type SpotStatus = 'free' | 'own' | 'busy'

export const SPOT_STATUS_COLORS: Record<SpotStatus, string> = {
  free: 'var(--gaming-success-500)',
  own: 'var(--gaming-accent-400)',
  busy: 'var(--gaming-danger-400)',
}

export interface FreeWindow {
  start: number
  /** Null when nothing is booked after it. */
  end: number | null
}

export const startOf = (claim: SpotClaim) => toDate(claim.startedAt).getTime()
export const endOf = (claim: SpotClaim) => toDate(claim.endsAt).getTime()

/** Running and upcoming claims, in start order. */
export function activeClaims({ claims }: Claimed, instant: number, role?: SpotRole): SpotClaim[] {
  return (claims ?? [])
    .filter((claim) => endOf(claim) > instant && (!role || claim.role === role))
    .sort((a, b) => startOf(a) - startOf(b))
}

export function currentClaim(spot: Claimed, instant: number, role: SpotRole = SpotRole.FARM): SpotClaim | undefined {
  return activeClaims(spot, instant, role).find((claim) => startOf(claim) <= instant)
}

/** The running farm claim, then the running deff claim. */
export function runningClaims(spot: Claimed, instant: number): SpotClaim[] {
  return [SpotRole.FARM, SpotRole.DEFF].flatMap((role) => currentClaim(spot, instant, role) ?? [])
}

export function upcomingClaims(spot: Claimed, instant: number, role?: SpotRole): SpotClaim[] {
  return activeClaims(spot, instant, role).filter((claim) => startOf(claim) > instant)
}

export function freeWindows(spot: Claimed, instant: number, leastMinutes: number, role?: SpotRole): FreeWindow[] {
  const windows: FreeWindow[] = []
  let cursor = instant
  for (const claim of activeClaims(spot, instant, role)) {
    if (startOf(claim) - cursor >= leastMinutes * MINUTE_MS) windows.push({ start: cursor, end: startOf(claim) })
    cursor = Math.max(cursor, endOf(claim))
  }
  if (cursor < instant + DAY_MS) windows.push({ start: cursor, end: null })
  return windows
}

/** A spot that is only guarded is free; guarding a farmed spot makes it one's own. */
export function spotStatus(spot: Claimed, instant: number, partyId?: number): SpotStatus {
  if (!currentClaim(spot, instant)) return 'free'
  return runningClaims(spot, instant).some((claim) => claim.partyId === partyId) ? 'own' : 'busy'
}

/** Who has the spot or gets it first, who guards them, and who comes after. */
export function spotQueue(spot: Claimed, now: number) {
  const running = currentClaim(spot, now)
  const [holder, next, ...more] = [...(running ? [running] : []), ...upcomingClaims(spot, now, SpotRole.FARM)]
  const guard = holder && currentClaim(spot, Math.max(now, startOf(holder)), SpotRole.DEFF)
  return { holder, guard, next, moreCount: more.length }
}
