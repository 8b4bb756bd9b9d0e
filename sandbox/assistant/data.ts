/*
 * Keeps the assistant's state: limits and questions for each clan, proposals for each user,
 * ratings for the whole world. Each slice is called with its owner and returns the live object,
 * which callers change in place. Limits and questions come together in quotaOf, which the ask
 * route uses to refuse a question and to report what is left.
 */
import { AnswerRating, CLAN_LEADERSHIP_ROLES, PARTY_LEADERSHIP_ROLES } from '@tarnwick/common'
import type {
  AssistantActionResult,
  AssistantLimits,
  AssistantQuota,
  AssistantRating,
  AssistantRatingRow,
} from '@/api/records/assistant'
import type { Clan, StoredUser } from '../core/model'
import { slice } from '../core/slice'
import { DAY, dayFromToday, HOUR, isoAgo } from '../core/time'
import type { World } from '../core/world'
import { isDemo } from '../seed/clans'

/**
 * Apply where a clan has set no limit of its own.
 */
const DEFAULT_LIMITS = { clanLeader: 100, partyLeader: 50, member: 20 }

/**
 * Null means "not set" and is different from 0.
 */
export const assistantLimitsOf = slice((_clan: Clan): AssistantLimits => ({
  clanLeader: null,
  partyLeader: null,
  member: null,
}))

/**
 * The clan's leadership is tested first, so its limit wins over a party leader's. A limit of 0 is
 * kept, because only null falls back to the default, and it stops that role from asking at all.
 */
export function dailyLimit(clan: Clan, { role }: StoredUser): number {
  const limits = assistantLimitsOf(clan)
  if (CLAN_LEADERSHIP_ROLES.includes(role)) return limits.clanLeader ?? DEFAULT_LIMITS.clanLeader
  if (PARTY_LEADERSHIP_ROLES.includes(role)) return limits.partyLeader ?? DEFAULT_LIMITS.partyLeader
  return limits.member ?? DEFAULT_LIMITS.member
}

/** One entry per answered question. The demo accounts have asked nothing today. */
export const questionsOf = slice((clan: Clan): { userId: number; day: string }[] =>
  isDemo(clan)
    ? Array.from({ length: 180 }, (_, index) => ({ userId: 20 + (index % 25), day: dayFromToday(-(index % 14)) }))
    : [],
)

/**
 * Counts the questions of the current day, so the quota starts again when the day changes. Nothing
 * is capped: after an administrator lowers a limit to 20, a user with 30 questions has used 30 of
 * 20.
 */
export function quotaOf(clan: Clan, user: StoredUser): AssistantQuota {
  const today = dayFromToday(0)
  const used = questionsOf(clan).filter(({ userId, day }) => userId === user.id && day === today).length
  return { used, limit: dailyLimit(clan, user) }
}

/**
 * Can be performed once, and until expiresAt, in milliseconds on the world's clock. The confirm
 * route sets isUsed and adds kind to the result, since perform leaves it out.
 */
interface Proposal {
  expiresAt: number
  isUsed: boolean
  perform: () => Omit<AssistantActionResult, 'kind'>
  kind: AssistantActionResult['kind']
}

/** The actions proposed to a user, by token. */
export const proposalsOf = slice((_user: StoredUser) => new Map<string, Proposal>())

/**
 * Ordered by falling age, because ratingsOf keeps this order and promises the oldest first. The
 * ratings page reverses it, so a new entry has to go where its age belongs.
 */
const DEMO_RATINGS = [
  {
    rating: AnswerRating.UP,
    age: 9 * DAY,
    userNickname: 'Wren',
    title: 'How many events did I miss this month?',
    answer: 'You missed **2 of 14** events:\n- Castle Siege\n- Field Fight',
  },
  {
    rating: AnswerRating.DOWN,
    age: 4 * DAY,
    userNickname: 'Brannoc',
    title: 'Which class should we recruit next?',
    answer: 'I could not tell from the setups. A second Cardinal is a safe choice.',
  },
  {
    rating: AnswerRating.UP,
    age: 2 * DAY,
    userNickname: 'Seraphine',
    title: "Which parties' reports are not checked yet?",
    answer: 'Two reports wait on the [activities page](/activities):\n1. **Night Owls**\n2. **Iron Vanguard**',
  },
  {
    rating: AnswerRating.UP,
    age: 7 * HOUR,
    userNickname: 'Aldric',
    title: 'Who are the top 3 by kills this month?',
    answer: '| Member | Kills |\n|---|---|\n| Brannoc | 212 |\n| Isolde | 187 |\n| Wren | 164 |',
  },
]

/** The rated conversations of all clans, oldest first. */
export const ratingsOf = slice((_world: World): (AssistantRatingRow & AssistantRating)[] =>
  DEMO_RATINGS.map(({ age, answer, ...fields }, index) => ({
    ...fields,
    id: index + 1,
    conversationId: `demo-${index + 1}`,
    transcript: `Q: ${fields.title}\n\nA: ${answer}`,
    updatedAt: isoAgo(age),
    tenantSlug: 'demo',
  })),
)
