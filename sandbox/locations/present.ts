/*
 * Turns stored map records into what the pages receive, and holds the helpers that writes share.
 * Stored spots and claims keep ids and millisecond times; the present functions replace these with
 * tiers, party labels and ISO strings without touching the store. Whether a spot is taken is
 * worked out from the claims and the world's clock on each call.
 */
import { CLAN_LEADERSHIP_ROLES, SocketEvent, SpotRole } from '@tarnwick/common'
import type { MapLocationDetail } from '@/api/records/location'
import type { MapSpot, SpotClaim } from '@/api/records/spot'
import { byId } from '../core/collections'
import { type Call, done, requireRole } from '../core/http'
import type { Clan } from '../core/model'
import { atlasOf, type StoredClaim, type StoredLocation, type StoredSpot } from './data'

/** The clan's map data, for a change that only its leadership may make. */
export function managedAtlas(c: Call) {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  return atlasOf(c.var.clan)
}

export function announceSpots({ var: { world, clan } }: Call): void {
  // The event has an empty payload: it says that something changed, not what.
  world.realtime.push({ clan, map: true }, SocketEvent.MAP_SPOTS_CHANGED, {})
}

/** The answer of a write that every open map page must hear of. */
export function spotsChanged(c: Call) {
  announceSpots(c)
  return done(c)
}

export function runningFarm({ var: { world, clan } }: Call, spotId: number): StoredClaim | undefined {
  const now = world.now()
  // The start is included and the end is not, so of two claims back to back exactly one runs at
  // the moment of change.
  return atlasOf(clan).claims.find(
    (each) => each.spotId === spotId && each.role === SpotRole.FARM && each.start <= now && now < each.end,
  )
}

export function partyLabel(clan: Clan, partyId: number) {
  const party = byId(clan.parties, partyId)
  return {
    partyName: party?.title ?? 'Disbanded party',
    partyIcon: byId(clan.partyTypes, party?.partyTypeId)?.icon ?? null,
  }
}

/**
 * Taking spotId, start and end out of the claim keeps the stored fields from leaking into the
 * answer.
 */
export function presentClaim(clan: Clan, { spotId, start, end, ...claim }: StoredClaim): SpotClaim {
  return {
    ...claim,
    ...partyLabel(clan, claim.partyId),
    startedAt: new Date(start).toISOString(),
    endsAt: new Date(end).toISOString(),
  }
}

export function presentSpot({ var: { world, clan } }: Call, { tierId, ...spot }: StoredSpot): MapSpot {
  const { tiers, claims } = atlasOf(clan)
  // Future bookings and guard claims are included; only finished ones drop out.
  const active = claims.filter(({ spotId, end }) => spotId === spot.id && end > world.now())
  return { ...spot, tier: byId(tiers, tierId) ?? null, claims: active.map((claim) => presentClaim(clan, claim)) }
}

export function presentLocation(c: Call, location: StoredLocation): MapLocationDetail {
  const spots = atlasOf(c.var.clan).spots.filter(({ locationId }) => locationId === location.id)
  // A spot counts as taken only while somebody farms it. Freshly seeded, the first demo location
  // has 5 spots and 2 taken, as the claim on its fourth spot is still ahead.
  return { ...location, spotsTotal: spots.length, spotsTaken: spots.filter(({ id }) => runningFarm(c, id)).length }
}
