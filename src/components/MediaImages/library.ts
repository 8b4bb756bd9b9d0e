import type { MediaImage, MediaSection } from '@/api/records/media'

/** The top-level sections with their subsections, in the server's order. A section without its parent is left out. */
export function sectionTree(sections: readonly MediaSection[]) {
  return sections
    .filter(({ parentId }) => parentId === null)
    .map((section) => ({ section, subsections: sections.filter(({ parentId }) => parentId === section.id) }))
}

export function filterByCaption(images: readonly MediaImage[], search: string): MediaImage[] {
  const wanted = search.trim().toLowerCase()
  return images.filter(({ caption }) => (caption ?? '').toLowerCase().includes(wanted))
}
