/*
 * Serves a clan's list of services, the request to have one switched on, and a health report. A
 * request only notes who asked and when; the status that the list shows is derived in
 * sandbox/services/data.ts. In the health report just the recruiting bot reflects the clan's own
 * state, and the rest is fixed.
 */
import { CLAN_LEADERSHIP_ROLES, ServiceHealth, SettingType } from '@tarnwick/common'
import type { SystemHealth } from '@/api/health'
import { createRoutes, done, requireRole } from '../core/http'
import { isoNow } from '../core/time'
import { recruitingBotOf } from '../recruiting/bot'
import { clanServices, serviceTerms } from './data'

export const serviceRoutes = createRoutes()

serviceRoutes.get('/clan-services', (c) => c.json({ data: clanServices(c.var.clan) }))

serviceRoutes.post('/clan-services/:feature/request', (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const terms = serviceTerms(c.var.clan, c.req.param('feature'))
  // A second request overwrites the time and name of the first. The feature itself stays off until
  // setService decides.
  terms.requestedAt = isoNow()
  terms.requestedBy = c.var.user.nickname
  return done(c)
})

serviceRoutes.get('/healthcheck', (c) => {
  const { botUsername, isActive } = recruitingBotOf(c.var.clan)
  return c.json<SystemHealth>({
    database: { status: ServiceHealth.UP, latency: 4 },
    webhooks: [
      {
        botType: SettingType.TG_TARNWICK_BOT,
        configured: true,
        botUsername: 'example_tarnwick_bot',
        status: ServiceHealth.UP,
      },
      {
        botType: SettingType.TG_RECRUITMENT_BOT,
        configured: Boolean(botUsername),
        botUsername: botUsername ?? undefined,
        status: isActive ? ServiceHealth.UP : ServiceHealth.DOWN,
      },
    ],
  })
})

// Nothing is registered here, and the bot type in the path is not read; past the role check the
// call simply succeeds.
serviceRoutes.post('/healthcheck/webhook/:botType/reregister', (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  return done(c)
})
