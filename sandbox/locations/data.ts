/*
 * Builds and keeps the map data of each clan: locations, spots, claims, tiers and booking
 * settings. An ordinary clan starts with an empty atlas and the default settings; a demo clan is
 * filled from the plans in this module. Locations come first, then spots, then claims, because
 * each step refers to the one before by id. The routes change the returned atlas in place, so its
 * arrays are the store itself and not a snapshot.
 */
import { readFileSync } from 'node:fs'
import { AnnotationType, DEFAULT_SPOT_SETTINGS, SpotRole, type SpotSettings } from '@tarnwick/common'
import type { MapLocationDetail, NormalizedPoint } from '@/api/records/location'
import type { MapSpot, SpotClaim, SpotTier } from '@/api/records/spot'
import { byId, insert, seededRandom } from '../core/collections'
import type { Clan } from '../core/model'
import { bannerPicture, demoPicture } from '../core/pictures'
import { slice } from '../core/slice'
import { HOUR, MINUTE } from '../core/time'
import { isDemo } from '../seed/clans'

/**
 * The two totals are left out because presentLocation counts them from spots and claims on each
 * read.
 */
export type StoredLocation = Omit<MapLocationDetail, 'spotsTotal' | 'spotsTaken'>
/**
 * Holds the tier by id, so a change to a tier reaches its spots; presentSpot puts the full tier
 * back. Null means no tier.
 */
export type StoredSpot = Omit<MapSpot, 'tier' | 'claims'> & { tierId: number | null }

/**
 * Party name and icon are looked up when a claim is shown, so a renamed party appears under its
 * new title. Times are kept as milliseconds for comparing and become ISO strings on the way out.
 */
export interface StoredClaim extends Omit<SpotClaim, 'partyName' | 'partyIcon' | 'startedAt' | 'endsAt'> {
  spotId: number
  start: number
  end: number
}

export interface Atlas {
  locations: StoredLocation[]
  spots: StoredSpot[]
  /**
   * Finished claims stay here beside running and future ones, so readers must compare the times
   * themselves.
   */
  claims: StoredClaim[]
  tiers: SpotTier[]
  settings: SpotSettings
}

/**
 * Spread this first and the known fields after it. It holds no arrays or objects, so records made
 * from it share nothing that could be changed by accident.
 */
export const BLANK_LOCATION = {
  note: null,
  levelMin: null,
  levelMax: null,
  isHidden: false,
  previewUrl: null,
  mapImageUrl: null,
}
/**
 * Null for the party types means that any party may farm here, and a list binds only when
 * requirementStrict is true.
 */
export const BLANK_SPOT = {
  note: null,
  color: null,
  tierId: null,
  allowedPartyTypeIds: null,
  requirementStrict: false,
  mirror: null,
  points: null,
}

/** Drawn by scripts/artwork/generateLocations.ts. */
const areaMap = (variant: number) =>
  demoPicture(`location-map-${variant}`, 1200, 1100, () => {
    // The path is resolved against this module, not the working directory, and the bytes are
    // embedded so that the drawing needs no second file when shown.
    const bytes = readFileSync(new URL(`maps/${variant}.webp`, import.meta.url), 'base64')
    return `<image width="1200" height="1100" href="data:image/webp;base64,${bytes}"/>`
  })

/**
 * A null level leaves that side of the range open; x and y are fractions of the map's width and
 * height.
 */
type LocationPlan = [name: string, x: number, y: number, min: number | null, max: number | null, note: string | null]

/**
 * The row number is the location id that SPOTS refers to, and the first three rows also receive
 * the drawn maps, so new rows belong at the end.
 */
const LOCATIONS: LocationPlan[] = [
  ['Dragon Valley', 0.63, 0.35, 78, 85, 'Full parties only. Keep the road clear for the raid group.'],
  ['Cruma Tower', 0.36, 0.56, 40, 55, 'For new characters and subclasses.'],
  ['Forge of the Gods', 0.62, 0.17, 76, null, 'Bring fire resistance.'],
  ['Hot Springs', 0.85, 0.11, 72, 78, null],
  ['Tower of Insolence', 0.83, 0.49, 60, 80, 'Floors 7 to 10 are contested in the evening.'],
  ["Devil's Isle", 0.14, 0.85, 43, 60, null],
  ['Valley of Saints', 0.26, 0.15, 60, 73, 'Quiet in the mornings.'],
  ['Sea of Spores', 0.58, 0.68, 40, 52, null],
  ['Hellbound', 0.88, 0.89, 80, null, 'Ask an officer for the key.'],
  ['Smugglers’ Cove', 0.11, 0.33, null, null, 'Where we meet before a siege.'],
  ['Wasteland', 0.76, 0.76, 28, 40, 'Nobody goes here any more.'],
]

/** An uneven ring around a centre. */
function ring([x, y]: NormalizedPoint, seed: number): NormalizedPoint[] {
  // A fixed seed gives the same outline on each start.
  const random = seededRandom(seed)
  return Array.from({ length: 8 }, (_, corner) => {
    // Eight corners, 45 degrees apart, at roughly 0.08 to 0.11 from the centre. With centre 0.3,
    // 0.32 and a radius of 0.1 the first corner lies at 0.4, 0.32.
    const [angle, radius] = [(corner * Math.PI) / 4, random(78, 112) / 1000]
    return [Number((x + Math.cos(angle) * radius).toFixed(5)), Number((y + Math.sin(angle) * radius).toFixed(5))]
  })
}

/**
 * CLAIMS points to these rows by number, so their order must hold. The last entry overrides the
 * blank defaults.
 */
const SPOTS: [locationId: number, name: string, centre: NormalizedPoint, fields: Partial<StoredSpot>][] = [
  [1, 'Bone Field', [0.3, 0.32], { tierId: 1, note: 'The best experience in the valley. Pull from the north side.' }],
  [1, 'Drake Nest', [0.7, 0.33], { tierId: 2, allowedPartyTypeIds: [1, 2] }],
  [1, 'Dry River', [0.36, 0.7], { tierId: 3 }],
  [1, 'Lair Gate', [0.74, 0.62], { tierId: 1, color: '#c084fc', allowedPartyTypeIds: [2], requirementStrict: true }],
  [1, 'Quiet Hollow', [0.55, 0.76], { mirror: 'PvE', tierId: 3 }],
  [2, 'Marsh Edge', [0.32, 0.34], { tierId: 3 }],
  [2, 'Tower Steps', [0.66, 0.56], { tierId: 2 }],
  [3, 'Lower Forge', [0.62, 0.38], { tierId: 1 }],
]

/** Minutes from the start of the current five-minute slot. */
const CLAIMS: [spotId: number, partyId: number, role: SpotRole, from: number, to: number][] = [
  [1, 3, 'FARM', -45, 75],
  [1, 6, 'DEFF', -45, 75],
  [1, 6, 'FARM', 75, 195],
  [1, 3, 'DEFF', 75, 195],
  [1, 5, 'FARM', 300, 480],
  [2, 2, 'FARM', -30, 90],
  [4, 4, 'FARM', 120, 300],
  [4, 7, 'FARM', 600, 780],
  [8, 8, 'FARM', -60, 120],
]

function seedClaims(clan: Clan, { claims, spots }: Atlas): void {
  // Rounds down to five minutes: at 12:03 the slot is 12:00, and a plan of -45 to 75 runs from
  // 11:15 to 13:15.
  const slot = Math.floor(Date.now() / (5 * MINUTE)) * 5 * MINUTE
  function add(spotId: number, partyId: number, role: SpotRole, start: number, end: number, endedEarly = false) {
    const nickname = byId(clan.users, byId(clan.parties, partyId)?.partyLeaderId)?.nickname ?? 'Aldric'
    // Claims that have begun count as confirmed at their start; those still ahead are left open.
    const confirmedAt = start <= slot ? new Date(start).toISOString() : null
    const names = { claimedByNickname: nickname, releasedByNickname: endedEarly ? nickname : null }
    insert(claims, {
      spotId,
      partyId,
      role,
      start,
      end,
      confirmedAt,
      isOverride: partyId === 5 && start > slot,
      ...names,
    })
  }
  for (const [spotId, partyId, role, from, to] of CLAIMS)
    add(spotId, partyId, role, slot + from * MINUTE, slot + to * MINUTE)

  // The seed fixes parties, lengths and offsets, so the history keeps its shape between starts and
  // only moves with the clock. Adding or reordering a draw changes the ones after it.
  const random = seededRandom(9)
  for (const { id } of spots) {
    for (let day = 2; day < 16; day++) {
      // A start at least 48 hours back and a length of a few hours keep this history clear of the
      // planned claims around now.
      const start = slot - (day * 24 + random(0, 6)) * HOUR
      const [partyId, end] = [random(1, 8), start + random(2, 8) * 30 * MINUTE]
      // Days 4, 8 and 12 are marked as released early by filling in the releasing nickname; the
      // end is stored as drawn.
      add(id, partyId, SpotRole.FARM, start, end, day % 4 === 0)
      // On every third day the next party stands guard. The remainder wraps party 8 round to 1, so
      // a party does not guard its own farm.
      if (day % 3 === 0) add(id, (partyId % 8) + 1, SpotRole.DEFF, start, end)
    }
  }
}

const screenshots = [bannerPicture('spiked-dragon-head', 20), bannerPicture('dinosaur-bones', 200)]
const maps = [0, 1, 2].map(areaMap)

export const atlasOf = slice((clan: Clan): Atlas => {
  // The settings are copied because they are changed per clan, and the defaults must stay as they
  // are for the next one.
  const atlas: Atlas = { locations: [], spots: [], claims: [], tiers: [], settings: { ...DEFAULT_SPOT_SETTINGS } }
  // Clans outside the demo leave here with empty lists.
  if (!isDemo(clan)) return atlas

  Object.assign(atlas.settings, { minClaimMinutes: 30, maxMinutesPerDay: 360, maxBookingsAhead: 4 })
  atlas.tiers = [
    { id: 1, name: 'S', color: '#ffcc33', description: 'Top spots, always contested', position: 0 },
    { id: 2, name: 'A', color: '#c084fc', description: 'Good for a full party', position: 1 },
    { id: 3, name: 'B', color: '#60a5fa', description: null, position: 2 },
  ]
  atlas.locations = LOCATIONS.map(([name, x, y, levelMin, levelMax, note], index) => ({
    ...BLANK_LOCATION,
    id: index + 1,
    name,
    note,
    levelMin,
    levelMax,
    position: [x, y],
    isHidden: name === 'Wasteland',
    mapImageUrl: maps[index] ?? null,
    mirrors: index === 0 ? ['PvP', 'PvE'] : [],
    images: index === 0 ? screenshots.map((url, each) => ({ id: each + 1, url })) : [],
    annotations: [],
  }))
  // Points are fractions of the map, like the spot outlines. They are pushed afterwards since only
  // the first location has any.
  atlas.locations[0]?.annotations.push(
    {
      id: 1,
      type: AnnotationType.ARROW,
      points: [
        [0.13, 0.49],
        [0.22, 0.41],
      ],
      color: '#ffcc33',
    },
    { id: 2, type: AnnotationType.LABEL, points: [[0.48, 0.555]], text: 'Rally point', color: '#ffcc33' },
    {
      id: 3,
      type: AnnotationType.FRAME,
      points: [
        [0.73, 0.84],
        [0.87, 0.95],
      ],
      color: '#60a5fa',
    },
  )
  for (const [locationId, name, centre, fields] of SPOTS) {
    // The seed grows with the number of spots, from 3 for the first to 10 for the eighth, so the
    // outlines differ.
    insert(atlas.spots, { ...BLANK_SPOT, locationId, name, points: ring(centre, atlas.spots.length + 3), ...fields })
  }
  // Runs last because the history loops over the spots. The atlas is passed along, since atlasOf
  // is still building it.
  seedClaims(clan, atlas)
  return atlas
})
