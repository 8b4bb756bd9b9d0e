/*
 * Signs users in and lets them read their own account and change their password. A correct
 * password opens a session at once, unless the account has recovery codes. In that case the
 * account waits under a random ticket, and the second route exchanges the ticket and a code for
 * the session.
 */
import { randomUUID } from 'node:crypto'
import { ErrorCode, UserStatus } from '@tarnwick/common'
import type { SignInAnswer } from '@/api/records/signIn'
import { createRoutes, done, refuse } from '../core/http'
import type { Session } from '../core/model'
import { currentUser, signedInUser } from '../core/roster'
import { slice } from '../core/slice'
import type { World } from '../core/world'
import { spendCode } from './twoFactor'

/**
 * Holds what openSession needs, by ticket, until the second step succeeds.
 */
const ticketsOf = slice((_world: World) => new Map<string, Omit<Session, 'token'>>())

export const authRoutes = createRoutes()

authRoutes.post('/users/login', async (c) => {
  const { world } = c.var
  const { login, password } = await c.req.json<{ login: string; password: string }>()
  const account = world.findAccount(login)
  // An unknown login and a wrong password get the same answer. The status is tested after this, so
  // it is told only to somebody who knows the password.
  if (!account || account.user.password !== password) refuse(400, ErrorCode.USER_DOES_NOT_EXIST)
  if (account.user.status === UserStatus.PENDING) refuse(403, ErrorCode.USER_IN_PENDING_STATUS)
  if (account.user.status === UserStatus.UNACTIVE) refuse(403, ErrorCode.USER_IN_UNACTIVE_STATUS)
  if (!account.user.recoveryCodes) return c.json<SignInAnswer>(signedInUser(world.openSession(account)))

  const ticket = randomUUID()
  ticketsOf(world).set(ticket, account)
  return c.json<SignInAnswer>({ twoFactorRequired: true, ticket })
})

authRoutes.post('/users/login/2fa', async (c) => {
  const { world } = c.var
  const { ticket, code } = await c.req.json<{ ticket: string; code: string }>()
  // The refusal throws, so the lines below can rely on having an account.
  const account = ticketsOf(world).get(ticket) ?? refuse(400, ErrorCode.TWO_FACTOR_TICKET_INVALID)
  // Runs before the ticket is deleted: if the code is refused, the same ticket serves for another
  // try. After a success the ticket is gone and cannot open a second session.
  spendCode(account.user, code)
  ticketsOf(world).delete(ticket)
  return c.json(signedInUser(world.openSession(account)))
})

authRoutes.get('/users/me', (c) => c.json(currentUser(c.var.session)))

// One handler serves both addresses, and each changes the password of the signed-in user.
authRoutes.on('PUT', ['/users/me/password', '/admin/me/password'], async (c) => {
  const { currentPassword, newPassword } = await c.req.json<{ currentPassword: string; newPassword: string }>()
  if (currentPassword !== c.var.user.password) refuse(400, ErrorCode.WRONG_CURRENT_PASSWORD)
  // A password the user has chosen is no longer temporary, so both fields change together.
  Object.assign(c.var.user, { password: newPassword, isTemporaryPassword: false })
  return done(c)
})
