import { ErrorCode } from '@tarnwick/common'
import type { MiddlewareHandler } from 'hono'
import { refuse, type SandboxEnv } from './http'
import { isoNow } from './time'

/** Lets a request through to its route with its session, clan and user, or refuses it as the server would. */
export const guard: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  if (c.req.path.startsWith('/api/v1/users/login')) return next()

  const { world } = c.var
  const token = c.req.header('authorization')?.replace('Bearer ', '')
  if (!token) refuse(401, ErrorCode.JWT_TOKEN_INVALID)

  // A token from before a restart is treated as expired, which sends its page back to sign-in.
  const session = world.findSession(token) ?? refuse(403, ErrorCode.JWT_TOKEN_EXPIRED)
  if (session.viewAs?.readOnly && c.req.method !== 'GET') refuse(403, ErrorCode.VIEW_AS_READ_ONLY)
  if (c.req.path.startsWith('/api/v1/admin/') && !session.user.isSystemAdmin) refuse(403, ErrorCode.FORBIDDEN)

  if (!session.viewAs) session.user.lastActivity = isoNow()
  c.set('session', session)
  c.set('clan', session.clan)
  c.set('user', session.user)
  return next()
}
