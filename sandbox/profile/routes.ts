/*
 * Lets signed-in users change their own profile, Telegram link, digest setting and overlay
 * devices. Handlers act on the user held in the request context. Linking a device takes two steps:
 * a code is stored here, and redeeming it elsewhere turns it into a device.
 */
import { randomUUID } from 'node:crypto'
import type { OverlayLinkCode } from '@/api/overlayLink'
import { removeWhere } from '../core/collections'
import { type Call, createRoutes, done, pathRecord, refuse } from '../core/http'
import type { StoredUser } from '../core/model'
import { bannerPicture } from '../core/pictures'
import { MINUTE } from '../core/time'
import { updateCharacter } from '../core/roster'
import { feedbackOf } from '../feedback/data'
import { devicesOf, linkCodesOf } from './data'

/** There is no bot to open, so the one-time link leads to a picture. */
const BOT_LINK = bannerPicture('paper-plane', 200)

const ownDevices = (c: Call) => devicesOf(c.var.clan).filter(({ userId }) => userId === c.var.user.id)

export const profileRoutes = createRoutes()

profileRoutes.put('/users/me', async (c) => {
  const { world, user } = c.var
  const body = await c.req.json<Pick<StoredUser, 'login' | 'nickname' | 'class'>>()
  // Keeping one's own login skips the lookup, which would otherwise find the user's own account
  // and refuse.
  if (body.login !== user.login && world.findAccount(body.login)) refuse(409, 'LOGIN_TAKEN')
  // Feedback points to its author by login, so it must be renamed while user.login still holds the
  // old value to compare with.
  for (const request of feedbackOf(world)) if (request.userLogin === user.login) request.userLogin = body.login
  user.login = body.login
  updateCharacter(c.var.clan, user, { nickname: body.nickname, class: body.class })
  return done(c)
})

profileRoutes.post('/users/me/telegram', (c) => c.json({ url: BOT_LINK }))

profileRoutes.delete('/users/me/telegram', (c) => {
  delete c.var.user.telegramUsername
  return done(c)
})

profileRoutes.put('/users/me/weekly-digest', async (c) => {
  c.var.user.weeklyDigest = (await c.req.json<{ enabled: boolean }>()).enabled
  return done(c)
})

profileRoutes.post('/overlay-link/code', (c) => {
  // The first eight characters of a UUID come before its first dash, so the stored code has none,
  // matching redeemLinkCode, which strips a typed dash.
  const code = randomUUID().slice(0, 8).toUpperCase()
  linkCodesOf(c.var.clan).set(code, c.var.user.id)
  return c.json<OverlayLinkCode>({ code, expiresInMs: 10 * MINUTE })
})

profileRoutes.get('/overlay-link/devices', (c) => c.json({ data: ownDevices(c) }))

profileRoutes.delete('/overlay-link/devices/:id', (c) => {
  const device = pathRecord(c, ownDevices(c))
  // ownDevices returns a filtered copy, so the removal has to run on the clan's full list.
  removeWhere(devicesOf(c.var.clan), (other) => other === device)
  return done(c)
})
