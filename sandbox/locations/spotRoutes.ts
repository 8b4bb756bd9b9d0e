/*
 * Handles a clan's map spots, the rules for claiming them and the tiers they are sorted into.
 * Spots, claims and tiers point at one another by id, so both delete routes also tidy up the
 * records that referred to the deleted one. Changes to existing spots and to tiers end in
 * spotsChanged, while creating a spot announces it and returns the new record.
 */
import { ErrorCode, type SpotSettings } from '@tarnwick/common'
import type { DataList } from '@/api/paging'
import type { SpotInput, SpotList, SpotTier, SpotUpdate, TierUpdate } from '@/api/records/spot'
import { insert, nextId, removeWhere } from '../core/collections'
import { createRoutes, done, pathRecord, refuse } from '../core/http'
import { atlasOf, BLANK_SPOT } from './data'
import { announceSpots, managedAtlas, presentSpot, spotsChanged } from './present'

const MAX_TIERS = 20

const routes = createRoutes()
export const spotRoutes = routes

routes.get('/map-spots', (c) => {
  const { all, locationId } = c.req.query()
  // Query values are text, hence the String call. With neither all=true nor a locationId nothing
  // matches, and the list is empty.
  const spots = atlasOf(c.var.clan).spots.filter((spot) => all === 'true' || String(spot.locationId) === locationId)
  return c.json<SpotList>({
    data: spots.map((spot) => presentSpot(c, spot)),
    serverTime: new Date(c.var.world.now()).toISOString(),
  })
})

routes.post('/map-spots', async (c) => {
  const spot = insert(managedAtlas(c).spots, { ...BLANK_SPOT, ...(await c.req.json<SpotInput>()) })
  announceSpots(c)
  return c.json(presentSpot(c, spot))
})

routes.put('/map-spots/:id', async (c) => {
  Object.assign(pathRecord(c, managedAtlas(c).spots), await c.req.json<SpotUpdate>())
  return spotsChanged(c)
})

routes.delete('/map-spots/:id', (c) => {
  const { spots, claims } = managedAtlas(c)
  const { id } = pathRecord(c, spots)
  removeWhere(spots, (spot) => spot.id === id)
  removeWhere(claims, ({ spotId }) => spotId === id)
  return spotsChanged(c)
})

routes.get('/map-spots/settings', (c) => c.json<SpotSettings>(atlasOf(c.var.clan).settings))

routes.put('/map-spots/settings', async (c) => {
  const atlas = managedAtlas(c)
  const settings = await c.req.json<SpotSettings>()
  const [day, week] = [settings.maxMinutesPerDay, settings.maxMinutesPerWeek ?? Infinity]
  // An unset limit counts as Infinity and so never binds. With a minimum of 120, a claim maximum
  // of 180, a day limit of 90 and no week limit, the ceiling is 90 and the settings are refused.
  const ceiling = Math.min(settings.maxClaimMinutes, day ?? Infinity, week)
  if ((settings.minClaimMinutes ?? 0) > ceiling || (day ?? 0) > week) refuse(400, ErrorCode.MAP_SPOT_RULES_CONFLICT)
  // Replaces the whole object, and only after the check, so refused settings leave the old ones in
  // force.
  atlas.settings = settings
  return done(c)
})

/**
 * Names are compared exactly, case included. An update that leaves the name out passes, as
 * undefined equals no tier's name.
 */
function requireFreeName(tiers: SpotTier[], name: string | undefined): void {
  if (tiers.some((tier) => tier.name === name)) refuse(409, ErrorCode.MAP_SPOT_TIER_NAME_TAKEN)
}

routes.get('/map-spots/tiers', (c) => c.json<DataList<SpotTier>>({ data: atlasOf(c.var.clan).tiers }))

routes.post('/map-spots/tiers', async (c) => {
  const { tiers } = managedAtlas(c)
  const { name } = await c.req.json<{ name: string }>()
  if (tiers.length >= MAX_TIERS) refuse(400, ErrorCode.MAP_SPOT_TIERS_LIMIT)
  requireFreeName(tiers, name)
  insert(tiers, { name, color: null, description: null, position: nextId(tiers) })
  return spotsChanged(c)
})

routes.put('/map-spots/tiers/order', async (c) => {
  const { ids } = await c.req.json<{ ids: number[] }>()
  // Expects the ids of all tiers: [7, 3, 5] puts tier 3 at position 1, and a tier left out gets
  // -1.
  for (const tier of managedAtlas(c).tiers) tier.position = ids.indexOf(tier.id)
  return spotsChanged(c)
})

routes.put('/map-spots/tiers/:id', async (c) => {
  const { tiers } = managedAtlas(c)
  const fields = await c.req.json<TierUpdate>()
  requireFreeName(tiers, fields.name)
  Object.assign(pathRecord(c, tiers), fields)
  return spotsChanged(c)
})

routes.delete('/map-spots/tiers/:id', (c) => {
  const { tiers, spots } = managedAtlas(c)
  const { id } = pathRecord(c, tiers)
  removeWhere(tiers, (tier) => tier.id === id)
  // The spots outlive their tier, so the reference is cleared rather than left pointing at a
  // removed id.
  for (const spot of spots) if (spot.tierId === id) spot.tierId = null
  return spotsChanged(c)
})
