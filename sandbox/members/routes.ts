import { createRoutes, matchesSearch, paged } from '../core/http'
import type { Clan, StoredUser } from '../core/model'
import { partyOf } from '../core/roster'

export function presentUser(clan: Clan, user: StoredUser) {
  const party = partyOf(clan, user.id)
  return {
    id: user.id,
    login: user.login,
    nickname: user.nickname,
    class: user.class,
    avatar: user.avatar,
    role: user.role,
    status: user.status,
    lastActivity: user.lastActivity,
    twoFactorEnabled: Boolean(user.recoveryCodes),
    party: party ? { id: party.id, title: party.title, shortName: party.shortName } : null,
  }
}

export const memberRoutes = createRoutes()

memberRoutes.get('/users', (c) => {
  const { clan, world } = c.var
  const { partyId, online, activity } = c.req.query()
  const rows = clan.users
    .filter((user) => matchesSearch(c, user.nickname, user.login) && (!online || world.isOnline(user)))
    .map((user) => presentUser(clan, user))
    .filter((user) => !partyId || user.party?.id === Number(partyId))
  if (activity) rows.sort((a, b) => (a.lastActivity ?? '').localeCompare(b.lastActivity ?? ''))
  return c.json(paged(c, activity === 'desc' ? rows.toReversed() : rows))
})

memberRoutes.get('/users/online', (c) => {
  const { clan, world } = c.var
  return c.json({ users: clan.users.filter((user) => world.isOnline(user)).map((user) => presentUser(clan, user)) })
})
