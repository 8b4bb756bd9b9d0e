import { queryOptions } from '@tanstack/react-query'
import { aiExtractApi } from '@/api/aiExtract'
import { clanServicesApi } from '@/api/clanServices'
import { healthApi } from '@/api/health'
import { overlayLinkApi } from '@/api/overlayLink'
import { queryKeys } from '@/api/queryKeys'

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
  refetchInterval: 30_000,
})
