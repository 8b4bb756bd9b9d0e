/*
 * Supplies the member form's starting values and its validation rules, with one shape of values
 * for both creating and editing.
 */
import { type CharacterClass, UserRole, UserStatus } from '@tarnwick/common'
import type { User } from '@/api/records/user'
import { matches, maxLength, minLength, required, trimmed } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import { ALPHANUMERIC_REGEX } from '@/utils/logins'

export interface MemberFormValues {
  login: string
  password: string
  nickname: string
  class: CharacterClass | undefined
  status: UserStatus
  role: UserRole
}

/**
 * Login and password start blank even for an existing member. The class uses || so that an empty
 * one also becomes undefined and fails the required rule.
 */
export const memberFormValues = (member: User | null): MemberFormValues => ({
  login: '',
  password: '',
  nickname: member?.nickname ?? '',
  class: member?.class || undefined,
  status: member?.status ?? UserStatus.PENDING,
  role: member?.role ?? UserRole.MEMBER,
})

/**
 * Order decides which message is shown: '_' breaks both the character and the length rule, and the
 * first is reported.
 */
const credential = (shortest: number) => [
  required(),
  matches(ALPHANUMERIC_REGEX, 'common.validation.alphanumeric_only'),
  minLength(shortest),
  maxLength(16),
]

const profileRules: FormSchema<MemberFormValues> = {
  nickname: [trimmed(required()), minLength(2), maxLength(16)],
  class: [required()],
  status: [required()],
  role: [required()],
}

/**
 * Editing has no credential rules, so the blank login and password pass.
 */
export const memberFormSchema: Record<'create' | 'edit', FormSchema<MemberFormValues>> = {
  create: { login: credential(2), password: credential(4), ...profileRules },
  edit: profileRules,
}
