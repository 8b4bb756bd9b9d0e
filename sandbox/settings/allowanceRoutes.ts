/*
 * Lets the clan's leadership see and set how many AI extractions a member may use in a week. The
 * limit lives on the user record, so a change shows up in the next listing without further
 * bookkeeping.
 */
import { CLAN_LEADERSHIP_ROLES, LEADERSHIP_ROLES } from '@tarnwick/common'
import type { AiExtractPermission, ExtractAllowance } from '@/api/records/extraction'
import { byId } from '../core/collections'
import { createRoutes, done, pathRecord, requireRole } from '../core/http'
import type { Clan, StoredUser } from '../core/model'
import { partyOf } from '../core/roster'

function presentPermission(clan: Clan, user: StoredUser): AiExtractPermission {
  // A user may lead without belonging to a party. All three party fields are then null, as is the
  // icon of a party that has no type.
  const party = partyOf(clan, user.id)
  return {
    userId: user.id,
    login: user.login,
    nickname: user.nickname,
    avatar: user.avatar,
    class: user.class,
    role: user.role,
    weeklyLimit: user.aiExtractWeeklyLimit,
    usedThisWeek: user.aiExtractUsedThisWeek,
    partyId: party?.id ?? null,
    partyTitle: party?.title ?? null,
    partyTypeIcon: byId(clan.partyTypes, party?.partyTypeId)?.icon ?? null,
  }
}

export const allowanceRoutes = createRoutes()

allowanceRoutes.get('/ai-extract/permissions', (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  // Two role lists are at work: CLAN_LEADERSHIP_ROLES decides who may look, LEADERSHIP_ROLES who
  // is listed.
  const leaders = c.var.clan.users.filter(({ role }) => LEADERSHIP_ROLES.includes(role))
  return c.json({ data: leaders.map((user) => presentPermission(c.var.clan, user)) })
})

allowanceRoutes.put('/ai-extract/permissions/:userId', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const { weeklyLimit } = await c.req.json<Pick<ExtractAllowance, 'weeklyLimit'>>()
  // The last argument names the path parameter that holds the id, as this route calls it userId.
  pathRecord(c, c.var.clan.users, 'userId').aiExtractWeeklyLimit = weeklyLimit
  return done(c)
})
