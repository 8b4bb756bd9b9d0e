import { jsonEndpoint } from './endpoint'

export const mapSpotsApi = {
  getList: jsonEndpoint('get', '/map-spots'),
  getTiers: jsonEndpoint('get', '/map-spots/tiers'),
  createTier: jsonEndpoint('post', '/map-spots/tiers'),
  updateTier: jsonEndpoint('put', '/map-spots/tiers/:tierId'),
  deleteTier: jsonEndpoint('delete', '/map-spots/tiers/:tierId'),
  reorderTiers: jsonEndpoint('put', '/map-spots/tiers/order'),
  getSettings: jsonEndpoint('get', '/map-spots/settings'),
  updateSettings: jsonEndpoint('put', '/map-spots/settings'),
  create: jsonEndpoint('post', '/map-spots'),
  update: jsonEndpoint('put', '/map-spots/:id'),
  delete: jsonEndpoint('delete', '/map-spots/:id'),
  claim: jsonEndpoint('post', '/map-spots/:id/claim'),
  extend: jsonEndpoint('post', '/map-spots/:id/extend'),
  release: jsonEndpoint('post', '/map-spots/:id/release'),
  reassign: jsonEndpoint('post', '/map-spots/:id/reassign'),
  createRotation: jsonEndpoint('post', '/map-spots/:id/rotation'),
  confirmClaim: jsonEndpoint('post', '/map-spots/:id/claims/:claimId/confirm'),
  cancelBooking: jsonEndpoint('post', '/map-spots/:id/claims/:claimId/cancel'),
  getClaims: jsonEndpoint('get', '/map-spots/:id/claims'),
}
