/*
 * Gathers what the media picker lists out of several React Query results. The sections come first
 * and decide which image queries run: one for the chosen section, or one per section when none is
 * chosen or a search is typed. The lists, plus the unsorted images for clan leadership, are joined
 * and then filtered by caption.
 */
import { queryOptions, useQueries, useQuery, useQueryClient } from '@tanstack/react-query'
import { isClanLeadershipRole, LEADERSHIP_ROLES, MediaSectionAccessMode } from '@tarnwick/common'
import { invalidateKeys } from '@/api/invalidation'
import { fetchPendingImages, fetchSectionImages, mediaSectionsQuery, unsortedImagesQuery } from '@/api/mediaQueries'
import type { MediaSection } from '@/api/records/media'
import { filterByCaption } from '@/components/MediaImages/library'
import { useMe } from '@/hooks/useMe'

export const MEDIA_PICKER_UPLOAD_ROLES = LEADERSHIP_ROLES
export const MEDIA_PICKER_REVIEW_ROLES = LEADERSHIP_ROLES

/**
 * The image queries append the party scope to this key. React Query matches keys by prefix, so the
 * shorter key covers a section's lists for every party.
 */
const imagesKey = (sectionId: number) => ['media-library-images', sectionId]
const pendingKey = (sectionId: number) => ['media-library-pending', sectionId]

interface PickerView {
  open: boolean
  /** Undefined for "All sections". */
  sectionId: number | undefined
  search: string
  boostCheckPartyId?: number | string | null
}

/** What the picker lists: one section, or the whole library for "All sections" and for every search. */
export function usePickerLibrary({ open, sectionId, search, boostCheckPartyId }: PickerView) {
  const queryClient = useQueryClient()
  const role = useMe({ enabled: open }).data?.role
  const { data: sections = [], isLoading: areSectionsLoading } = useQuery({ ...mediaSectionsQuery, enabled: open })
  const section = sections.find(({ id }) => id === sectionId)
  const isSearching = search.trim() !== ''
  // A `sectionId` that is not among the loaded sections also counts as combined.
  const isCombined = !section || isSearching

  // With party 7, a party-scoped section gives '7' and any other section gives undefined. The
  // scope is part of the query key too, so that two parties never share a cached list.
  const scopeOf = ({ accessMode }: MediaSection) =>
    accessMode === MediaSectionAccessMode.PARTY_SCOPED && boostCheckPartyId ? String(boostCheckPartyId) : undefined

  const lists = useQueries({
    queries: (isCombined ? sections : [section]).map((listed) =>
      queryOptions({
        queryKey: [...imagesKey(listed.id), scopeOf(listed)],
        queryFn: () => fetchSectionImages(listed.id, scopeOf(listed)),
        enabled: open,
      }),
    ),
  })

  // Tested again where the images are joined, since a disabled query can still return cached data.
  const showsUnsorted = isCombined && isClanLeadershipRole(role)
  const { data: unsorted = [] } = useQuery({ ...unsortedImagesQuery, enabled: open && showsUnsorted })

  // An empty list here means that no pending query is made at all.
  const reviewed = section && role && MEDIA_PICKER_REVIEW_ROLES.includes(role) ? [section] : []
  const waiting = useQueries({
    queries: reviewed.map(({ id }) =>
      queryOptions({ queryKey: pendingKey(id), queryFn: () => fetchPendingImages(id), enabled: open }),
    ),
  })

  return {
    sections,
    section,
    partyScope: section && scopeOf(section),
    isSearching,
    isCombined,
    isLoading: areSectionsLoading || lists.some((list) => list.isLoading),
    images: filterByCaption([...lists.flatMap(({ data }) => data ?? []), ...(showsUnsorted ? unsorted : [])], search),
    pendingImages: isCombined ? [] : waiting.flatMap(({ data }) => data ?? []),
    canUpload: !!role && MEDIA_PICKER_UPLOAD_ROLES.includes(role),
    /** Reloads the place that uploads and reviews change. */
    refresh: () =>
      void invalidateKeys(
        queryClient,
        section ? [imagesKey(section.id), pendingKey(section.id)] : [unsortedImagesQuery.queryKey],
      ),
  }
}
