/*
 * Reads the discharge group colours through one query definition, treated as fresh for five
 * minutes.
 */
import { queryOptions, useQuery } from '@tanstack/react-query'
import { partiesApi } from '@/api/parties'

export const DISCHARGE_GROUP_COLORS_KEY = ['discharge-group-colors'] as const

const FRESH_FOR_MS = 5 * 60_000

export const dischargeGroupColorsQuery = queryOptions({
  queryKey: DISCHARGE_GROUP_COLORS_KEY,
  queryFn: () => partiesApi.getDischargeGroupColors(),
  staleTime: FRESH_FOR_MS,
})

/** The colours the clan has chosen, by group number. */
export function useDischargeGroupColors() {
  // `select` narrows the result for this hook alone: the cache keeps the whole answer, so code
  // writing under this key must write that shape.
  return useQuery({ ...dischargeGroupColorsQuery, select: (answer) => answer.colors })
}
