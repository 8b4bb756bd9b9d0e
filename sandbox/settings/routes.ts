/*
 * Lists and changes a clan's settings and takes in its logo. Most settings are just stored, but a
 * new event schedule also has its events written. The logo is measured before it is stored, so a
 * refused picture leaves nothing behind.
 */
import { CLAN_LEADERSHIP_ROLES, ErrorCode, SettingType } from '@tarnwick/common'
import type { ClanSetting } from '@/api/records/setting'
import { createRoutes, paged, pathRecord, refuse, requireRole } from '../core/http'
import { storeUpload } from '../core/uploads'
import { scheduleOf, writeScheduledEvents } from '../events/schedule'
import { pictureSize } from './pictureSize'

export const settingRoutes = createRoutes()

settingRoutes.get('/settings', (c) => c.json(paged(c, c.var.clan.settings)))

settingRoutes.put('/settings/:id', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const setting = pathRecord(c, c.var.clan.settings)
  // Has to be read before meta is replaced, because writeScheduledEvents needs the schedule as it
  // was.
  const schedule = scheduleOf(c.var.clan)
  setting.meta = (await c.req.json<Pick<ClanSetting, 'meta'>>()).meta
  if (setting.type === SettingType.EVENTS_CREATE_SCHEDULE) writeScheduledEvents(c.var, schedule)
  return c.json(setting)
})

settingRoutes.post('/settings/clan-logo', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const { logo } = await c.req.parseBody()
  // A form field can also be missing or plain text, and neither has bytes to measure.
  if (!(logo instanceof File)) refuse(400, 'LOGO_REQUIRED')
  const size = pictureSize(Buffer.from(await logo.arrayBuffer()))
  // One pixel of rounding is allowed: at a height of 200, widths from 399 to 401 pass. A picture
  // whose size cannot be read gets the same refusal.
  if (!size || Math.abs(size.width - 2 * size.height) > 1) refuse(400, ErrorCode.CLAN_LOGO_NOT_2_TO_1)
  return c.json({ url: await storeUpload(c.var.world, logo) })
})
