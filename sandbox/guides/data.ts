/*
 * Defines how guides and their comments are stored and builds the demo clan's set. Ratings, saves
 * and likes are kept by user id, so the counts and the current user's own state can be worked out
 * on reading. newGuide gives the blank state that both the POST route and the demo guides start
 * from, and the demo texts are parsed from shorthand into documents. The routes insert into and
 * remove from the array that guidesOf returns, so they rely on getting the same array for a clan
 * each time.
 */
import type { GuideDetailsRequest, GuideDocument } from '@/api/records/guide'
import type { Clan } from '../core/model'
import { bannerPicture } from '../core/pictures'
import { slice } from '../core/slice'
import { DAY, HOUR, isoAgo, MINUTE } from '../core/time'
import { isDemo } from '../seed/clans'
import { fromShorthand } from './shorthand'
import { ARCHER, ARCHER_BEFORE_ASSISTANT, HEALER, NEWCOMER, QUEEN_ANT, SIEGE, SPOILER } from './texts'

export interface StoredComment {
  id: number
  userId: number
  text: string
  likedBy: Set<number>
  createdAt: string
}

/**
 * Holds more than the API shows: presentGuide turns the collections into counts and flags for the
 * current user.
 */
export interface StoredGuide extends GuideDetailsRequest {
  id: number
  creatorId: number
  content: GuideDocument | null
  createdAt: string
  views: number
  /** Stars by user id. */
  ratings: Map<number, number>
  /**
   * User ids; being a set, it counts a guide saved twice by the same user once.
   */
  savedBy: Set<number>
  comments: StoredComment[]
  /**
   * Set while an assistant's change awaits a decision, and null otherwise. `contentBefore` is what
   * an undo restores, and it can itself be null if the guide had no content before.
   */
  assistantEdit: { editedAt: string; contentBefore: GuideDocument | null } | null
}

/**
 * The collections are created on each call, so no two guides share them. An `age` of 0 means
 * created now.
 */
export function newGuide(details: GuideDetailsRequest, creatorId: number, age = 0): Omit<StoredGuide, 'id'> {
  return {
    ...details,
    creatorId,
    content: null,
    createdAt: isoAgo(age),
    views: 0,
    ratings: new Map(),
    savedBy: new Set(),
    comments: [],
    assistantEdit: null,
  }
}

/**
 * Ids of the demo accounts. Authorship, saves and comments are matched by these numbers, so they
 * have to agree with the seeded users.
 */
const [LEADER, CO_LEADER, PARTY_LEADER, SUB_LEADER, MEMBER] = [1, 2, 3, 4, 5]
/** From here on the ids belong to members without a demo account. */
const BYSTANDER = 20

/**
 * Gives each rating its own user, because a repeated key would overwrite the earlier stars:
 * rated(5, 4, 5, 4) maps users 20 to 23 to those stars, an average of 4.5.
 */
const rated = (...stars: number[]) => new Map(stars.map((given, index) => [BYSTANDER + index, given]))

function comment(id: number, userId: number, age: number, likes: number, text: string): StoredComment {
  // Three likes give the set 20, 21, 22, so none of the demo accounts has liked a comment yet.
  const likedBy = new Set(Array.from({ length: likes }, (_, index) => BYSTANDER + index))
  return { id, userId, text, likedBy, createdAt: isoAgo(age) }
}

type Seed = Omit<GuideDetailsRequest, 'isPublished'> & Partial<StoredGuide>

function guide(id: number, creatorId: number, days: number, text: string, seed: Seed): StoredGuide {
  // `isPublished` stands before the seed, so a seed can turn it off, as the sixth guide does to
  // stay a draft.
  const blank = newGuide({ isPublished: true, ...seed }, creatorId, days * DAY)
  // The seed is spread a second time because newGuide resets views, ratings, saves, comments and
  // the assistant edit after copying the details. Without it the first guide's 214 views would be
  // 0.
  return { ...blank, id, content: fromShorthand(text), ...seed }
}

/**
 * A function, so that each call builds its own maps and sets and measures the ages from the
 * current time. Comment ids need to be unique only within their guide, and comments are listed
 * oldest first.
 */
const demoGuides = () => [
  guide(1, LEADER, 3, SIEGE, {
    title: 'Castle defence: who stands where',
    description:
      'Posts for every party, what to bring, and what we do when the outer gate falls. Read before every siege.',
    type: 'PHOENIX_KNIGHT',
    tags: ['Siege', 'PvP'],
    image: bannerPicture('castle', 215),
    views: 214,
    ratings: rated(5, 5, 4, 5, 5, 4, 5),
    savedBy: new Set([LEADER, PARTY_LEADER]),
    comments: [
      comment(1, PARTY_LEADER, 2 * DAY, 4, 'Night Owls take the walls again. Can we get a second healer up there?'),
      comment(2, LEADER, 5 * HOUR, 2, 'Yes, one from the reserve.\nTalk to Seraphine before the gathering.'),
      comment(3, MEMBER, 40 * MINUTE, 0, 'The east ramp tip saved me twice last time, thanks.'),
    ],
  }),
  guide(2, SUB_LEADER, 9, HEALER, {
    title: 'Cardinal in mass PvP',
    description: 'Positioning, heal priority and the gear worth saving for.',
    type: 'CARDINAL',
    tags: ['PvP', 'Healer'],
    image: bannerPicture('healing', 150),
    views: 131,
    ratings: rated(5, 4, 5, 4),
    savedBy: new Set([LEADER, MEMBER]),
    comments: [comment(1, CO_LEADER, 8 * DAY, 3, 'Required reading for every new healer.')],
  }),
  guide(3, PARTY_LEADER, 14, ARCHER, {
    title: 'Archer party: assist and kiting',
    description: 'How nine bows become one. Target order and the habits that keep you out of reach.',
    type: 'SAGITTARIUS',
    tags: ['PvP', 'Archer'],
    image: bannerPicture('high-shot', 350),
    views: 88,
    ratings: rated(4, 4, 5),
    assistantEdit: { editedAt: isoAgo(3 * HOUR), contentBefore: fromShorthand(ARCHER_BEFORE_ASSISTANT) },
  }),
  guide(4, CO_LEADER, 21, QUEEN_ANT, {
    title: 'Queen Ant without a wipe',
    description: 'Scouting shifts, the nurses, and why your main character has to stay outside.',
    type: 'SHILLIEN_TEMPLAR',
    tags: ['Raid', 'PvE'],
    image: bannerPicture('ant', 32),
    views: 167,
    ratings: rated(5, 3, 4, 4, 5),
  }),
  guide(5, CO_LEADER, 40, NEWCOMER, {
    title: 'Your first week in Ashen Crown',
    description: 'Voice, Telegram, the boost check and how the drop is shared.',
    type: 'HIEROPHANT',
    tags: ['Newcomers'],
    image: bannerPicture('scroll-unfurled', 265),
    views: 302,
  }),
  guide(6, MEMBER, 1, SPOILER, {
    title: 'Spoiling mithril for the clan warehouse',
    description: 'Where the ore drops best and who to send it to.',
    type: 'FORTUNE_SEEKER',
    tags: ['PvE', 'Crafting'],
    image: bannerPicture('ore', 185),
    views: 4,
    isPublished: false,
  }),
]

/**
 * Clans other than the demo one start without guides.
 */
export const guidesOf = slice((clan: Clan): StoredGuide[] => (isDemo(clan) ? demoGuides() : []))
