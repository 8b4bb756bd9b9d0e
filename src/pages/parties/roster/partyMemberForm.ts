import type { CharacterClass } from '@tarnwick/common'
import type { PartyMember, PartyMemberInput } from '@/api/records/party'
import { maxLength, required } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'

export const NICKNAME_MAX_LENGTH = 16

export interface PartyMemberFormValues {
  nickname: string
  class: CharacterClass | undefined
  /** "true" or "false": the control is a select. */
  isMain: string
}

export const partyMemberSchema: FormSchema<PartyMemberFormValues> = {
  nickname: [maxLength(NICKNAME_MAX_LENGTH)],
  class: [required()],
  isMain: [required()],
}

export const toFormValues = (member: PartyMember): PartyMemberFormValues => ({
  nickname: member.nickname ?? '',
  class: member.class ?? undefined,
  isMain: String(member.isMain),
})

export const toMemberInput = ({ nickname, class: chosen, isMain }: PartyMemberFormValues): PartyMemberInput => ({
  // It may be left out, and blanks are no name.
  nickname: nickname.trim() && nickname,
  // The rules ask for one.
  class: chosen as CharacterClass,
  isMain: isMain === 'true',
})
