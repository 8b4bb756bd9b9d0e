import { useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { queryKeys } from '@/api/queryKeys'
import { usersApi } from '@/api/users'
import { isClanLeadership } from '@/store/roles'

export const ONLINE_USERS_POLL_MS = 30_000

/** Who is online now. Only clan leadership may know; for anybody else the list stays empty. */
export function useOnlineUsers() {
  const enabled = isClanLeadership()
  const { data } = useQuery({
    queryKey: queryKeys.onlineUsers,
    queryFn: () => usersApi.getOnline(),
    enabled,
    refetchInterval: ONLINE_USERS_POLL_MS,
  })

  return useMemo(() => {
    const users = (enabled && data?.users) || []
    return { enabled, users, onlineIds: new Set(users.map(({ id }) => id)) }
  }, [enabled, data])
}
