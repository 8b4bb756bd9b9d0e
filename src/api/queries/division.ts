import { queryOptions } from '@tanstack/react-query'
import { clanEventDivisionsApi } from '../clanEventDivisions'
import { queryKeys } from '../queryKeys'

/** One division with its parties' charges. The poll goes on while the window is behind the game. */
export const divisionQuery = (id: number | string) =>
  queryOptions({
    queryKey: queryKeys.clanEventDivisions.detail(id),
    queryFn: () => clanEventDivisionsApi.getOne({ params: { id } }),
    refetchInterval: 5000,
    refetchIntervalInBackground: true,
  })
