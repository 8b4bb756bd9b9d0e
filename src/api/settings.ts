import { jsonEndpoint, multipartEndpoint } from './endpoint'
import type { DataList } from './paging'
import type { ClanSetting } from './records/setting'

export const settingsApi = {
  getList: jsonEndpoint<DataList<ClanSetting>>('get', '/settings'),
  update: jsonEndpoint('put', '/settings/:id'),
  uploadClanLogo: multipartEndpoint('post', '/settings/clan-logo'),
  configureTelegramBot: jsonEndpoint('put', '/settings/bot/:botType'),
}
