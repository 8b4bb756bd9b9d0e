/*
 * Turns the media library's calls into cached queries and plain fetch functions, all of which pass
 * through `rowsOf` and so yield an array.
 */
import { queryOptions, type QueryKey } from '@tanstack/react-query'
import { mediaLibraryApi } from './mediaLibrary'
import { queryKeys } from './queryKeys'

/** The library's list answers may come without `data`. */
export async function rowsOf<Row>(answer: Promise<{ data?: Row[] }>): Promise<Row[]> {
  // React Query treats an undefined result as a failure, so a missing list becomes an empty one. A
  // rejected call still rejects.
  return (await answer).data ?? []
}

export const mediaSectionsQuery = queryOptions({
  queryKey: queryKeys.mediaLibrarySections,
  queryFn: () => rowsOf(mediaLibraryApi.getSections()),
})

export const unsortedImagesQuery = queryOptions({
  queryKey: queryKeys.mediaLibraryUnsorted,
  queryFn: () => rowsOf(mediaLibraryApi.getUnsortedImages()),
})

export const mediaGrantsQuery = queryOptions({
  queryKey: queryKeys.mediaLibraryGrants,
  queryFn: () => rowsOf(mediaLibraryApi.getGrants()),
})

export function fetchSectionImages(sectionId: number, partyId?: string) {
  return rowsOf(mediaLibraryApi.getImages({ params: { sectionId }, query: { partyId } }))
}

export function fetchPendingImages(sectionId: number) {
  return rowsOf(mediaLibraryApi.getPendingImages({ query: { sectionId } }))
}

/**
 * Sections, unsorted images and grants differ in the first key element, so no single key prefix
 * covers them; this test can serve as a `predicate` instead.
 */
export function isMediaLibraryQuery({ queryKey }: { queryKey: QueryKey }): boolean {
  return String(queryKey[0]).startsWith('media-library')
}
