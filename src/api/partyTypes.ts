/*
 * Typed calls for party types and for the setups nested under each type.
 */
import { jsonEndpoint } from './endpoint'
import type { PagedList, PageQuery, UnsettledList } from './paging'
import type { PartySetup, PartySetupInput, PartyType, PartyTypeInput } from './records/party'

/**
 * partyTypesQuery sends these fields over a default `limit` of '100', so a limit given here wins.
 */
export interface PartyTypeFilter extends PageQuery {
  search?: string
  /**
   * Text, not a boolean; 'false' asks for the inactive types, while leaving it out sets no
   * condition.
   */
  isActive?: 'true' | 'false'
}

/**
 * In the plain calls `:id` is the party type, but in the setup calls it is the setup, and the type
 * moves to `:partyTypeId`.
 */
export const partyTypesApi = {
  getList: jsonEndpoint<PagedList<PartyType>, { query: PartyTypeFilter }>('get', '/party-types'),
  getOne: jsonEndpoint<PartyType>('get', '/party-types/:id'),
  create: jsonEndpoint<PartyType, { body: PartyTypeInput }>('post', '/party-types'),
  update: jsonEndpoint<PartyType, { body: PartyTypeInput }>('put', '/party-types/:id'),
  delete: jsonEndpoint('delete', '/party-types/:id'),
  getSetups: jsonEndpoint<UnsettledList<PartySetup>>('get', '/party-types/:partyTypeId/setups'),
  getSetup: jsonEndpoint<PartySetup>('get', '/party-types/:partyTypeId/setups/:id'),
  createSetup: jsonEndpoint<PartySetup, { body: PartySetupInput }>('post', '/party-types/:partyTypeId/setups'),
  updateSetup: jsonEndpoint<PartySetup, { body: PartySetupInput }>('put', '/party-types/:partyTypeId/setups/:id'),
  deleteSetup: jsonEndpoint('delete', '/party-types/:partyTypeId/setups/:id'),
}
