import { type QueryClient, queryOptions, useQuery } from '@tanstack/react-query'
import { DEFAULT_SPOT_SETTINGS, type SpotSettings } from '@tarnwick/common'
import { shouldRetryQuery } from '@/api/errors'
import { invalidateKeys } from '@/api/invalidation'
import { mapLocationsApi } from '@/api/mapLocations'
import { mapSpotsApi } from '@/api/mapSpots'
import { partiesApi } from '@/api/parties'
import { partyTypesQuery } from '@/api/queries/partyTypes'

const HISTORY_PAGE_SIZE = '10'

/** Private to the map pages. Each stands for every key that begins with it. */
export const mapKeys = {
  locations: ['map-locations'],
  location: ['map-location'],
  spots: ['map-spots'],
  claims: ['map-spot-claims'],
  tiers: ['map-spot-tiers'],
  settings: ['map-spot-settings'],
} as const

export const locationsQuery = queryOptions({
  queryKey: mapKeys.locations,
  queryFn: () => mapLocationsApi.getList(),
})

export const locationQuery = (id: number | string) =>
  queryOptions({
    queryKey: [...mapKeys.location, String(id)],
    queryFn: () => mapLocationsApi.getOne({ params: { id } }),
    retry: shouldRetryQuery,
  })

export const spotsQuery = (locationId: number) =>
  queryOptions({
    queryKey: [...mapKeys.spots, locationId],
    queryFn: () => mapSpotsApi.getList({ query: { locationId: String(locationId) } }),
  })

export const allSpotsQuery = queryOptions({
  queryKey: [...mapKeys.spots, 'all'],
  queryFn: () => mapSpotsApi.getList({ query: { all: 'true' } }),
})

export const claimHistoryQuery = (id: number, page: number) =>
  queryOptions({
    queryKey: [...mapKeys.claims, id, page],
    queryFn: () => mapSpotsApi.getClaims({ params: { id }, query: { page: String(page), limit: HISTORY_PAGE_SIZE } }),
  })

export const spotStatsQuery = (id: number, days: string) =>
  queryOptions({
    queryKey: ['map-spot-stats', id, days],
    queryFn: () => mapLocationsApi.getSpotStats({ params: { id }, query: { days } }),
    staleTime: Infinity,
  })

export const spotSettingsQuery = queryOptions({
  queryKey: mapKeys.settings,
  queryFn: () => mapSpotsApi.getSettings(),
})

export const spotPartiesQuery = queryOptions({
  queryKey: ['map-spots-parties'],
  queryFn: () => partiesApi.getList({ query: { limit: '100' } }),
})

export const spotPartyTypesQuery = partyTypesQuery(['map-spots-party-types'])

export function useSpotSettings(): SpotSettings {
  return useQuery(spotSettingsQuery).data ?? DEFAULT_SPOT_SETTINGS
}

export function useSpotTiers() {
  const { data } = useQuery({ queryKey: mapKeys.tiers, queryFn: () => mapSpotsApi.getTiers() })
  const tiers = (data?.data ?? []).toSorted((a, b) => a.position - b.position || a.id - b.id)
  return { tiers, getTier: (id: number | null | undefined) => tiers.find((tier) => tier.id === id) }
}

/** Locations are included because their free-spot counts follow the claims. */
export function refreshSpotViews(client: QueryClient): void {
  invalidateKeys(client, [mapKeys.spots, mapKeys.claims, mapKeys.locations, mapKeys.location, mapKeys.tiers])
}
