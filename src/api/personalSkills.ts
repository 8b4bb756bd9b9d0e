/*
 * Typed calls to manage, use and reset personal skills, plus the fetch function that the skills
 * query runs.
 */
import { jsonEndpoint } from './endpoint'
import type { DataList } from './paging'
import type { PersonalSkill, PersonalSkillInput } from './records/skill'

export const personalSkillsApi = {
  getList: jsonEndpoint<DataList<PersonalSkill>>('get', '/personal-skills'),
  create: jsonEndpoint<unknown, { body: PersonalSkillInput }>('post', '/personal-skills'),
  update: jsonEndpoint<unknown, { body: PersonalSkillInput }>('put', '/personal-skills/:id'),
  delete: jsonEndpoint('delete', '/personal-skills/:id'),
  use: jsonEndpoint('post', '/personal-skills/:id/use'),
  reset: jsonEndpoint('post', '/personal-skills/:id/reset'),
}

/**
 * Sends an empty query and takes no argument, so React Query can call it directly without its
 * context reaching the request.
 */
export function fetchPersonalSkills() {
  return personalSkillsApi.getList({ query: {} })
}
