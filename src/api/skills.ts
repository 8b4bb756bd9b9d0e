/*
 * Requests that read and edit the clan's skills.
 */
import { jsonEndpoint } from './endpoint'
import type { DataList } from './paging'
import type { ClanSkill, ClanSkillInput } from './records/skill'

/**
 * `create` and `update` promise no record back, so a new skill's id comes from reading the list.
 */
export const skillsApi = {
  getList: jsonEndpoint<DataList<ClanSkill>>('get', '/skills'),
  getOne: jsonEndpoint<ClanSkill>('get', '/skills/:id'),
  create: jsonEndpoint<unknown, { body: ClanSkillInput }>('post', '/skills'),
  update: jsonEndpoint<unknown, { body: ClanSkillInput }>('put', '/skills/:id'),
  delete: jsonEndpoint('delete', '/skills/:id'),
}
