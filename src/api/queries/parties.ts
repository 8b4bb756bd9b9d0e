import { queryOptions } from '@tanstack/react-query'
import { partiesApi, type PartyFilter } from '../parties'
import { queryKeys } from '../queryKeys'

/** The id under which the server answers with the signed-in user's party. */
export const OWN_PARTY_ID = 'own'

export const partiesListQuery = (filter: PartyFilter) =>
  queryOptions({
    queryKey: queryKeys.parties.list(filter),
    queryFn: ({ signal }) => partiesApi.getList({ query: filter, signal }),
  })

/** One party with its members. */
export const partyQuery = (id: number | string) =>
  queryOptions({
    queryKey: queryKeys.partyManager.byId(id),
    queryFn: () => partiesApi.getOne({ params: { id } }),
  })

export const partyAllTimeStatisticsQuery = (id: number | string) =>
  queryOptions({
    queryKey: queryKeys.partyAllTimeStatistics.byParty(id),
    queryFn: () => partiesApi.getAllTimeStatistics({ params: { id } }),
  })
