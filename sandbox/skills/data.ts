/*
 * Supplies the starting skills of a clan: shared clan skills, party timers and personal timers.
 * Only the demo clan starts with any; others begin with empty lists. The routes add to, edit and
 * remove from these lists in place, so a clan must get the same array on every call.
 */
import { CharacterClass, ClanSkillType } from '@tarnwick/common'
import type { ClanSkill, PartySkill, PersonalSkill } from '@/api/records/skill'
import type { Clan } from '../core/model'
import { iconPicture } from '../core/pictures'
import { slice } from '../core/slice'
import { isDemo } from '../seed/clans'

/**
 * Cooldowns are in seconds; sandbox/skills/charges.ts multiplies them by 1000. A type that is not
 * listed for a clan falls back to the default kept there.
 */
const CLAN_SKILLS: [ClanSkillType, title: string, cooldown: number, picture: string][] = [
  [ClanSkillType.NOISE, 'Noise', 120, iconPicture('sonic-shout', 280)],
  [ClanSkillType.DOD, 'DoD', 300, iconPicture('grim-reaper', 350)],
  [ClanSkillType.SUBLIM, 'Sublime', 900, iconPicture('angel-wings', 45)],
  [ClanSkillType.FOE, 'FoE', 600, iconPicture('fire-shield', 20)],
  [ClanSkillType.MASS_CLEANSE, 'Mass Cleanse', 180, iconPicture('holy-water', 190)],
  [ClanSkillType.MIRACLE, 'Miracle', 1800, iconPicture('sunbeams', 130)],
]

export const clanSkillsOf = slice((clan: Clan): ClanSkill[] =>
  (isDemo(clan) ? CLAN_SKILLS : []).map(([type, title, cooldown, imageUrl], index) => ({
    id: index + 1,
    type,
    title,
    cooldown,
    imageUrl,
    order: index + 1,
    isActiveClanEvent: type !== ClanSkillType.MIRACLE,
  })),
)

/**
 * The order follows the id unless a record overrides it after spreading this.
 */
const timer = (id: number, title: string, cooldown: number, picture: string, hue: number): PersonalSkill => ({
  id,
  title,
  cooldown,
  imageUrl: iconPicture(picture, hue),
  order: id,
  isActive: true,
  lastUsedAt: null,
})

/** `ownerId` is a party for a party skill and a user for a personal one. */
export type Owned<Skill> = Skill & { ownerId: number }

/**
 * Spread it before any assignment, or it would wipe that assignment out. The records share this
 * one empty array, so give a skill a new assignedClasses rather than pushing into it.
 */
const EVERYONE = { assignedUserId: null, assignedClasses: [] }

export const partySkillsOf = slice((clan: Clan): Owned<PartySkill>[] => {
  if (!isDemo(clan)) return []
  const healers = [CharacterClass.CARDINAL, CharacterClass.EVAS_SAINT, CharacterClass.SHILLIEN_SAINT]
  // Owners 1 and 2 are Night Owls and Iron Vanguard, the first two parties seeded. User 4 is the
  // sub-leader in the first and user 1 leads the second, so reordering sandbox/seed/roster.ts
  // would hand these skills to others. Ids run through the whole clan, whereas order starts again
  // at 1 for the second party.
  return [
    { ...timer(1, 'Rally Cry', 90, 'hunting-horn', 35), ...EVERYONE, ownerId: 1 },
    { ...timer(2, 'Group Heal', 150, 'healing', 140), ...EVERYONE, assignedClasses: healers, ownerId: 1 },
    { ...timer(3, 'Shield Wall', 600, 'shield-reflect', 210), ...EVERYONE, assignedUserId: 4, ownerId: 1 },
    { ...timer(4, 'Smoke Veil', 240, 'smoke-bomb', 270), ...EVERYONE, isActive: false, ownerId: 1 },
    { ...timer(5, 'War Drums', 120, 'drum', 10), ...EVERYONE, order: 1, ownerId: 2 },
    { ...timer(6, 'Last Stand', 480, 'sword-altar', 220), ...EVERYONE, assignedUserId: 1, order: 2, ownerId: 2 },
  ]
})

export const personalSkillsOf = slice((clan: Clan): Owned<PersonalSkill>[] => {
  if (!isDemo(clan)) return []
  // User 1 is the clan leader and user 3 the leader of Night Owls. The switched-off timer and the
  // second owner give the routes something to tell apart.
  return [
    { ...timer(1, 'Clan Gate', 3600, 'magic-portal', 255), ownerId: 1 },
    { ...timer(2, 'Battle Elixir', 300, 'potion-ball', 330), ownerId: 1 },
    { ...timer(3, 'Siege Banner', 1200, 'knight-banner', 50), isActive: false, ownerId: 1 },
    { ...timer(4, 'Escape Scroll', 60, 'tied-scroll', 170), order: 1, ownerId: 3 },
  ]
})
