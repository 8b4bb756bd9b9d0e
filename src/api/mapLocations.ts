/*
 * Calls for map locations, their pictures and their annotations. Pictures are uploaded as
 * multipart, while the other bodies go as JSON.
 */
import { jsonEndpoint, multipartEndpoint } from './endpoint'
import type { DataList } from './paging'
import type {
  AnnotationInput,
  AnnotationUpdate,
  LocationImage,
  LocationInput,
  LocationUpdate,
  MapLocation,
  MapLocationDetail,
} from './records/location'
import type { SpotStatsRow } from './records/spot'

/**
 * `:id` is the location throughout, and deeper paths need a second parameter: `deleteImage` with
 * `{ id: 3, imageId: 8 }` asks for `/map-locations/3/images/8`. The uploads name no body type, yet
 * `body` is required, so a call with just a file passes `{}`.
 */
export const mapLocationsApi = {
  getList: jsonEndpoint<DataList<MapLocation>>('get', '/map-locations'),
  getOne: jsonEndpoint<MapLocationDetail>('get', '/map-locations/:id'),
  getSpotStats: jsonEndpoint<DataList<SpotStatsRow>, { query: { days: string } }>(
    'get',
    '/map-locations/:id/spot-stats',
  ),
  create: jsonEndpoint<MapLocation, { body: LocationInput }>('post', '/map-locations'),
  update: jsonEndpoint<unknown, { body: LocationUpdate }>('put', '/map-locations/:id'),
  delete: jsonEndpoint('delete', '/map-locations/:id'),
  uploadMapImage: multipartEndpoint('put', '/map-locations/:id/map-image'),
  uploadPreview: multipartEndpoint('put', '/map-locations/:id/preview'),
  deletePreview: jsonEndpoint('delete', '/map-locations/:id/preview'),
  uploadImage: multipartEndpoint<LocationImage>('post', '/map-locations/:id/images'),
  deleteImage: jsonEndpoint('delete', '/map-locations/:id/images/:imageId'),
  createAnnotation: jsonEndpoint<unknown, { body: AnnotationInput }>('post', '/map-locations/:id/annotations'),
  updateAnnotation: jsonEndpoint<unknown, { body: AnnotationUpdate }>(
    'put',
    '/map-locations/:id/annotations/:annotationId',
  ),
  deleteAnnotation: jsonEndpoint('delete', '/map-locations/:id/annotations/:annotationId'),
}
