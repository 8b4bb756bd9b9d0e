/*
 * Serves the assistant to a signed-in user: the quota, questions, confirmed actions and ratings. A
 * question passes the feature switch and the daily limit before the script answers it, and is
 * counted afterwards. An answer may carry the token of a proposed action, which the confirm route
 * exchanges for the result.
 */
import { ErrorCode, Feature } from '@tarnwick/common'
import type {
  AssistantActionResult,
  AssistantAskRequest,
  AssistantRating,
  AssistantReply,
} from '@/api/records/assistant'
import { insert, removeWhere } from '../core/collections'
import { createRoutes, done, refuse } from '../core/http'
import { dayFromToday, isoNow } from '../core/time'
import { proposalsOf, questionsOf, quotaOf, ratingsOf } from './data'
import { answerQuestion } from './script'

export const assistantRoutes = createRoutes()

assistantRoutes.get('/ai-assistant/quota', (c) => c.json(quotaOf(c.var.clan, c.var.user)))

assistantRoutes.post('/ai-assistant/ask', async (c) => {
  const { clan, user } = c.var
  if (clan.disabledFeatures.includes(Feature.AI_ASSISTANT)) refuse(403, ErrorCode.FEATURE_DISABLED)
  const { used, limit } = quotaOf(clan, user)
  // With a limit of 20, the question asked at 19 used is answered and the next one is refused.
  if (used >= limit) refuse(429, ErrorCode.AI_ASSISTANT_DAILY_LIMIT)

  // The question is recorded after the answer, so one that fails costs nothing. The quota is then
  // read again to include it.
  const reply = await answerQuestion(c.var, await c.req.json<AssistantAskRequest>())
  questionsOf(clan).push({ userId: user.id, day: dayFromToday(0) })
  return c.json<AssistantReply>({ ...reply, quota: quotaOf(clan, user) })
})

assistantRoutes.post('/ai-assistant/actions/confirm', async (c) => {
  const { token } = await c.req.json<{ token: string }>()
  const proposal = proposalsOf(c.var.user).get(token)
  // Tested before the expiry, so a used token is reported as used even after its time has run out.
  // An unknown token is answered like an expired one.
  if (proposal?.isUsed) refuse(409, ErrorCode.AI_ASSISTANT_ACTION_USED)
  if (!proposal || proposal.expiresAt < c.var.world.now()) refuse(410, ErrorCode.AI_ASSISTANT_ACTION_EXPIRED)
  // Marked before the work is done, so a repeated confirmation cannot perform it twice.
  proposal.isUsed = true
  return c.json<AssistantActionResult>({ kind: proposal.kind, ...proposal.perform() })
})

assistantRoutes.post('/ai-assistant/ratings', async (c) => {
  const { world, clan, user } = c.var
  const rating = await c.req.json<AssistantRating>()
  // A conversation has one rating: a new one replaces the old and takes its place among the
  // latest.
  removeWhere(ratingsOf(world), ({ conversationId }) => conversationId === rating.conversationId)
  // The clan and nickname come after the spread, so the session decides them and not the body.
  insert(ratingsOf(world), { ...rating, updatedAt: isoNow(), tenantSlug: clan.slug, userNickname: user.nickname })
  return done(c)
})
