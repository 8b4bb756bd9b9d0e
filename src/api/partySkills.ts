/*
 * Typed calls to manage, use and reset party skills, plus the fetch function that the skills query
 * runs.
 */
import { jsonEndpoint } from './endpoint'
import type { DataList } from './paging'
import type { PartySkill, PartySkillInput } from './records/skill'

export const partySkillsApi = {
  getList: jsonEndpoint<DataList<PartySkill>>('get', '/party-skills'),
  create: jsonEndpoint<unknown, { body: PartySkillInput }>('post', '/party-skills'),
  update: jsonEndpoint<unknown, { body: PartySkillInput }>('put', '/party-skills/:id'),
  delete: jsonEndpoint('delete', '/party-skills/:id'),
  use: jsonEndpoint('post', '/party-skills/:id/use'),
  reset: jsonEndpoint('post', '/party-skills/:id/reset'),
}

/**
 * Takes no argument, so it can be a `queryFn` as it stands: React Query's context is not passed
 * on.
 */
export function fetchPartySkills() {
  return partySkillsApi.getList({ query: {} })
}
