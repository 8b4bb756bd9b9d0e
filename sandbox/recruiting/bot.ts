/*
 * Holds each clan's recruiting bot settings and the routes that read and change them. The settings
 * are one object per clan, changed in place, and the application routes read isActive from it
 * before they let a message out.
 */
import { BotLanguage, CLAN_LEADERSHIP_ROLES } from '@tarnwick/common'
import type { RecruitingBotSettings } from '@/api/records/recruiting'
import { answerAvatar } from '../bots/pictures'
import { createRoutes, requireRole } from '../core/http'
import type { Clan } from '../core/model'
import { slice } from '../core/slice'
import { isDemo } from '../seed/clans'

/**
 * Outside the demo clan the bot starts inactive and without a username, until a token is accepted
 * or the settings are changed.
 */
export const recruitingBotOf = slice((clan: Clan): RecruitingBotSettings => ({
  botUsername: isDemo(clan) ? 'example_recruit_bot' : null,
  isActive: isDemo(clan),
  lastError: null,
  language: BotLanguage.UK,
  isOpen: true,
}))

export const recruitingBotRoutes = createRoutes()

recruitingBotRoutes.get('/recruiting/bot-settings', (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  return c.json(recruitingBotOf(c.var.clan))
})

recruitingBotRoutes.put('/recruiting/bot-settings', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  // Only the fields that were sent are overwritten; the rest keep their values.
  return c.json(Object.assign(recruitingBotOf(c.var.clan), await c.req.json<Partial<RecruitingBotSettings>>()))
})

recruitingBotRoutes.get('/recruiting/bot-settings/avatar', (c) => answerAvatar(c, 'hunting-horn', 30))

/** Any token but this one is taken, and belongs to the bot named after the clan. */
const REFUSED_TOKEN = 'bad'

recruitingBotRoutes.put('/settings/bot/:botType', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const { clan } = c.var
  // A refused token is still a normal answer, with success false, and leaves the settings
  // untouched.
  const success = (await c.req.json<{ token: string }>()).token !== REFUSED_TOKEN
  if (success)
    Object.assign(recruitingBotOf(clan), { botUsername: `${clan.slug}_recruit_bot`, isActive: true, lastError: null })
  return c.json({ success })
})
