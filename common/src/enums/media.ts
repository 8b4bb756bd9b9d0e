/*
 * Names the values that describe media sections, their images, and items with their icons,
 * categories and grades. Where a value equals its name `enumOf` builds the object; the lower-case
 * ones are written out with `as const`.
 */
import { enumOf, type ValueOf } from './enumOf'

export const MediaSectionAccessMode = enumOf(['PARTY_SCOPED', 'GRANT_BASED'])
export type MediaSectionAccessMode = ValueOf<typeof MediaSectionAccessMode>

export const MediaSectionIcon = enumOf([
  'IMAGE',
  'CAMERA',
  'BOOK',
  'TROPHY',
  'SHIELD',
  'SWORDS',
  'CROWN',
  'STAR',
  'TAG',
  'BOOKMARK',
  'DUNGEON',
  'BOX_OPEN',
  'GAMEPAD',
  'LEADERBOARD',
  'COINS',
  'COMPASS',
  'SMALL_FIRE',
  'SPARKLES',
  'LAYERS',
  'INBOX',
])
export type MediaSectionIcon = ValueOf<typeof MediaSectionIcon>

export const MediaImageStatus = enumOf(['APPROVED', 'PENDING', 'REJECTED'])
export type MediaImageStatus = ValueOf<typeof MediaImageStatus>

/**
 * Compare with the members and not with their names: the value is 'admin', not 'ADMIN'.
 */
export const ItemIconSource = {
  ADMIN: 'admin',
  IMPORT: 'import',
} as const
export type ItemIconSource = ValueOf<typeof ItemIconSource>

/**
 * The order matters: a test expects the categories of `ITEM_CATEGORY_GROUPS`, joined group by
 * group, to equal these values in sequence. A new category therefore goes into both lists, at the
 * same position.
 */
export const ItemCategory = {
  SWORD: 'sword',
  TWO_HAND_SWORD: 'two_hand_sword',
  BLUNT: 'blunt',
  TWO_HAND_BLUNT: 'two_hand_blunt',
  DAGGER: 'dagger',
  DUAL_SWORDS: 'dual_swords',
  BOW: 'bow',
  SPEAR: 'spear',
  FIST: 'fist',
  ONE_HAND_MAGIC: 'one_hand_magic',
  TWO_HAND_MAGIC: 'two_hand_magic',
  HEAVY_ARMOR: 'heavy_armor',
  LIGHT_ARMOR: 'light_armor',
  MAGIC_ARMOR: 'magic_armor',
  HELMET: 'helmet',
  GLOVES: 'gloves',
  BOOTS: 'boots',
  SHIELD: 'shield',
  SIGIL: 'sigil',
  NECKLACE: 'necklace',
  EARRING: 'earring',
  RING: 'ring',
  RESOURCE: 'resource',
  MATERIAL: 'material',
  SOULSHOT: 'soulshot',
  CONSUMABLE: 'consumable',
  OTHER: 'other',
} as const
export type ItemCategory = ValueOf<typeof ItemCategory>

/**
 * Sorting these as text would put 'A' first and 'NG' between 'D' and 'S', so take the order from
 * `Object.values`.
 */
export const ItemGrade = enumOf(['NG', 'D', 'C', 'B', 'A', 'S', 'S80', 'S84'])
export type ItemGrade = ValueOf<typeof ItemGrade>
