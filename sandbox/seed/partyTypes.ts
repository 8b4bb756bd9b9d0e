/*
 * Builds the party types of a clan from a compact table. Every row becomes one record whose id and
 * order are its position counted from one, so a row added at the top would renumber the types that
 * sandbox/seed/roster.ts refers to by id. Each type gets two setups, put together from its own
 * classes and a shared backbone.
 */
import type { CharacterClass, PartyRoleMetric } from '@tarnwick/common'
import type { PartyType } from '@/api/records/party'
import { cycle } from '../core/collections'

/**
 * The order matters: Roaming takes only the first three of these, so EVAS_SAINT turns up in Siege
 * alone.
 */
const BACKBONE: CharacterClass[] = ['CARDINAL', 'SWORD_MUSE', 'SPECTRAL_DANCER', 'EVAS_SAINT']

const TYPES: [title: string, role: string, metric: PartyRoleMetric, coefficient: number, core: CharacterClass[]][] = [
  ['Mages', 'Area damage', 'PVP_DAMAGE', 1, ['ARCHMAGE', 'STORM_SCREAMER', 'MYSTIC_MUSE', 'SOULTAKER', 'DOMINATOR']],
  [
    'Archers',
    'Ranged focus',
    'PVP_DAMAGE',
    1,
    ['SAGITTARIUS', 'MOONLIGHT_SENTINEL', 'GHOST_SENTINEL', 'TRICKSTER', 'DOOMCRYER'],
  ],
  [
    'Melee',
    'Front line',
    'PVP_PVE_DAMAGE',
    1.1,
    ['DUELIST', 'GRAND_KHAVATARI', 'DOOMBRINGER', 'GHOST_HUNTER', 'PHOENIX_KNIGHT'],
  ],
  [
    'Boss hunters',
    'Boss damage',
    'PVE_DAMAGE',
    1.2,
    ['TITAN', 'TITAN', 'DREADNOUGHT', 'SHILLIEN_TEMPLAR', 'FORTUNE_SEEKER'],
  ],
  [
    'Support',
    'Hold the gate',
    'SUPPORT',
    0.9,
    ['EVAS_TEMPLAR', 'HELL_KNIGHT', 'SHILLIEN_SAINT', 'HIEROPHANT', 'JUDICATOR'],
  ],
]

export const seedPartyTypes = (): PartyType[] =>
  TYPES.map(([title, role, roleMetric, coefficient, core], index) => {
    const icon = cycle(core, 0)
    // Setup ids run on across the types because each type uses two: index 0 gives 1 and 2, index 1
    // gives 3 and 4. A third setup would take the id of the next type's first one.
    const setup = (slot: number, name: string, text: string, classes: CharacterClass[]) => ({
      id: index * 2 + slot,
      title: name,
      description: `<p>${text}</p>`,
      classes,
      icon,
    })
    return {
      id: index + 1,
      title,
      description: `<p><strong>${role}.</strong> Moves with the main force and follows the caller's target.</p>`,
      icon,
      coefficient,
      role,
      roleMetric,
      order: index + 1,
      isActive: true,
      setups: [
        setup(1, 'Siege', 'The full nine, with two healers.', [...core, ...BACKBONE]),
        setup(2, 'Roaming', 'Light and fast, for weekday fights.', [...core.slice(0, 3), ...BACKBONE.slice(0, 3)]),
      ],
    }
  })
