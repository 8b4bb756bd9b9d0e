import { CLAN_LEADERSHIP_ROLES } from '@tarnwick/common'
import type { ClanSetting } from '@/api/records/setting'
import { createRoutes, paged, pathRecord, requireRole } from '../core/http'

export const settingRoutes = createRoutes()

settingRoutes.get('/settings', (c) => c.json(paged(c, c.var.clan.settings)))

settingRoutes.put('/settings/:id', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const setting = pathRecord(c, c.var.clan.settings)
  setting.meta = (await c.req.json<Pick<ClanSetting, 'meta'>>()).meta
  return c.json(setting)
})
