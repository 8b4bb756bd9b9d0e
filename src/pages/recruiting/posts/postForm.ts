/*
 * Defines the post form's values, their rules and their conversion from a stored post and into a
 * request. The party id is text inside the form and a number outside it, so both conversions have
 * to stay in step.
 */
import { type CharacterClass, PrimeTime } from '@tarnwick/common'
import type { RecruitingEntry, RecruitingPostInput } from '@/api/records/recruiting'
import { maxLength, required } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'

export interface PostFormValues {
  /** Empty for none: the server then gives the post to its author's party. */
  partyId: string
  class: CharacterClass[]
  primeTime: PrimeTime
  withMumble: boolean
  isMain: boolean
  comment: string
}

/**
 * A new post starts without classes, in the evening and as main; `??` keeps a stored false or
 * empty comment.
 */
export const postFormInitialValues = (post: RecruitingEntry | null): PostFormValues => ({
  partyId: String(post?.partyId ?? ''),
  class: post?.class ?? [],
  primeTime: post?.primeTime ?? PrimeTime.EVENING,
  withMumble: post?.withMumble ?? false,
  isMain: post?.isMain ?? true,
  comment: post?.comment ?? '',
})

export const postFormSchema = (choosesParty: boolean): FormSchema<PostFormValues> => ({
  partyId: choosesParty ? [required('recruiting.form.validation.party_required')] : [],
  class: [required('recruiting.form.validation.class_required')],
  primeTime: [required('recruiting.form.validation.prime_time_required')],
  comment: [maxLength(500, 'recruiting.form.validation.comment_max')],
})

/**
 * An empty partyId is left out entirely, since Number('') would send 0; "12" becomes 12.
 */
export function toPostRequest({ partyId, ...wishes }: PostFormValues): RecruitingPostInput {
  return partyId ? { ...wishes, partyId: Number(partyId) } : wishes
}
