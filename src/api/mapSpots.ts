/*
 * Typed server calls for map spots: their tiers and settings, the spots themselves, and the claims
 * and rotations on a spot. An entry ties an HTTP method and a path to the types of its answer and
 * input; names after a colon in the path are filled from the caller's `params`.
 */
import type { SpotSettings } from '@tarnwick/common'
import { jsonEndpoint } from './endpoint'
import type { DataList, PagedList, PageQuery } from './paging'
import type {
  ClaimInput,
  MapSpot,
  RotationInput,
  SpotClaim,
  SpotInput,
  SpotList,
  SpotTier,
  SpotUpdate,
  TierUpdate,
} from './records/spot'

/**
 * getList needs a `locationId` or `all: 'true'`, the latter as text, so an empty query does not
 * compile. confirmClaim and cancelBooking name the claim in the path, while release takes an
 * optional `claimId` in its body. reorderTiers shares its verb and path shape with updateTier, the
 * word 'order' standing where a tier id would.
 */
export const mapSpotsApi = {
  getList: jsonEndpoint<SpotList, { query: { locationId: string } | { all: 'true' } }>('get', '/map-spots'),
  getTiers: jsonEndpoint<DataList<SpotTier>>('get', '/map-spots/tiers'),
  createTier: jsonEndpoint<unknown, { body: { name: string } }>('post', '/map-spots/tiers'),
  updateTier: jsonEndpoint<unknown, { body: TierUpdate }>('put', '/map-spots/tiers/:tierId'),
  deleteTier: jsonEndpoint('delete', '/map-spots/tiers/:tierId'),
  reorderTiers: jsonEndpoint<unknown, { body: { ids: number[] } }>('put', '/map-spots/tiers/order'),
  getSettings: jsonEndpoint<SpotSettings>('get', '/map-spots/settings'),
  updateSettings: jsonEndpoint<unknown, { body: SpotSettings }>('put', '/map-spots/settings'),
  create: jsonEndpoint<MapSpot, { body: SpotInput }>('post', '/map-spots'),
  update: jsonEndpoint<unknown, { body: SpotUpdate }>('put', '/map-spots/:id'),
  delete: jsonEndpoint('delete', '/map-spots/:id'),
  claim: jsonEndpoint<unknown, { body: ClaimInput }>('post', '/map-spots/:id/claim'),
  extend: jsonEndpoint('post', '/map-spots/:id/extend'),
  release: jsonEndpoint<unknown, { body: { claimId?: number } }>('post', '/map-spots/:id/release'),
  reassign: jsonEndpoint<unknown, { body: { partyId: number } }>('post', '/map-spots/:id/reassign'),
  createRotation: jsonEndpoint<unknown, { body: RotationInput }>('post', '/map-spots/:id/rotation'),
  confirmClaim: jsonEndpoint('post', '/map-spots/:id/claims/:claimId/confirm'),
  cancelBooking: jsonEndpoint('post', '/map-spots/:id/claims/:claimId/cancel'),
  getClaims: jsonEndpoint<PagedList<SpotClaim>, { query: PageQuery }>('get', '/map-spots/:id/claims'),
}
