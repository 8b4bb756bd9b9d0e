/*
 * Describes the maps as data and turns them into complete SVG pictures. Each map gives
 * `drawTerrain` a height function, made by adding a base level to a sum of `mound` rises and
 * hollows, along with colours, towns and a seed. The terrain comes back as the inside of an SVG,
 * which is wrapped here; the world map also gets a grid and a compass rose on top. Positions of
 * land and towns are fractions of the picture, whereas the grid and the rose use its own units.
 * The card table only supplies glyphs and hues to the generator.
 */
import { drawTerrain, mound } from './terrain'

/**
 * The grid's tile and the place of the compass rose are fitted to these numbers and must change
 * with them.
 */
export const WORLD_SIZE = { width: 1089, height: 1444 }

/** Centre, radii and strength of each mass of land; a negative one is a gulf or a lake. */
const LANDS = [
  [0.5, 0.2, 0.34, 0.15, 0.86],
  [0.62, 0.45, 0.3, 0.19, 0.74],
  [0.3, 0.58, 0.19, 0.15, 0.66],
  [0.6, 0.76, 0.27, 0.12, 0.72],
  [0.48, 0.15, 0.2, 0.04, 0.42],
  [0.76, 0.42, 0.06, 0.13, 0.5],
  [0.27, 0.56, 0.06, 0.06, 0.3],
  [0.62, 0.79, 0.1, 0.04, 0.3],
  [0.14, 0.85, 0.1, 0.06, 0.85],
  [0.12, 0.34, 0.06, 0.05, 0.7],
  [0.88, 0.9, 0.06, 0.04, 0.7],
  [0.88, 0.12, 0.07, 0.06, 0.5],
  [0.32, 0.38, 0.13, 0.045, -0.55],
  [0.56, 0.58, 0.07, 0.04, -0.75],
  [0.86, 0.65, 0.12, 0.04, -0.35],
] as const

function compassRose(x: number, y: number): string {
  // One point pointing up, then turned by `angle`: a light right half and a dark left half make it
  // look folded.
  const point = (angle: number, length: number) =>
    `<g transform="rotate(${angle})"><path d="M0 0 7-7 0-${length}Z" fill="#8d7f5d"/><path d="M0 0-7-7 0-${length}Z" fill="#3b4547"/></g>`
  // The diagonal points come first, so that the longer main ones cover their inner ends. At 34
  // they stay within the ring of radius 42; at 58 the main ones reach past it.
  const points = [45, 135, 225, 315]
    .map((angle) => point(angle, 34))
    .concat([0, 90, 180, 270].map((angle) => point(angle, 58)))
  return `<g transform="translate(${x} ${y})"><circle r="42" fill="none" stroke="#8d7f5d" stroke-opacity=".5"/>${points.join('')}</g>`
}

export function drawWorldMap(): string {
  const { width, height } = WORLD_SIZE
  const terrain = drawTerrain({
    ...WORLD_SIZE,
    seed: 12,
    symbol: 9,
    // The base of -0.42 makes open sea wherever no mass reaches. At the centre of the first one
    // the sum is about 0.86 - 0.42 = 0.44, dry land, before its neighbours and the terrain's noise
    // are added.
    land: (x, y) => LANDS.reduce((sum, mass) => sum + mound(x, y, mass), -0.42),
    ground: ['#34432f', '#2b3f2e', '#2d4230', '#324533', '#384836', '#404b39', '#474d3e', '#4d5045', '#53554e'],
    towns: [
      [0.55, 0.42],
      [0.5, 0.28],
      [0.33, 0.23],
      [0.69, 0.25],
      [0.42, 0.52],
      [0.33, 0.66],
      [0.68, 0.56],
      [0.66, 0.7],
      [0.48, 0.76],
    ],
    rivers: 11,
  })
  // Each tile draws only its top and left edges, as the next tile supplies the others. Nine
  // columns of 121 fill the width of 1089 exactly, and twelve rows of 120.4 overrun the height of
  // 1444 by less than one unit.
  const grid = `<pattern id="grid" width="121" height="120.4" patternUnits="userSpaceOnUse"><path d="M121 0H0V121" fill="none" stroke="#9cc4d6" stroke-opacity=".1"/></pattern><rect width="100%" height="100%" fill="url(#grid)"/>`
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${terrain}${grid}${compassRose(545, 1350)}</svg>`
}

/** The silhouette (of the game-icons set) and the hue of each built-in card picture. */
export const LOCATION_PREVIEWS: Record<string, [glyph: string, hue: number]> = {
  'abandoned-camp': ['camping-tent', 35],
  'alligator-island': ['croc-jaws', 150],
  'ancient-battleground': ['crossed-swords', 20],
  'antharas-lair': ['dragon-head', 130],
  'beast-farm': ['bison', 60],
  'bee-hive': ['beehive', 45],
  'catacomb-of-dark-omens': ['crypt-entrance', 270],
  'cruma-tower': ['stone-tower', 185],
  'devils-isle': ['pirate-skull', 210],
  'dragon-valley': ['spiked-dragon-head', 15],
  'execution-grounds': ['guillotine', 350],
  'field-of-silence': ['reed', 165],
  'field-of-whispers': ['wheat', 80],
  'forge-of-the-gods': ['anvil-impact', 8],
  'four-sepulchers': ['sarcophagus', 250],
  'gorgon-flower-garden': ['medusa-head', 310],
  hellbound: ['daemon-skull', 0],
  'hot-springs': ['waterfall', 195],
  'immortal-plateau': ['mountains', 220],
  'ketra-orc-outpost': ['orc-head', 100],
  'langk-lizardman-dwellings': ['hut', 120],
  'neutral-zone': ['direction-signs', 200],
  'plains-of-the-lizardmen': ['lizardman', 90],
  'ruins-of-agony': ['ancient-ruins', 285],
  'sea-of-spores': ['mushrooms', 295],
  'silent-valley': ['valley', 175],
  'the-cemetery': ['graveyard', 235],
  'the-forbidden-gateway': ['magic-gate', 325],
  'the-giants-cave': ['cave-entrance', 30],
  'tower-of-insolence': ['evil-tower', 260],
  'valley-of-saints': ['angel-wings', 50],
  'varka-silenos-outpost': ['watchtower', 25],
  'wall-of-argos': ['all-seeing-eye', 205],
  wasteland: ['desert-skull', 40],
}

/**
 * One row per map, from the shore up to the peaks; adding a row adds a map.
 */
const GROUNDS = [
  ['#4a4232', '#443b2c', '#493e2e', '#4f4231', '#554635', '#5a4a3a', '#5d4f41', '#5f5449'],
  ['#35452f', '#2b402e', '#2e4431', '#344835', '#3c4b38', '#454e3d', '#4c5145', '#53554e'],
  ['#3a3b48', '#343544', '#383849', '#3e3c4e', '#444154', '#4a4659', '#504c5e', '#575463'],
]

/**
 * Laid out like `LANDS`. A centre may lie outside the picture, as at y = -0.04, so that only the
 * slope of the rise shows.
 */
const HEIGHTS = [
  [0.5, -0.04, 0.5, 0.16, 0.62],
  [1.02, 0.45, 0.1, 0.4, 0.55],
  [0.02, 1, 0.22, 0.26, -0.8],
] as const

export const AREA_SIZE = { width: 1200, height: 1100 }

/** The maps of the sandbox's demo locations. */
export const drawAreaMaps = () =>
  GROUNDS.map((ground, variant) => {
    // The three maps share heights and towns; the seeds 21, 22 and 23 give each its own noise,
    // rivers and woods.
    const terrain = drawTerrain({
      ...AREA_SIZE,
      seed: variant + 21,
      symbol: 17,
      // Here the base is dry land, and the negative entry cuts the sea into the lower left corner:
      // 0.27 - 0.8 = -0.53 at its centre.
      land: (x, y) => HEIGHTS.reduce((sum, height) => sum + mound(x, y, height), 0.27),
      ground,
      towns: [
        [0.1, 0.52],
        [0.48, 0.5],
        [0.8, 0.9],
      ],
      rivers: 2,
    })
    return `<svg xmlns="http://www.w3.org/2000/svg" width="${AREA_SIZE.width}" height="${AREA_SIZE.height}">${terrain}</svg>`
  })
