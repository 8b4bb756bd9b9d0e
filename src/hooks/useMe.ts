import { useQuery } from '@tanstack/react-query'
import { fetchMe } from '@/api/fetchMe'
import { queryKeys } from '@/api/queryKeys'
import { useToken } from './useToken'

/** The signed-in user, fresh from the server. Asks nothing while signed out. */
export function useMe({ enabled = true }: { enabled?: boolean } = {}) {
  const token = useToken()
  return useQuery({ queryKey: queryKeys.me, queryFn: fetchMe, enabled: enabled && !!token })
}
