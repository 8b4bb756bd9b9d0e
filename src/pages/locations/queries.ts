/*
 * Holds the queries of the map pages and the helpers that keep their cached answers current. Keys
 * are built on the prefixes in `mapKeys`, so invalidating one prefix reaches every location, page
 * or variant below it. After a change, `addListed` and `changeListed` edit a cached list through
 * `applyAnswer`, and `refreshSpotViews` invalidates whatever depends on spots and claims.
 */
import { type QueryClient, type QueryKey, queryOptions, useQuery } from '@tanstack/react-query'
import { DEFAULT_SPOT_SETTINGS, type SpotSettings } from '@tarnwick/common'
import { applyAnswer, invalidateKeys } from '@/api/invalidation'
import { mapLocationsApi } from '@/api/mapLocations'
import { mapSpotsApi } from '@/api/mapSpots'
import type { DataList } from '@/api/paging'
import { partiesApi } from '@/api/parties'
import { partyTypesQuery } from '@/api/queries/partyTypes'
import type { MapSpot, SpotTier, SpotUpdate } from '@/api/records/spot'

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

/**
 * The id becomes a string in the key, so 5 from a record and '5' from an address share one cache
 * entry.
 */
export const locationQuery = (id: number | string) =>
  queryOptions({
    queryKey: [...mapKeys.location, String(id)],
    queryFn: () => mapLocationsApi.getOne({ params: { id } }),
  })

export const spotsQuery = (locationId: number) =>
  queryOptions({
    queryKey: [...mapKeys.spots, locationId],
    queryFn: () => mapSpotsApi.getList({ query: { locationId: String(locationId) } }),
  })

/**
 * Sits under the same prefix as the lists by location, so both are invalidated together; 'all'
 * cannot clash with a numeric id.
 */
export const allSpotsQuery = queryOptions({
  queryKey: [...mapKeys.spots, 'all'],
  queryFn: () => mapSpotsApi.getList({ query: { all: 'true' } }),
})

export const claimHistoryQuery = (id: number, page: number) =>
  queryOptions({
    queryKey: [...mapKeys.claims, id, page],
    queryFn: () => mapSpotsApi.getClaims({ params: { id }, query: { page: String(page), limit: HISTORY_PAGE_SIZE } }),
  })

/**
 * The key lies outside `mapKeys`, so `refreshSpotViews` does not touch it. With an infinite stale
 * time, going back to a period that is still cached shows the earlier answer without a new
 * request.
 */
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

/**
 * The defaults stand in while the settings load and also when loading fails, so callers need no
 * empty case.
 */
export function useSpotSettings(): SpotSettings {
  return useQuery(spotSettingsQuery).data ?? DEFAULT_SPOT_SETTINGS
}

export const spotTiersQuery = queryOptions({
  queryKey: mapKeys.tiers,
  queryFn: () => mapSpotsApi.getTiers(),
})

/**
 * Sorts a copy, since the list comes from the query cache. Equal positions fall back to the id:
 * positions 2, 1, 1 with ids 4, 9, 7 give the order 7, 9, 4.
 */
export const inTierOrder = (tiers: readonly SpotTier[]) =>
  tiers.toSorted((a, b) => a.position - b.position || a.id - b.id)

export function useSpotTiers() {
  const tiers = inTierOrder(useQuery(spotTiersQuery).data?.data ?? [])
  return { tiers, getTier: (id: number | null | undefined) => tiers.find((tier) => tier.id === id) }
}

/** Gives a spot as it is after an update. */
export function useSpotUpdate() {
  const { getTier } = useSpotTiers()
  // An absent `tierId` keeps the tier, while null removes it. An id that is not among the loaded
  // tiers also gives null.
  return (spot: MapSpot, { tierId, ...fields }: SpotUpdate): MapSpot => ({
    ...spot,
    ...fields,
    tier: tierId === undefined ? spot.tier : (getTier(tierId) ?? null),
  })
}

/** Shows a new record without waiting for the read that follows, which may fail: its maker would make another. */
export function addListed<Item extends { id: number }>(
  client: QueryClient,
  queryKey: QueryKey,
  item: Item,
): Promise<void> {
  // An item with the same id is taken out first, so a record that a read has already brought in
  // does not appear twice. It then stands last. Without a cached list there is nothing to edit,
  // and the updater returns undefined.
  return applyAnswer<QueryKey, DataList<Item>>(
    client,
    queryKey,
    (list) => list && { ...list, data: [...list.data.filter(({ id }) => id !== item.id), item] },
  )
}

/** Likewise for a changed record. Changed to nothing, it leaves the list. */
export function changeListed<Item extends { id: number }>(
  client: QueryClient,
  queryKey: QueryKey,
  id: number,
  change: (item: Item) => Item | undefined,
): Promise<void> {
  // `flatMap` drops an empty array, which is how an undefined result removes the item; other items
  // keep their place.
  return applyAnswer<QueryKey, DataList<Item>>(
    client,
    queryKey,
    (list) => list && { ...list, data: list.data.flatMap((item) => (item.id === id ? (change(item) ?? []) : item)) },
  )
}

/** Locations are included because their free-spot counts follow the claims. */
export function refreshSpotViews(client: QueryClient): void {
  invalidateKeys(client, [mapKeys.spots, mapKeys.claims, mapKeys.locations, mapKeys.location, mapKeys.tiers])
}
