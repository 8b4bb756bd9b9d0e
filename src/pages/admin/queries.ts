/*
 * Defines the queries of the admin pages, so that components reading the same data share one cache
 * entry and one way to fetch it. It also holds what a change of a tenant needs: an id to queue by,
 * and a hook that puts the answer into the cache.
 */
import { queryOptions, useQueryClient } from '@tanstack/react-query'
import { adminApi } from '@/api/admin'
import { applyAnswer, invalidateKeys } from '@/api/invalidation'
import { queryKeys } from '@/api/queryKeys'
import type { Tenant } from '@/api/records/tenant'
import { ONLINE_USERS_POLL_MS } from '@/hooks/useOnlineUsers'

/**
 * Inactive tenants are asked for explicitly. The flag is a query string value, hence text and not
 * a boolean.
 */
export const tenantsQuery = queryOptions({
  queryKey: queryKeys.adminTenants,
  queryFn: () => adminApi.listTenants({ query: { includeInactive: 'true' } }),
})

export const tenantQuery = (slug: string) =>
  queryOptions({
    queryKey: ['admin-tenant', slug],
    queryFn: () => adminApi.getTenant({ params: { slug } }),
  })

export const tenantUsersQuery = (slug: string) =>
  queryOptions({
    queryKey: queryKeys.adminTenantUsers(slug),
    queryFn: () => adminApi.listTenantUsers({ params: { slug } }),
    refetchInterval: ONLINE_USERS_POLL_MS,
  })

export const assistantUsageQuery = (slug: string) =>
  queryOptions({
    queryKey: ['admin-tenant-ai-usage', slug],
    queryFn: () => adminApi.getTenantAiAssistantUsage({ params: { slug } }),
  })

/**
 * The slug is part of the key, so the list of one tenant and the list across tenants are cached
 * apart.
 */
export const overlayDevicesQuery = (slug: string | undefined) =>
  queryOptions({
    queryKey: queryKeys.adminOverlayDevices(slug),
    queryFn: () => adminApi.listOverlayDevices({ query: { slug } }),
    refetchInterval: ONLINE_USERS_POLL_MS,
  })

/** Changes of one tenant wait for one another, since some of them send back a list that others change too. */
export const tenantWrites = (slug: string) => ({ id: `tenant-${slug}` })

/** Every change of a tenant answers its whole detail, which replaces the cached one. */
export function useApplyTenantDetail(slug: string) {
  const client = useQueryClient()
  return function applyTenantDetail(tenant: Tenant) {
    void applyAnswer(client, tenantQuery(slug).queryKey, () => tenant)
    // The answer covers only the detail. The tenants list and the assistant usage are separate
    // entries that it doesn't update, so they are invalidated.
    invalidateKeys(client, [queryKeys.adminTenants, assistantUsageQuery(slug).queryKey])
  }
}
