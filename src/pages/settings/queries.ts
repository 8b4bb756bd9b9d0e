import { queryOptions, type QueryClient } from '@tanstack/react-query'
import { aiExtractApi } from '@/api/aiExtract'
import { clanServicesApi } from '@/api/clanServices'
import { healthApi } from '@/api/health'
import { applyAnswer } from '@/api/invalidation'
import { overlayLinkApi } from '@/api/overlayLink'
import { queryKeys } from '@/api/queryKeys'
import type { CurrentUser } from '@/store/currentUser'

export const aiExtractPermissionsQuery = queryOptions({
  queryKey: queryKeys.aiExtractPermissions,
  queryFn: () => aiExtractApi.getPermissions(),
})

export const overlayDevicesQuery = queryOptions({
  queryKey: queryKeys.overlayDevices,
  queryFn: () => overlayLinkApi.getDevices(),
})

export const clanServicesQuery = queryOptions({ queryKey: ['clan-services'], queryFn: () => clanServicesApi.list() })

export const systemHealthQuery = queryOptions({
  queryKey: ['system-health'],
  queryFn: () => healthApi.getHealth(),
  // That the server does not answer is what the page is there to say.
  meta: { isOptional: true },
  refetchInterval: 30_000,
})

/** What the signed-in user has just changed of their own record. */
export const applyToMe = (client: QueryClient, change: Partial<CurrentUser>) =>
  applyAnswer(client, queryKeys.me, (me?: CurrentUser) => me && { ...me, ...change })
