/*
 * Turns guide records into the flat items the list shows, and collects tags from those items or
 * filters them.
 */
import type { Guide } from '@/api/records/guide'
import { formatDate } from '@/utils/dates'

export function toGuideListItem(guide: Guide) {
  const { title, description, image, type, rating, ratingCount, tags, isPublished } = guide
  return {
    id: String(guide.id),
    title,
    description,
    image,
    type,
    rating: Number(rating),
    ratingCount,
    tags,
    isPublished,
    views: String(guide.views),
    creatorUser: guide.creator,
    creator: guide.creator?.nickname ?? 'Unknown',
    createdAt: formatDate(guide.createdAt),
  }
}

export type GuideListItem = ReturnType<typeof toGuideListItem>

export function collectTags(guides: readonly GuideListItem[]): string[] {
  // The spread creates a new array, so sorting in place touches no guide's own tags.
  return [...new Set(guides.flatMap(({ tags }) => tags))].sort((a, b) => a.localeCompare(b))
}

/**
 * A guide needs all selected tags, but the text may occur in any one of title, description or
 * creator. Selecting pvp and raid drops a guide tagged only pvp. No selected tags, or a blank
 * search, lets guides through.
 */
export function filterGuides(guides: readonly GuideListItem[], search: string, selectedTags: readonly string[]) {
  const wanted = search.trim().toLowerCase()
  return guides.filter(
    ({ tags, title, description, creator }) =>
      selectedTags.every((tag) => tags.includes(tag)) &&
      [title, description, creator].some((text) => text?.toLowerCase().includes(wanted)),
  )
}
