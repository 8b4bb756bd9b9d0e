/*
 * Holds the queries and mutations behind the notification panel. Unread items and their count are
 * polled, read items are fetched on demand, and both mutations end in refreshNotifications, which
 * makes the lists and the badge catch up with the server.
 */
import { useMutation, useQuery, useQueryClient, type QueryClient } from '@tanstack/react-query'
import { invalidateKeys } from '@/api/invalidation'
import { notificationsApi } from '@/api/notifications'
import { queryKeys } from '@/api/queryKeys'

const POLL_MS = 60_000
/**
 * The leaving style in CardFrame has to finish within this time, or the refresh can remove the
 * card in the middle of its fade.
 */
const FADE_OUT_MS = 200

export function refreshNotifications(queryClient: QueryClient) {
  void invalidateKeys(queryClient, [queryKeys.notifications.all, queryKeys.notifications.unreadCount])
}

function listQuery(status: 'read' | 'unread') {
  return {
    queryKey: queryKeys.notifications.byStatus(status),
    // The query takes strings, so the boolean becomes 'true' or 'false'. Each list asks for at
    // most 50 items.
    queryFn: () => notificationsApi.getNotifications({ query: { is_read: String(status === 'read'), limit: '50' } }),
    meta: { isOptional: true },
  }
}

export function useNotifications({ fetchRead }: { fetchRead: boolean }) {
  const unread = useQuery({ ...listQuery('unread'), refetchInterval: POLL_MS })
  const read = useQuery({ ...listQuery('read'), enabled: fetchRead })
  // Counted apart because the unread list is capped. Until this answers, unreadCount uses the
  // total sent with the unread list, and then 0.
  const counted = useQuery({
    queryKey: queryKeys.notifications.unreadCount,
    queryFn: () => notificationsApi.getUnreadCount(),
    refetchInterval: POLL_MS,
    meta: { isOptional: true },
  })

  return {
    /** Until then an empty list means nothing. */
    isKnown: unread.data !== undefined && (!fetchRead || read.data !== undefined),
    unread: unread.data?.data ?? [],
    read: read.data?.data ?? [],
    unreadCount: counted.data?.count ?? unread.data?.pagination.totalRows ?? 0,
  }
}

export function useMarkAllAsRead() {
  const queryClient = useQueryClient()
  return useMutation({
    mutationFn: () => notificationsApi.markAllAsRead(),
    onSuccess: () => refreshNotifications(queryClient),
  })
}

/** With `fade`, the lists are read again only after the card has had time to fade out. */
export function useMarkAsRead(id: number, { fade }: { fade: boolean }) {
  const queryClient = useQueryClient()
  return useMutation({
    mutationFn: () => notificationsApi.markAsRead({ params: { id: String(id) } }),
    onSuccess() {
      // The timer belongs to no component, so the refresh happens even if the card is gone by
      // then. Without fade the delay is 0.
      setTimeout(() => refreshNotifications(queryClient), fade ? FADE_OUT_MS : 0)
    },
  })
}
