/*
 * Serves the administration of clans: creating and removing them, their features, services and
 * assistant limits, and figures gathered across them. Handlers that change a clan find it by slug,
 * write to the stored record and answer with the full view built afterwards. Overlay devices and
 * assistant ratings are read from several clans at once.
 */
import { AnswerRating, ErrorCode, type Feature, SERVICE_FEATURES } from '@tarnwick/common'
import type { RatingList } from '@/api/ratings'
import type { AssistantLimits } from '@/api/records/assistant'
import type { NewTenant, ServiceDecision, TenantAssistantUsage, TenantDevice } from '@/api/records/tenant'
import { assistantLimitsOf, dailyLimit, questionsOf, ratingsOf } from '../assistant/data'
import { byId, nextId, removeWhere, sumBy } from '../core/collections'
import { createRoutes, done, paged, refuse, type Call } from '../core/http'
import { dayFromToday } from '../core/time'
import { devicesOf } from '../profile/data'
import { emptyClan } from '../seed/clans'
import { serviceTerms, setService } from '../services/data'
import { pathClan, presentTenant } from './present'

/**
 * A flat price per question: 100 questions in a month are shown as 2.10 dollars.
 */
const QUESTION_COST_USD = 0.021

/**
 * Finds the clan again by its slug, so a handler that calls this after its write answers with the
 * new state.
 */
const tenantDetail = (c: Call) => c.json(presentTenant(c.var.world, pathClan(c)))

export const adminRoutes = createRoutes()

adminRoutes.get('/admin/tenants', (c) => c.json(c.var.world.clans.map((clan) => presentTenant(c.var.world, clan))))

adminRoutes.post('/admin/tenants', async (c) => {
  const { world } = c.var
  const { name, slug } = await c.req.json<NewTenant>()
  // pathClan returns the first clan with a slug, so a second one with the same slug could not be
  // reached.
  if (world.clans.some((clan) => clan.slug === slug)) refuse(409, 'CONFLICT')
  // A new clan starts with all service features disabled. The list is copied so that the clan does
  // not share the constant's array.
  const clan = { ...emptyClan(nextId(world.clans), slug, name), disabledFeatures: [...SERVICE_FEATURES] }
  world.clans.push(clan)
  return c.json(presentTenant(world, clan), 201)
})

adminRoutes.get('/admin/tenants/:slug', tenantDetail)

adminRoutes.delete('/admin/tenants/:slug', (c) => {
  const { world } = c.var
  const clan = pathClan(c)
  removeWhere(world.clans, (other) => other === clan)
  // Sessions are kept in the map and marked as expired, because they still point at the removed
  // clan.
  for (const session of world.sessions.values()) if (session.clan === clan) session.expired = true
  return done(c)
})

adminRoutes.put('/admin/tenants/:slug/features', async (c) => {
  const { disabledFeatures } = await c.req.json<{ disabledFeatures: Feature[] }>()
  // The list replaces the old one as a whole: a feature left out of it becomes enabled.
  pathClan(c).disabledFeatures = disabledFeatures
  return tenantDetail(c)
})

adminRoutes.put('/admin/tenants/:slug/services/:feature', async (c) => {
  const clan = pathClan(c)
  const { active, activeUntil } = await c.req.json<ServiceDecision>()
  setService(clan, serviceTerms(clan, c.req.param('feature')).feature, active, activeUntil)
  return tenantDetail(c)
})

adminRoutes.put('/admin/tenants/:slug/ai-assistant-limits', async (c) => {
  // Merges into the stored limits: a field missing from the body keeps its value, and null brings
  // back the default used by dailyLimit.
  Object.assign(assistantLimitsOf(pathClan(c)), await c.req.json<AssistantLimits>())
  return tenantDetail(c)
})

adminRoutes.get('/admin/tenants/:slug/ai-assistant-usage', (c) => {
  const clan = pathClan(c)
  const today = dayFromToday(0)
  // Compares by prefix, so one function serves both periods: a full day matches that day, and its
  // first seven characters match the whole month.
  const askedIn = (period: string) => questionsOf(clan).filter(({ day }) => day.startsWith(period)).length
  const thisMonth = askedIn(today.slice(0, 'yyyy-MM'.length))
  // Capacity is what all users together may ask in a day. With the default limits, a clan leader
  // and two plain members give 100 + 20 + 20 = 140.
  return c.json<TenantAssistantUsage>({
    today: { questions: askedIn(today), capacity: sumBy(clan.users, (user) => dailyLimit(clan, user)) },
    month: { questions: thisMonth, costUsd: thisMonth * QUESTION_COST_USD },
  })
})

adminRoutes.get('/admin/overlay-devices', (c) => {
  const slug = c.req.query('slug')
  // Without a slug the devices of all clans are listed.
  const clans = c.var.world.clans.filter((clan) => !slug || clan.slug === slug)
  return c.json<TenantDevice[]>(
    clans.flatMap((clan) =>
      devicesOf(clan).map(({ userId, ...device }) => {
        // The owner may no longer be in the clan, and the device is then listed with a null user.
        // The slug in front of the id keeps devices of different clans apart.
        const user = byId(clan.users, userId)
        return {
          ...device,
          id: `${clan.slug}-${device.id}`,
          clan: { slug: clan.slug, name: clan.name },
          user: user ? { id: user.id, role: user.role, nickname: user.nickname } : null,
        }
      }),
    ),
  )
})

adminRoutes.get('/ai-assistant-ratings', (c) => {
  if (!c.var.user.isSystemAdmin) refuse(403, ErrorCode.FORBIDDEN)
  // Without a rating every row passes. The list is reversed to put the newest first, while the
  // totals count all rows, whatever filter or page was asked for.
  const rated = (rating: string | undefined) => ratingsOf(c.var.world).filter((row) => !rating || row.rating === rating)
  return c.json<RatingList>({
    ...paged(c, rated(c.req.query('rating')).toReversed()),
    totals: { up: rated(AnswerRating.UP).length, down: rated(AnswerRating.DOWN).length },
  })
})
