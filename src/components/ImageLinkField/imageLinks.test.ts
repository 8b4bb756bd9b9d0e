/*
 * Pins down which addresses count as own uploads, and where and under which caption each role's
 * link is saved. The API methods are spied on, so the assertions look at the requests and not at
 * the answers.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { mediaLibraryApi } from '@/api/mediaLibrary'
import type { MediaImage, MediaSection } from '@/api/records/media'
import { API_BASE_URL } from '@/utils/config'
import { isOwnUploadUrl, saveImageLinkToLibrary } from './imageLinks'

/**
 * What the mocked uploads resolve to; no test reads its fields.
 */
const STORED: MediaImage = { id: 1, url: '', status: 'APPROVED' }
/**
 * Has another access mode than the party-scoped one, so the search for a section must pass over
 * it.
 */
const GUIDES: MediaSection = {
  id: 2,
  title: 'Guides',
  icon: 'BOOK',
  parentId: null,
  accessMode: 'GRANT_BASED',
  isSystem: false,
}

afterEach(() => vi.restoreAllMocks())

// The second address shares the API's base but goes on with "/api/v1", so the prefix does not
// match.
test.each([
  [`${API_BASE_URL}/uploads/a.png`, true],
  [`${API_BASE_URL}/api/v1/uploads/a.png`, false],
  ['https://example.com/uploads/a.png', false],
])('%s is an own upload: %s', (url, isOwn) => expect(isOwnUploadUrl(url)).toBe(isOwn))

// The slash inside the query does not cut the caption and "%20" stays encoded. A path that ends in
// a slash has no last part, so the whole address is used.
test.each([
  ['https://example.com/a/my%20map.png?size=2/3', 'my%20map.png'],
  ['https://example.com/a/', 'https://example.com/a/'],
])('clan leadership saves %s into Unsorted', async (url, caption) => {
  const upload = vi.spyOn(mediaLibraryApi, 'uploadUnsortedImage').mockResolvedValue(STORED)
  await saveImageLinkToLibrary(url, 'CCL')
  expect(upload).toHaveBeenCalledWith({ body: { url, caption } })
})

test('a party leader saves into the party-scoped section, and nowhere without one', async () => {
  const url = 'https://example.com/a.png'
  const upload = vi.spyOn(mediaLibraryApi, 'uploadImage').mockResolvedValue(STORED)
  // The first save finds no party-scoped section and rejects before uploading, so the one recorded
  // call belongs to the second.
  vi.spyOn(mediaLibraryApi, 'getSections')
    .mockResolvedValueOnce({ data: [GUIDES] })
    .mockResolvedValueOnce({ data: [GUIDES, { ...GUIDES, id: 7, accessMode: 'PARTY_SCOPED' }] })

  await expect(saveImageLinkToLibrary(url, 'PL')).rejects.toThrow('No party media library section')
  await saveImageLinkToLibrary(url, 'PL')
  expect(upload.mock.calls).toEqual([[{ params: { sectionId: 7 }, body: { url, caption: 'a.png' } }]])
})
