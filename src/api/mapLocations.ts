import { jsonEndpoint, multipartEndpoint } from './endpoint'

export const mapLocationsApi = {
  getList: jsonEndpoint('get', '/map-locations'),
  getOne: jsonEndpoint('get', '/map-locations/:id'),
  getSpotStats: jsonEndpoint('get', '/map-locations/:id/spot-stats'),
  create: jsonEndpoint('post', '/map-locations'),
  update: jsonEndpoint('put', '/map-locations/:id'),
  delete: jsonEndpoint('delete', '/map-locations/:id'),
  uploadMapImage: multipartEndpoint('put', '/map-locations/:id/map-image'),
  uploadPreview: multipartEndpoint('put', '/map-locations/:id/preview'),
  deletePreview: jsonEndpoint('delete', '/map-locations/:id/preview'),
  uploadImage: multipartEndpoint('post', '/map-locations/:id/images'),
  deleteImage: jsonEndpoint('delete', '/map-locations/:id/images/:imageId'),
  createAnnotation: jsonEndpoint('post', '/map-locations/:id/annotations'),
  updateAnnotation: jsonEndpoint('put', '/map-locations/:id/annotations/:annotationId'),
  deleteAnnotation: jsonEndpoint('delete', '/map-locations/:id/annotations/:annotationId'),
}
