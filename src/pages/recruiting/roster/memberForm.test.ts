/*
 * Checks the messages for single bad fields when creating a member, and that editing passes
 * without a login or password.
 */
import { expect, test } from 'vitest'
import { validateValues } from '@/components/form/schema'
import { memberFormSchema, memberFormValues } from './memberForm'

const profile = { ...memberFormValues(null), nickname: 'Темний лис', class: 'TITAN' } as const

// '_' is also too short, so its case fixes that the character rule is reported before the length
// rule.
test.each([
  ['login', '', 'Required field'],
  ['login', 'a', 'Minimum 2 characters'],
  ['login', '_', 'Only English letters and numbers allowed'],
  ['login', 'a'.repeat(17), 'Maximum 16 characters'],
  ['password', 'abc', 'Minimum 4 characters'],
  ['nickname', '  ', 'Required field'],
])('a new member with the %s "%s"', (field, value, message) => {
  // The tested field comes last and overrides its valid value.
  const values = { ...profile, login: 'fox', password: 'secret', [field]: value }
  expect(validateValues(memberFormSchema.create, values)).toEqual({ [field]: message })
})

test('an edit asks for no credentials', () => {
  expect(validateValues(memberFormSchema.edit, profile)).toEqual({})
})
