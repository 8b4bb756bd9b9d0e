/*
 * Converts between a stored section and the values of its form, in both directions.
 */
import { MediaSectionIcon } from '@tarnwick/common'
import type { MediaSection, MediaSectionInput } from '@/api/records/media'

/** With neither, the form makes a new top-level section. */
export interface SectionFormTarget {
  section?: MediaSection
  parentSection?: MediaSection
}

/**
 * Each field is required here so that the inputs have a defined value; the parent is not a form
 * field.
 */
export type SectionFormValues = Required<Omit<MediaSectionInput, 'parentId'>>

export const toSectionValues = (section?: MediaSection): SectionFormValues => ({
  title: section?.title ?? '',
  description: section?.description ?? '',
  icon: section?.icon ?? MediaSectionIcon.IMAGE,
})

/**
 * A description of spaces alone is sent as undefined, not as an empty string.
 */
export const toSectionInput = (
  { title, icon, description }: SectionFormValues,
  parent?: MediaSection,
): MediaSectionInput => ({
  title: title.trim(),
  icon,
  description: description.trim() || undefined,
  parentId: parent?.id,
})
