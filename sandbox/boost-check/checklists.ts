/*
 * Builds three bilingual checklists as drafts without ids, out of small helpers and a few shared
 * attributes. When data.ts passes them to addSchema, each section, attribute and option is copied
 * and numbered, so one constant can stand in several lists. The copies are shallow: titles,
 * captions and class lists stay shared between schemas and have to be replaced, not changed in
 * place.
 */
import type { BoostCheckFieldType, CharacterClass } from '@tarnwick/common'
import { iconPicture } from '../core/pictures'
import type { AttributeDraft, SectionDraft } from './model'

const CASTERS: CharacterClass[] = ['ARCHMAGE', 'SOULTAKER', 'MYSTIC_MUSE', 'STORM_SCREAMER', 'CARDINAL', 'EVAS_SAINT']
const TANKS: CharacterClass[] = ['PHOENIX_KNIGHT', 'HELL_KNIGHT', 'EVAS_TEMPLAR', 'SHILLIEN_TEMPLAR']

const text = (en: string, uk: string) => ({ en, uk })
/**
 * The empty classes list means everybody to appliesTo. Items for certain classes override it after
 * the spread.
 */
const option = (en: string, uk: string, weight: number) => ({ title: text(en, uk), weight, classes: [] })
const attribute = (
  field: BoostCheckFieldType,
  en: string,
  uk: string,
  weight: number,
  url: string,
): AttributeDraft => ({ ...option(en, uk, weight), field, url })

/**
 * The best picked option counts against the heaviest one: +8 weighs 2 of 3 and earns 3 * 2 / 3 = 2
 * points. The options go from weakest to strongest, and the demo answers search them from the end.
 */
const WEAPON: AttributeDraft = {
  ...attribute('ANY_FROM', 'Weapon', 'Зброя', 3, iconPicture('broadsword', 205)),
  caption: text('The one you bring to sieges', 'Та, з якою ходите на облоги'),
  info: { MYSTIC_MUSE: text('A staff with Acumen', 'Посох з Acumen') },
  options: [
    option('Enchanted +4', 'Заточка +4', 1),
    option('Enchanted +8', 'Заточка +8', 2),
    option('Enchanted +12', 'Заточка +12', 3),
  ],
}

/**
 * The picks add up. For a caster the options weigh 1 + 1.5 + 0.5 = 3, so the ring alone earns 3 *
 * 1 / 3 = 1 point. For other classes the earring drops out of the divisor too, and the ring earns
 * 3 * 1 / 2.5 = 1.2.
 */
const JEWELS: AttributeDraft = {
  ...attribute('ALL_FROM', 'Epic jewels', 'Епічна біжутерія', 3, iconPicture('ring', 48)),
  options: [
    { ...option('Ring', 'Перстень', 1), url: iconPicture('ring', 48) },
    { ...option('Necklace', 'Намисто', 1.5), url: iconPicture('gem-pendant', 280) },
    { ...option('Earring of wisdom', 'Сережка мудрості', 0.5), url: iconPicture('earrings', 190), classes: CASTERS },
  ],
}

/**
 * Each option earns its share of max: 15 of 30 and 15 of 15 make 0.5 * 2 + 1 * 1 = 2 out of 3, so
 * about 1.33 of the 2 points.
 */
const SKILLS: AttributeDraft = {
  ...attribute('RANGE', 'Skill enchants', 'Заточка вмінь', 2, iconPicture('spell-book', 265)),
  options: [
    { ...option('Main skill', 'Основне вміння', 2), min: 0, max: 30 },
    { ...option('Defensive skill', 'Захисне вміння', 1), min: 0, max: 15 },
  ],
}

const NOBLESSE = attribute('BOOLEAN', 'Noblesse', 'Дворянство', 1, iconPicture('crown', 45))

/**
 * The only talisman is for TANKS, so other classes have no option left there and get the full
 * weight. The shield has the same effect through the attribute's own classes.
 */
export const CLAN_CHECKLIST: SectionDraft[] = [
  {
    title: text('Equipment', 'Спорядження'),
    attributes: [
      WEAPON,
      {
        ...attribute('BOOLEAN', 'Armor set', 'Комплект броні', 2, iconPicture('breastplate', 30)),
        caption: text('Full set, +6 or better', 'Повний, від +6'),
      },
      { ...attribute('BOOLEAN', 'Shield', 'Щит', 1, iconPicture('shield', 10)), classes: TANKS },
      {
        ...attribute('ANY_FROM', 'Cloak', 'Плащ', 1, iconPicture('cape', 330)),
        options: [{ ...option('Castle cloak', 'Плащ замку', 1), url: iconPicture('cape', 330) }],
      },
      JEWELS,
    ],
  },
  {
    title: text('Character', 'Персонаж'),
    attributes: [
      SKILLS,
      NOBLESSE,
      {
        ...attribute('ALL_FROM', 'Talismans', 'Талісмани', 1, iconPicture('rune-stone', 160)),
        options: [{ ...option('Talisman of guarding', 'Талісман захисту', 1), classes: TANKS }],
      },
    ],
  },
]

/**
 * Two parties are seeded from this list, and each copy gets its own attribute ids, so an answer to
 * one never counts for the other.
 */
export const PARTY_CHECKLIST: SectionDraft[] = [
  {
    title: text('Before a siege', 'Перед облогою'),
    attributes: [
      {
        ...attribute('RANGE', 'Supplies', 'Припаси', 2, iconPicture('potion-ball', 0)),
        options: [
          { ...option('Elixirs', 'Еліксири', 1), max: 50 },
          { ...option('Resurrection scrolls', 'Сувої воскресіння', 1), max: 10 },
        ],
      },
      attribute('BOOLEAN', 'Voice chat', 'Голосовий чат', 1, iconPicture('headphones', 190)),
      WEAPON,
    ],
  },
]

export const DRAFT_CHECKLIST: SectionDraft[] = [
  { title: text('Essentials', 'Головне'), attributes: [NOBLESSE, JEWELS, SKILLS] },
]
