import { useQuery } from '@tanstack/react-query'
import { fetchMe } from '@/api/fetchMe'
import { queryKeys } from '@/api/queryKeys'
import { useToken } from './useToken'

/**
 * The signed-in user, fresh from the server. Asks nothing while signed out. Unlike other reads this one is repeated
 * on every return to the window: a party is given and taken by others, and the server does not tell.
 */
export function useMe({ enabled = true }: { enabled?: boolean } = {}) {
  const token = useToken()
  return useQuery({
    queryKey: queryKeys.me,
    queryFn: fetchMe,
    enabled: enabled && !!token,
    refetchOnWindowFocus: 'always',
    // The frame and the parts of a page mount one after another, and each would read it anew.
    staleTime: 1000,
    // The stored user stands in.
    meta: { isOptional: true },
  })
}
