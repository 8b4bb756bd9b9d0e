import { type QueryKey, queryOptions } from '@tanstack/react-query'
import { partyTypesApi, type PartyTypeFilter } from '../partyTypes'

/** Party types have no shared key: each page keeps its list under a key of its own. */
export const partyTypesQuery = (queryKey: QueryKey, filter: PartyTypeFilter = {}) =>
  queryOptions({
    queryKey,
    queryFn: ({ signal }) => partyTypesApi.getList({ query: { limit: '100', ...filter }, signal }),
  })
