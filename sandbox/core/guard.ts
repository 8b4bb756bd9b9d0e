import { ErrorCode } from '@tarnwick/common'
import type { MiddlewareHandler } from 'hono'
import { refuse, type SandboxEnv } from './http'
import type { StoredUser } from './model'
import { isoNow } from './time'

/** Closed to an administrator who views the clan as this user, even with changes allowed. */
const isWayIn = (path: string, { id }: StoredUser) =>
  new RegExp(`/users/(me|${id})/(password|2fa|telegram|regenerate-password|generate-fake-credentials)`).test(path)

/** Lets a request through to its route with its session, clan and user, or refuses it as the server would. */
export const guard: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  if (c.req.path.startsWith('/api/v1/users/login')) return next()

  const { world } = c.var
  const token = c.req.header('authorization')?.replace('Bearer ', '')
  if (!token) refuse(401, ErrorCode.JWT_TOKEN_INVALID)

  // A token from before a restart is treated as expired, which sends its page back to sign-in.
  const session = world.findSession(token) ?? refuse(403, ErrorCode.JWT_TOKEN_EXPIRED)
  if (session.viewAs && c.req.method !== 'GET') {
    if (session.viewAs.readOnly) refuse(403, ErrorCode.VIEW_AS_READ_ONLY)
    if (isWayIn(c.req.path, session.user)) refuse(403, ErrorCode.FORBIDDEN)
  }
  if (c.req.path.startsWith('/api/v1/admin/') && !session.user.isSystemAdmin) refuse(403, ErrorCode.FORBIDDEN)

  if (!session.viewAs) session.user.lastActivity = isoNow()
  c.set('session', session)
  c.set('clan', session.clan)
  c.set('user', session.user)
  return next()
}
