import { jsonEndpoint } from './endpoint'
import type { DataList } from './paging'
import type { ClanSkill } from './records/skill'

export const skillsApi = {
  getList: jsonEndpoint<DataList<ClanSkill>>('get', '/skills'),
  getOne: jsonEndpoint('get', '/skills/:id'),
  create: jsonEndpoint('post', '/skills'),
  update: jsonEndpoint('put', '/skills/:id'),
  delete: jsonEndpoint('delete', '/skills/:id'),
}
