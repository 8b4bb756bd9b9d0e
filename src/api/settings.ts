/*
 * Requests for the clan's settings, its logo and its bots' tokens.
 */
import { jsonEndpoint, multipartEndpoint } from './endpoint'
import type { DataList } from './paging'
import type { ClanSetting } from './records/setting'

/**
 * `update` needs the complete `meta`; `saveSetting` builds one from the stored fields and the
 * changed ones.
 */
export const settingsApi = {
  getList: jsonEndpoint<DataList<ClanSetting>>('get', '/settings'),
  update: jsonEndpoint<unknown, { body: Pick<ClanSetting, 'meta'> }>('put', '/settings/:id'),
  uploadClanLogo: multipartEndpoint<{ url: string }>('post', '/settings/clan-logo'),
  configureTelegramBot: jsonEndpoint<{ success: boolean }, { body: { token: string } }>(
    'put',
    '/settings/bot/:botType',
  ),
}
