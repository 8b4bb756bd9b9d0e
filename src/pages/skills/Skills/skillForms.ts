import { check, maxLength, min, minLength, required, trimmed } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'

/** The fields that the clan's and the general skill form share. An emptied number is absent, but never submitted. */
export interface SkillValues {
  title: string
  cooldown: number
  imageUrl: string
  order: number
}

const isBlank = (text: string) => text.trim() === ''

const TITLE_AND_ORDER: FormSchema<SkillValues> = {
  title: [minLength(2), maxLength(255), trimmed(required())],
  order: [min(1), required()],
}

export const clanSkillSchema: FormSchema<SkillValues> = {
  ...TITLE_AND_ORDER,
  cooldown: [min(0), required()],
  imageUrl: [maxLength(500), check((link) => !isBlank(link), 'common.validation.invalid_url')],
}

export const generalSkillSchema: FormSchema<SkillValues> = {
  ...TITLE_AND_ORDER,
  cooldown: [min(1), required()],
  imageUrl: [maxLength(512), check((link) => link === '' || !isBlank(link), 'common.validation.invalid_url')],
}
