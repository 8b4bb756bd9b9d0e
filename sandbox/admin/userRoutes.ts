/*
 * Manages the accounts of one clan for an administrator, and opens sessions that view the clan as
 * one of them. The clan is taken from the path first and the user is looked up inside it, so an id
 * from another clan does not match. Role changes and deletions go through the shared member
 * functions, which hold their rules.
 */
import { ErrorCode, UserRole } from '@tarnwick/common'
import type { NewTenantUser } from '@/api/records/tenant'
import { createRoutes, done, pathRecord, refuse, type Call } from '../core/http'
import { addUser, signedInUser } from '../core/roster'
import { HOUR } from '../core/time'
import { changeRole } from '../members/changeRole'
import { deletionRefusal, removeUser } from '../members/deletion'
import { pathClan, presentTenantUser } from './present'

const VIEW_AS_LIFETIME = 2 * HOUR

/**
 * Returns the clan along with the user because the role change, the deletion and the new session
 * need both.
 */
function pathAccount(c: Call) {
  const clan = pathClan(c)
  return { clan, user: pathRecord(c, clan.users, 'userId') }
}

export const adminUserRoutes = createRoutes()

adminUserRoutes.get('/admin/tenants/:slug/users', (c) => {
  const clan = pathClan(c)
  return c.json(clan.users.map((user) => presentTenantUser(c.var.world, clan, user)))
})

adminUserRoutes.post('/admin/tenants/:slug/users', async (c) => {
  const { world } = c.var
  const clan = pathClan(c)
  const { login, password, nickname } = await c.req.json<NewTenantUser>()
  // The lookup takes a login and no clan, as at sign-in, so a login has to be unique across clans.
  if (world.findAccount(login)) refuse(409, ErrorCode.LOGIN_ALREADY_TAKEN)
  // A new clan's first user has to be able to run it.
  const role = clan.users.length === 0 ? UserRole.CL : UserRole.MEMBER
  return c.json(presentTenantUser(world, clan, addUser(clan, { login, password, nickname, role })), 201)
})

adminUserRoutes.put('/admin/tenants/:slug/users/:userId/role', async (c) => {
  const { world } = c.var
  const { clan, user } = pathAccount(c)
  const { role } = await c.req.json<{ role: UserRole }>()
  changeRole({ world, clan }, user, role)
  return c.json(presentTenantUser(world, clan, user))
})

adminUserRoutes.post('/admin/tenants/:slug/users/:userId/2fa/reset', (c) => {
  // The stored codes are what switches the second step on. Without them the login route opens a
  // session straight after the password.
  delete pathAccount(c).user.recoveryCodes
  return done(c)
})

adminUserRoutes.delete('/admin/tenants/:slug/users/:userId', (c) => {
  const { clan, user } = pathAccount(c)
  // The refusal comes back as an error code and is not thrown, so it has to be tested before
  // removeUser runs.
  const refusal = deletionRefusal(clan, user)
  if (refusal) refuse(400, refusal)
  removeUser(clan, user)
  return done(c)
})

adminUserRoutes.post('/admin/tenants/:slug/users/:userId/view-as', async (c) => {
  const { world } = c.var
  const { allowChanges } = await c.req.json<{ allowChanges: boolean }>()
  // The expiry is counted on the world's clock, two hours ahead. The session is read-only unless
  // changes were allowed.
  const viewAs = { readOnly: !allowChanges, expiresAt: new Date(world.now() + VIEW_AS_LIFETIME).toISOString() }
  // The viewAs mark also keeps this session out of clientsOf, so the user does not appear online
  // because of it.
  return c.json(signedInUser(world.openSession({ ...pathAccount(c), viewAs })))
})
