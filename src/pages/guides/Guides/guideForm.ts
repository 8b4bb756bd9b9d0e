/*
 * Holds the rules of the guide form: its value shape, the conversions from and to the API's
 * record, the validation and the subtitle for a generated cover. Tags are one comma-separated text
 * in the form and an array elsewhere, with splitTags as the way back.
 */
import type { CharacterClass } from '@tarnwick/common'
import type { GuideDetails, GuideDetailsRequest } from '@/api/records/guide'
import { maxLength, required, trimmed, url } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import { formatEnumLabel } from '@/utils/text'

const COVER_SUBTITLE_MAX_LENGTH = 120

export interface GuideFormValues {
  title: string
  description: string
  class: CharacterClass | undefined
  /** Separated by commas. */
  tags: string
  /**
   * Empty when no picture is set; toGuideDetails turns that into undefined for the request.
   */
  image: string
  isPublished: boolean
}

export const toGuideFormValues = (guide: GuideDetails | undefined): GuideFormValues => ({
  image: guide?.image ?? '',
  title: guide?.title ?? '',
  description: guide?.description ?? '',
  class: guide?.type,
  tags: guide?.tags.join(', ') ?? '',
  isPublished: guide?.isPublished ?? false,
})

/**
 * The form calls the field class and the API calls it type. The schema already requires a class,
 * so the throw mainly narrows the type and stops a caller that skipped validation.
 */
export function toGuideDetails({ class: type, tags, image, ...rest }: GuideFormValues): GuideDetailsRequest {
  if (!type) throw new Error('A guide without a class cannot be sent')
  return { ...rest, type, tags: splitTags(tags), image: image || undefined }
}

export const buildGuideFormSchema = (): FormSchema<GuideFormValues> => ({
  title: [
    trimmed(required('guides.form.validation.title_required')),
    maxLength(100, 'guides.form.validation.title_max'),
  ],
  description: [
    trimmed(required('guides.form.validation.description_required')),
    maxLength(500, 'guides.form.validation.description_max'),
  ],
  class: [required('guides.form.validation.class_required')],
  tags: [required('guides.form.validation.tags_required')],
  image: [required('guides.form.validation.image_required'), url('guides.form.validation.image_url')],
})

/**
 * Drops blank pieces, so 'raid, , pvp,' gives raid and pvp.
 */
export function splitTags(text: string): string[] {
  return text
    .split(',')
    .map((tag) => tag.trim())
    .filter(Boolean)
}

/**
 * Tags win over the class label, which steps in when there are none. Three tags of 40 characters
 * join to 126, so the cut at 120 keeps 34 of the third.
 */
export function buildCoverSubtitle(values: Pick<GuideFormValues, 'tags' | 'class'>): string | undefined {
  const subtitle = splitTags(values.tags).join(' · ') || formatEnumLabel(values.class ?? '')
  return subtitle.slice(0, COVER_SUBTITLE_MAX_LENGTH).trim() || undefined
}
