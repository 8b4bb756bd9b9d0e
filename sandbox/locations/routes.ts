/*
 * Serves a clan's map locations over HTTP: the records themselves, their pictures and annotations,
 * and the minutes each party spent on their spots. Handlers change the clan's atlas objects in
 * place, with no separate save call. Reads take the atlas from atlasOf, while writes reach it
 * through managedAtlas. Images and annotations live inside their location, so those routes resolve
 * the location first and then the itemId.
 */
import { SpotRole } from '@tarnwick/common'
import type { DataList } from '@/api/paging'
import type {
  AnnotationInput,
  AnnotationUpdate,
  LocationImage,
  LocationInput,
  LocationUpdate,
  MapLocation,
} from '@/api/records/location'
import type { SpotStatsRow } from '@/api/records/spot'
import { byId, insert, removeWhere } from '../core/collections'
import { type Call, createRoutes, done, pathRecord, refuse } from '../core/http'
import { DAY, MINUTE } from '../core/time'
import { storeUpload } from '../core/uploads'
import { atlasOf, BLANK_LOCATION } from './data'
import { managedAtlas, partyLabel, presentLocation, spotsChanged } from './present'

const routes = createRoutes()
export const locationRoutes = routes

const managedLocation = (c: Call) => pathRecord(c, managedAtlas(c).locations)

/**
 * A text field or a missing one fails the File test just like a wrong type does. The last line
 * relies on refuse not returning, since that is what narrows image to a File.
 */
async function uploadedPicture(c: Call): Promise<string> {
  const { image } = await c.req.parseBody()
  if (!(image instanceof File) || !image.type.startsWith('image/')) refuse(400, 'INVALID_FILE_TYPE')
  return storeUpload(c.var.world, image)
}

routes.get('/map-locations', (c) =>
  c.json<DataList<MapLocation>>({ data: atlasOf(c.var.clan).locations.map((each) => presentLocation(c, each)) }),
)

routes.get('/map-locations/:id', (c) => c.json(presentLocation(c, pathRecord(c, atlasOf(c.var.clan).locations))))

routes.post('/map-locations', async (c) => {
  const fields = await c.req.json<LocationInput>()
  // The three arrays are created per request, so that new locations do not share one list. The
  // posted fields are spread last and win over the defaults.
  const location = insert(managedAtlas(c).locations, {
    ...BLANK_LOCATION,
    mirrors: [],
    images: [],
    annotations: [],
    ...fields,
  })
  return c.json(presentLocation(c, location))
})

routes.put('/map-locations/:id', async (c) => {
  Object.assign(managedLocation(c), await c.req.json<LocationUpdate>())
  return done(c)
})

routes.delete('/map-locations/:id', (c) => {
  const { locations, spots, claims } = managedAtlas(c)
  const { id } = managedLocation(c)
  removeWhere(locations, (location) => location.id === id)
  removeWhere(spots, ({ locationId }) => locationId === id)
  // Has to run after the spots are gone, because a claim is dropped when its spotId no longer
  // resolves. If spots 4 and 5 were here, both are removed first and their claims then find no
  // spot.
  removeWhere(claims, ({ spotId }) => !byId(spots, spotId))
  return spotsChanged(c)
})

for (const [path, field] of [
  ['map-image', 'mapImageUrl'],
  ['preview', 'previewUrl'],
] as const) {
  routes.put(`/map-locations/:id/${path}`, async (c) => {
    // The left side is evaluated before the awaited right side, so the location is resolved before
    // a file is stored.
    managedLocation(c)[field] = await uploadedPicture(c)
    return done(c)
  })
}

routes.delete('/map-locations/:id/preview', (c) => {
  managedLocation(c).previewUrl = null
  return done(c)
})

routes.post('/map-locations/:id/images', async (c) =>
  c.json<LocationImage>(insert(managedLocation(c).images, { url: await uploadedPicture(c) })),
)

routes.post('/map-locations/:id/annotations', async (c) =>
  c.json(insert(managedLocation(c).annotations, await c.req.json<AnnotationInput>())),
)

routes.put('/map-locations/:id/annotations/:itemId', async (c) => {
  Object.assign(pathRecord(c, managedLocation(c).annotations, 'itemId'), await c.req.json<AnnotationUpdate>())
  return done(c)
})

for (const list of ['images', 'annotations'] as const) {
  routes.delete(`/map-locations/:id/${list}/:itemId`, (c) => {
    const items: { id: number }[] = managedLocation(c)[list]
    const item = pathRecord(c, items, 'itemId')
    removeWhere(items, (other) => other === item)
    return done(c)
  })
}

routes.get('/map-locations/:id/spot-stats', (c) => {
  const { clan, world } = c.var
  const { locations, spots, claims } = atlasOf(clan)
  const location = pathRecord(c, locations)
  const since = world.now() - Number(c.req.query('days')) * DAY
  const rows = new Map<string, SpotStatsRow>()
  for (const { spotId, partyId, role, start, end } of claims) {
    // Clips the claim to the window. With days=1 the window opens 1440 minutes ago, so a claim
    // from 1500 to 1400 minutes ago counts 40. One that ended earlier or has not begun comes out
    // negative and is skipped.
    const minutes = Math.round((Math.min(end, world.now()) - Math.max(start, since)) / MINUTE)
    if (minutes <= 0 || byId(spots, spotId)?.locationId !== location.id) continue
    const key = `${spotId} ${partyId}`
    const row = rows.get(key) ?? { spotId, partyId, ...partyLabel(clan, partyId), farmMinutes: 0, deffMinutes: 0 }
    // A role other than FARM counts as deff.
    row[role === SpotRole.FARM ? 'farmMinutes' : 'deffMinutes'] += minutes
    rows.set(key, row)
  }
  return c.json<DataList<SpotStatsRow>>({ data: [...rows.values()] })
})
