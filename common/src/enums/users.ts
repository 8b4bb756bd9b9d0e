/*
 * Names the roles, statuses, character classes and races of users, and offers a guard that turns
 * an unknown value into a `CharacterClass`.
 */
import { enumOf, type ValueOf } from './enumOf'

/** Member, party leader, party sub-leader, clan co-leader, clan leader. */
export const UserRole = enumOf(['MEMBER', 'PL', 'PSL', 'CCL', 'CL'])
/**
 * The declared order is no ranking: `PL` stands before its deputy `PSL`, but `CCL` before `CL`.
 * Use the lists of leadership roles to compare rank.
 */
export type UserRole = ValueOf<typeof UserRole>

/** `UNACTIVE` is the server's spelling. */
export const UserStatus = enumOf(['ACTIVE', 'PENDING', 'UNACTIVE'])
export type UserStatus = ValueOf<typeof UserStatus>

export const CharacterClass = enumOf([
  'HELL_KNIGHT',
  'PHOENIX_KNIGHT',
  'DREADNOUGHT',
  'DUELIST',
  'ADVENTURER',
  'SAGITTARIUS',
  'ARCHMAGE',
  'SOULTAKER',
  'ARCANA_LORD',
  'CARDINAL',
  'HIEROPHANT',
  'EVAS_TEMPLAR',
  'SWORD_MUSE',
  'WIND_RIDER',
  'MOONLIGHT_SENTINEL',
  'ELEMENTAL_MASTER',
  'MYSTIC_MUSE',
  'EVAS_SAINT',
  'SHILLIEN_TEMPLAR',
  'SHILLIEN_SAINT',
  'SPECTRAL_DANCER',
  'GHOST_HUNTER',
  'GHOST_SENTINEL',
  'SPECTRAL_MASTER',
  'STORM_SCREAMER',
  'TITAN',
  'GRAND_KHAVATARI',
  'DOMINATOR',
  'DOOMCRYER',
  'FORTUNE_SEEKER',
  'MAESTRO',
  'DOOMBRINGER',
  'TRICKSTER',
  'JUDICATOR',
  'SOULHOUND',
])
export type CharacterClass = ValueOf<typeof CharacterClass>

/**
 * Looking up a key is enough because `enumOf` makes names and values equal. `Object.hasOwn`
 * ignores inherited names, so 'toString' is refused, and the string check keeps out values such as
 * ['TITAN'] that would turn into a matching key.
 */
export const isCharacterClass = (value: unknown): value is CharacterClass =>
  typeof value === 'string' && Object.hasOwn(CharacterClass, value)

export const RaceGender = enumOf([
  'HUMAN_MALE',
  'HUMAN_FEMALE',
  'DARK_ELF_MALE',
  'DARK_ELF_FEMALE',
  'LIGHT_ELF_MALE',
  'LIGHT_ELF_FEMALE',
  'DWARF_MALE',
  'DWARF_FEMALE',
  'ORC_MALE',
  'ORC_FEMALE',
  'KAMAEL_MALE',
  'KAMAEL_FEMALE',
])
export type RaceGender = ValueOf<typeof RaceGender>
