/*
 * Typed server calls for the media library: images go into a section or into the unsorted pile,
 * pending ones are reviewed, and grants tie a user to sections. Uploads go out as multipart, the
 * other calls as JSON.
 */
import { jsonEndpoint, multipartEndpoint } from './endpoint'
import type { DataList } from './paging'
import type { MediaGrant, MediaImage, MediaSection, MediaSectionInput } from './records/media'

/**
 * `Partial` makes `data` optional, so a reader has to handle its absence; `rowsOf` in mediaQueries
 * does that.
 */
type MediaList<Row> = Partial<DataList<Row>>
type PartyScope = { partyId?: string }
/** With `url` the image is a saved link, and no file is sent. */
type Upload = { caption: string; url?: string }

/**
 * updateImage needs a caption or a target `sectionId` in its body. updateSection leaves out
 * `parentId`, so by its type a section's parent is given only on creation. getPendingImages takes
 * the section in the query, whereas getImages takes it in the path.
 */
export const mediaLibraryApi = {
  getImages: jsonEndpoint<MediaList<MediaImage>, { query: PartyScope }>('get', '/media-library/:sectionId/images'),
  uploadImage: multipartEndpoint<MediaImage, { body: Upload; query: PartyScope }>(
    'post',
    '/media-library/:sectionId/images',
  ),
  uploadUnsortedImage: multipartEndpoint<MediaImage, { body: Upload }>('post', '/media-library/images'),
  getUnsortedImages: jsonEndpoint<MediaList<MediaImage>>('get', '/media-library/unsorted'),
  getPendingImages: jsonEndpoint<MediaList<MediaImage>, { query: { sectionId: number } }>(
    'get',
    '/media-library/pending',
  ),
  reviewImage: jsonEndpoint<unknown, { body: { approve: boolean } }>('put', '/media-library/images/:id/review'),
  updateImage: jsonEndpoint<unknown, { body: { caption: string } | { sectionId: number } }>(
    'put',
    '/media-library/images/:id',
  ),
  deleteImage: jsonEndpoint('delete', '/media-library/images/:id'),
  getGrants: jsonEndpoint<MediaList<MediaGrant>>('get', '/media-library/grants'),
  updateGrant: jsonEndpoint<unknown, { body: { sectionIds: number[] } }>('put', '/media-library/grants/:userId'),
  getSections: jsonEndpoint<MediaList<MediaSection>>('get', '/media-library/sections'),
  createSection: jsonEndpoint<unknown, { body: MediaSectionInput }>('post', '/media-library/sections'),
  updateSection: jsonEndpoint<unknown, { body: Omit<MediaSectionInput, 'parentId'> }>(
    'put',
    '/media-library/sections/:id',
  ),
  deleteSection: jsonEndpoint('delete', '/media-library/sections/:id'),
}
