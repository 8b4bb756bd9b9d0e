/*
 * Serves a clan's roster: searching members, showing who is online, and creating, changing and
 * deleting accounts. Routes that act on an existing member fetch it through managedUser, which
 * weighs the caller's role against the target's. Member records go out through presentUser, which
 * names its fields one by one, so the password and the recovery codes are not sent along. Deleting
 * asks deletionRefusal first, since removeUser itself checks nothing.
 */
import { randomUUID } from 'node:crypto'
import { CLAN_LEADERSHIP_ROLES, ErrorCode, UserRole } from '@tarnwick/common'
import type { NewUserInput, User, UserInput } from '@/api/records/user'
import { createRoutes, done, matchesSearch, paged, pathRecord, refuse, requireRole, type Call } from '../core/http'
import type { Clan, StoredUser } from '../core/model'
import { addUser, partyOf, updateCharacter } from '../core/roster'
import { changeRole } from './changeRole'
import { deletionRefusal, removeUser } from './deletion'

/**
 * Two-factor login counts as enabled while recoveryCodes is set, so the reset route switches it
 * off by deleting that field.
 */
export function presentUser(clan: Clan, user: StoredUser): User {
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

/** Clan leadership manages the roster, but only a clan leader may touch or make another. */
function requireManager(c: Call, role: UserRole): void {
  requireRole(c, role === UserRole.CL ? [UserRole.CL] : CLAN_LEADERSHIP_ROLES)
}

function managedUser(c: Call): StoredUser {
  const user = pathRecord(c, c.var.clan.users)
  requireManager(c, user.role)
  return user
}

export const memberRoutes = createRoutes()

memberRoutes.get('/users', (c) => {
  const { clan, world } = c.var
  const { partyId, online, activity } = c.req.query()
  // The party filter comes after presentUser because it reads the party found there. Any non-empty
  // online value turns that filter on.
  const rows = clan.users
    .filter((user) => matchesSearch(c, user.nickname, user.login) && (!online || world.isOnline(user)))
    .map((user) => presentUser(clan, user))
    .filter((user) => !partyId || user.party?.id === Number(partyId))
  // Dates are compared as text, and a member without activity counts as '', so they come first, or
  // last with 'desc'. The sort works on a new array and leaves the clan's own order alone.
  if (activity) rows.sort((a, b) => (a.lastActivity ?? '').localeCompare(b.lastActivity ?? ''))
  return c.json(paged(c, activity === 'desc' ? rows.toReversed() : rows))
})

memberRoutes.get('/users/online', (c) => {
  const { clan, world } = c.var
  return c.json({ users: clan.users.filter((user) => world.isOnline(user)).map((user) => presentUser(clan, user)) })
})

memberRoutes.post('/users', async (c) => {
  const { clan, world } = c.var
  const { login, password, nickname, class: characterClass, status, role } = await c.req.json<NewUserInput>()
  requireManager(c, role)
  if (world.findAccount(login)) refuse(409, ErrorCode.USER_ALREADY_EXISTS)
  const user = addUser(clan, { login, password, nickname, class: characterClass, status, role })
  return c.json(presentUser(clan, user), 201)
})

memberRoutes.put('/users/:id', async (c) => {
  const { clan } = c.var
  const user = managedUser(c)
  const { nickname, class: characterClass = user.class, status, role } = await c.req.json<UserInput>()
  // managedUser has checked the role the member has now; this checks the one they would get.
  // Without it, somebody who is no clan leader could appoint one.
  requireManager(c, role)
  if (role !== user.role && user === c.var.user) refuse(403, ErrorCode.FORBIDDEN)

  // Changes begin only after every check, so a refused request leaves the member as they were.
  user.status = status
  changeRole(c.var, user, role)
  updateCharacter(clan, user, { nickname, class: characterClass })
  return c.json(presentUser(clan, user))
})

memberRoutes.delete('/users/:id', (c) => {
  const user = managedUser(c)
  const refusal = deletionRefusal(c.var.clan, user, c.var.user)
  if (refusal) refuse(400, refusal)
  removeUser(c.var.clan, user)
  return done(c)
})

memberRoutes.post('/users/:id/regenerate-password', (c) => {
  const user = managedUser(c)
  // Keeps 12 of the 32 hex digits. The fixed version digit of a random UUID is the 13th, so all of
  // these are random.
  user.password = randomUUID().replaceAll('-', '').slice(0, 12)
  return c.json({ password: user.password })
})

memberRoutes.post('/users/:id/2fa/reset', (c) => {
  delete managedUser(c).recoveryCodes
  return done(c)
})
