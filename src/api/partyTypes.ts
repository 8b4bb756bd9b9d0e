import { jsonEndpoint } from './endpoint'
import type { PagedList } from './paging'
import type { PartyType } from './records/party'

export const partyTypesApi = {
  getList: jsonEndpoint<PagedList<PartyType>>('get', '/party-types'),
  getOne: jsonEndpoint('get', '/party-types/:id'),
  create: jsonEndpoint('post', '/party-types'),
  update: jsonEndpoint('put', '/party-types/:id'),
  delete: jsonEndpoint('delete', '/party-types/:id'),
  getSetups: jsonEndpoint('get', '/party-types/:partyTypeId/setups'),
  getSetup: jsonEndpoint('get', '/party-types/:partyTypeId/setups/:id'),
  createSetup: jsonEndpoint('post', '/party-types/:partyTypeId/setups'),
  updateSetup: jsonEndpoint('put', '/party-types/:partyTypeId/setups/:id'),
  deleteSetup: jsonEndpoint('delete', '/party-types/:partyTypeId/setups/:id'),
}
