/*
 * Lets parties claim, rotate, confirm, cancel, release, hand over and list farming spots. Claim
 * and rotation turn the request into pieces and pass them to book, which checks them as a whole
 * before storing any. Routes on an existing claim find the stored object and change it in place.
 * Each write ends in spotsChanged, which tells open map pages, so it has to come after the change.
 */
import { ErrorCode, isClanLeadershipRole, LEADERSHIP_ROLES, SpotRole } from '@tarnwick/common'
import type { BookingInput, ClaimInput, RotationInput } from '@/api/records/spot'
import { byId, insert, removeWhere } from '../core/collections'
import { type Call, createRoutes, found, paged, refuse, requireRole } from '../core/http'
import type { StoredParty } from '../core/model'
import { DAY, MINUTE } from '../core/time'
import { ownPartyId } from '../parties/access'
import { brokenRule, overlap, type Span } from './bookingRules'
import { atlasOf, type StoredClaim } from './data'
import { managedAtlas, presentClaim, runningFarm, spotsChanged } from './present'

const routes = createRoutes()
export const claimRoutes = routes

const pathSpot = (c: Call) => byId(atlasOf(c.var.clan).spots, c.req.param('id')) ?? refuse(404, 'MAP_SPOT_NOT_FOUND')

function activeParty(c: Call, id: number): StoredParty {
  const party = found(byId(c.var.clan.parties, id))
  // Only an explicit false is refused; a party without the flag counts as active.
  return party.isActive === false ? refuse(400, 'PARTY_INACTIVE') : party
}

function requireOwnPartyId(c: Call): number {
  return ownPartyId(c) ?? refuse(400, ErrorCode.USER_HAS_NO_PARTY)
}

/**
 * Clan leadership may act for any party. The other roles let through by the first check may act
 * for their own party alone.
 */
function requireSayOver(c: Call, partyId: number): void {
  requireRole(c, LEADERSHIP_ROLES)
  if (!isClanLeadershipRole(c.var.user.role) && partyId !== requireOwnPartyId(c))
    refuse(403, ErrorCode.NOT_PARTY_LEADER)
}

function managedClaim(c: Call, claimId: number | string | undefined): StoredClaim {
  const claim = byId(atlasOf(c.var.clan).claims, claimId)
  // The claim must belong to the spot in the path and still have time left; one that ends exactly
  // now is over. All these cases give the same answer.
  if (!claim || claim.spotId !== pathSpot(c).id || claim.end <= c.var.world.now())
    refuse(404, 'MAP_SPOT_BOOKING_NOT_FOUND')
  requireSayOver(c, claim.partyId)
  return claim
}

function requestedSpan(c: Call, { startsAt, endsAt }: BookingInput): Span {
  const { settings } = atlasOf(c.var.clan)
  const now = c.var.world.now()
  // Without a start the booking begins now, and book later takes the missing start as a sign that
  // the party is already there.
  const span = { start: startsAt ? Date.parse(startsAt) : now, end: Date.parse(endsAt) }
  const minutes = Math.round((span.end - span.start) / MINUTE)
  // Written as a negated range so that an unreadable date, which makes the minutes NaN, is refused
  // as well. Minutes are rounded first: 4 minutes 40 seconds count as 5.
  if (!(minutes >= 5 && minutes <= settings.maxClaimMinutes)) refuse(400, 'MAP_SPOT_CLAIM_LENGTH_INVALID')
  if (span.start > now + settings.bookingDaysAhead * DAY) refuse(400, 'MAP_SPOT_BOOKING_TOO_FAR')
  return span
}

type Piece = Span & { party: StoredParty; role: SpotRole }

/** Stores all the pieces, or refuses them all. */
function book(c: Call, pieces: Piece[], { force, startsAt }: BookingInput) {
  const { clan, user, world } = c.var
  const atlas = atlasOf(clan)
  const spot = pathSpot(c)
  // Farming and guarding are separate places on a spot, so only claims of the same role collide.
  const isTaken = (piece: Piece) =>
    atlas.claims.some((claim) => claim.spotId === spot.id && claim.role === piece.role && overlap(claim, piece) > 0)
  if (pieces.some(isTaken)) refuse(409, 'MAP_SPOT_BOOKING_OVERLAP')

  // In a rotation both parties farm in turn, so each one's farm spans are gathered and judged
  // together; guard pieces are exempt from the rules.
  const farmed = Map.groupBy(
    pieces.filter(({ role }) => role === SpotRole.FARM),
    ({ party }) => party,
  )
  const rule = [...farmed].map(([party, spans]) => brokenRule(atlas, spot, party, spans, world.now())).find(Boolean)
  // Force helps only clan leadership; anyone else gets the broken rule back as the error code.
  if (rule && !(force && isClanLeadershipRole(user.role))) refuse(400, rule)

  // There is no await between the overlap check and these inserts, so no other request can take
  // the spot in between.
  for (const { party, ...piece } of pieces) {
    // Only a booking made without a start time counts as confirmed at once. In a rotation that is
    // the first slot; later slots wait for their own confirmation.
    const confirmedAt = !startsAt && piece.start <= world.now() ? new Date(piece.start).toISOString() : null
    const people = { partyId: party.id, claimedByNickname: user.nickname, releasedByNickname: null }
    insert(atlas.claims, { ...piece, ...people, spotId: spot.id, confirmedAt, isOverride: rule !== undefined })
  }
  return spotsChanged(c)
}

routes.post('/map-spots/:id/claim', async (c) => {
  const body = await c.req.json<ClaimInput>()
  const party = activeParty(c, body.partyId ?? requireOwnPartyId(c))
  requireSayOver(c, party.id)
  return book(c, [{ ...requestedSpan(c, body), party, role: SpotRole.FARM }], body)
})

routes.post('/map-spots/:id/rotation', async (c) => {
  const body = await c.req.json<RotationInput>()
  let [farmer, guard] = [activeParty(c, body.firstPartyId), activeParty(c, body.secondPartyId)]
  // The caller needs a say over the party that farms first, not over the second one.
  requireSayOver(c, farmer.id)
  if (farmer === guard) refuse(400, 'MAP_SPOT_ROTATION_SAME_PARTY')
  // This has to precede the loop below, where a step of zero would never reach the end. The
  // negated form also catches a missing number.
  if (!(body.swapMinutes >= 30 && body.swapMinutes <= 720)) refuse(400, ErrorCode.MAP_SPOT_ROTATION_SWAP_INVALID)

  const whole = requestedSpan(c, body)
  const pieces: Piece[] = []
  // The last slot is cut at the end of the booking: 150 minutes with a swap of 60 give slots of
  // 60, 60 and 30 minutes, thus six pieces.
  for (let start = whole.start; start < whole.end; start += body.swapMinutes * MINUTE) {
    const span = { start, end: Math.min(start + body.swapMinutes * MINUTE, whole.end) }
    pieces.push({ ...span, party: farmer, role: SpotRole.FARM }, { ...span, party: guard, role: SpotRole.DEFF })
    ;[farmer, guard] = [guard, farmer]
  }
  return book(c, pieces, body)
})

routes.post('/map-spots/:id/claims/:claimId/confirm', (c) => {
  managedClaim(c, c.req.param('claimId')).confirmedAt = new Date(c.var.world.now()).toISOString()
  return spotsChanged(c)
})

routes.post('/map-spots/:id/claims/:claimId/cancel', (c) => {
  const claim = managedClaim(c, c.req.param('claimId'))
  // Cancelling removes the claim altogether, whereas a release keeps it in the history with an
  // earlier end.
  removeWhere(atlasOf(c.var.clan).claims, (each) => each === claim)
  return spotsChanged(c)
})

const heldClaim = (c: Call) => runningFarm(c, pathSpot(c).id) ?? refuse(409, 'MAP_SPOT_NOT_CLAIMED')
/**
 * Ending at the current instant is enough to free the spot, since runningFarm treats the end as
 * exclusive.
 */
const endNow = (c: Call, claim: StoredClaim) =>
  Object.assign(claim, { end: c.var.world.now(), releasedByNickname: c.var.user.nickname })

routes.post('/map-spots/:id/release', async (c) => {
  const { claimId } = await c.req.json<{ claimId?: number }>()
  // Without an id the running farm claim is meant. It still passes through managedClaim, so the
  // caller's say over the party is checked either way.
  endNow(c, managedClaim(c, claimId ?? heldClaim(c).id))
  return spotsChanged(c)
})

routes.post('/map-spots/:id/reassign', async (c) => {
  const { claims } = managedAtlas(c)
  const party = activeParty(c, (await c.req.json<{ partyId: number }>()).partyId)
  const claim = heldClaim(c)
  if (claim.partyId === party.id) refuse(409, 'MAP_SPOT_ALREADY_HELD_BY_PARTY')
  // The copy must be taken before endNow shortens the claim, because it carries the original end.
  // A claim from 18:00 to 20:00 handed over at 19:00 becomes 18:00 to 19:00 for the old party and
  // 19:00 to 20:00 for the new one.
  const successor = { ...claim, partyId: party.id, claimedByNickname: c.var.user.nickname }
  insert(claims, { ...successor, start: endNow(c, claim).end })
  return spotsChanged(c)
})

routes.get('/map-spots/:id/claims', (c) => {
  const { id } = pathSpot(c)
  // The filter makes a new array, so the sort below leaves the stored order alone.
  const claims = atlasOf(c.var.clan).claims.filter(({ spotId }) => spotId === id)
  const newestFirst = claims.sort((a, b) => b.start - a.start).map((claim) => presentClaim(c.var.clan, claim))
  return c.json(paged(c, newestFirst))
})
