/*
 * Runs the whole schema through `validateValues` and compares the messages with their English
 * texts, which is why the language is set before the cases run.
 */
import { beforeAll, expect, test } from 'vitest'
import { validateValues } from '@/components/form/schema'
import { switchLanguage } from '@/locales/i18n'
import { changePasswordSchema } from './changePasswordSchema'

beforeAll(() => switchLanguage('en'))

test.each([
  ['good1', 'good1', []],
  ['abc', 'abc', ['Minimum 4 characters']],
  ['a'.repeat(17), 'a'.repeat(17), ['Maximum 16 characters']],
  ['good!', 'good!', ['Only English letters and numbers allowed']],
  ['good1', 'good2', ['Passwords do not match']],
  ['', '', ['New password is required', 'Please confirm your password']],
])('the new password "%s", confirmed as "%s"', (newPassword, confirmPassword, messages) => {
  // The "!" would fail the rules for a new password, so these cases also show that the current one
  // escapes them.
  const errors = validateValues(changePasswordSchema, { currentPassword: 'anything!', newPassword, confirmPassword })
  expect(Object.values(errors)).toEqual(messages)
})
