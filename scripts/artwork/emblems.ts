/*
 * Builds a square SVG emblem from a pair: a kind, which picks the two colours of the ground, and
 * the name of a silhouette in the game-icons set. The portrait table links output file names to
 * such pairs, and the generator passes each pair to `drawEmblem` and saves the bitmap under the
 * table's key. Renaming a key therefore renames the picture that is written.
 */
import { icons } from '@iconify-json/game-icons'

/** The colour tells the kind of class: the light centre and the dark rim of the emblem's ground. */
const GROUNDS = {
  tank: ['#3478e0', '#12306b'],
  warrior: ['#d8383f', '#66121c'],
  rogue: ['#64748b', '#222b3a'],
  archer: ['#3f9e35', '#15451a'],
  mage: ['#8b4fe6', '#381677'],
  summoner: ['#d6409f', '#661349'],
  healer: ['#12a5a5', '#06494f'],
  buffer: ['#e07f12', '#77330a'],
  artisan: ['#96793a', '#3f3014'],
  staff: ['#1f3a4d', '#0a141c'],
} as const

/**
 * The compiler checks the kind against `GROUNDS`, but a glyph is any string, so a misspelt one
 * shows up only when the emblem is drawn.
 */
type Emblem = readonly [kind: keyof typeof GROUNDS, glyph: string]

/** File name → emblem. Within one kind the silhouettes must differ enough to be told apart at 24 px. */
export const PORTRAITS = {
  stop_da: ['tank', 'brutal-helm'],
  phoenix_knight: ['tank', 'condor-emblem'],
  eva_templar: ['tank', 'trident-shield'],
  shillien_templar: ['tank', 'white-tower'],
  stop_wl: ['warrior', 'trident'],
  duelist: ['warrior', 'crossed-swords'],
  titan: ['warrior', 'battle-axe'],
  grand_khavatari: ['warrior', 'fist'],
  doombringer: ['warrior', 'winged-sword'],
  adventurer: ['rogue', 'broad-dagger'],
  wind_rider: ['rogue', 'wingfoot'],
  ghost_hunter: ['rogue', 'hood'],
  archer: ['archer', 'bowman'],
  moonlight_sentinel: ['archer', 'moon'],
  ghost_sentinel: ['archer', 'broadhead-arrow'],
  arba: ['archer', 'crossbow'],
  archmage: ['mage', 'flame'],
  soultaker: ['mage', 'death-skull'],
  mystic_muse: ['mage', 'snowflake-2'],
  sh: ['mage', 'tornado'],
  soulhound: ['mage', 'power-lightning'],
  cancel: ['mage', 'cancel'],
  arcana_lord: ['summoner', 'cat'],
  elemental_master: ['summoner', 'unicorn'],
  spectral_master: ['summoner', 'spectre'],
  cardinal: ['healer', 'health-normal'],
  eva_saint: ['healer', 'water-drop'],
  shillien_saint: ['healer', 'angel-wings'],
  hierophant: ['buffer', 'open-book'],
  sword_muse: ['buffer', 'lyre'],
  spectral_dancer: ['buffer', 'dervish-swords'],
  dominator: ['buffer', 'crown'],
  doom_cryer: ['buffer', 'drum'],
  judicator: ['buffer', 'scales'],
  fortune_seeker: ['artisan', 'cut-diamond'],
  maestro: ['artisan', 'anvil'],
} satisfies Record<string, Emblem>

/**
 * Kept out of `PORTRAITS` because the generator saves it elsewhere, as a PNG.
 */
export const ADMIN_EMBLEM: Emblem = ['staff', 'cog']

/** The glyph keeps clear of the corners, because avatars crop the square to a circle. */
export function drawEmblem([kind, glyph]: Emblem): string {
  const shapes = icons.icons[glyph]?.body
  // Stops the run before this picture is saved; otherwise the word "undefined" would land in the
  // SVG in place of a silhouette.
  if (!shapes) throw new Error(`game-icons has no glyph "${glyph}"`)
  const [centre, rim] = GROUNDS[kind]

  // The glyph's box is 68 wide and starts at 16, so it is centred. Its corners lie 34 × √2 ≈ 48.1
  // from the middle, just inside the circle of radius 50 that a round crop leaves. A larger box
  // needs a smaller offset and would lose its corners.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">
    <radialGradient id="ground" cy="0.3" r="0.8">
      <stop stop-color="${centre}"/><stop offset="1" stop-color="${rim}"/>
    </radialGradient>
    <filter id="lift"><feDropShadow dx="0" dy="1.5" stdDeviation="1.5" flood-opacity="0.45"/></filter>
    <rect width="100" height="100" fill="url(#ground)"/>
    <g filter="url(#lift)">
      <svg x="16" y="16" width="68" height="68" viewBox="0 0 512 512" color="#fff">${shapes}</svg>
    </g>
  </svg>`
}
