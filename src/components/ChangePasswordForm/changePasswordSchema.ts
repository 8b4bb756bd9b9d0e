/*
 * Declares the rules for changing a password and the empty values from which the form's type is
 * derived.
 */
import { check, matches, maxLength, minLength, required } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import { ALPHANUMERIC_REGEX } from '@/utils/logins'

export const EMPTY_PASSWORDS = { currentPassword: '', newPassword: '', confirmPassword: '' }

export type PasswordValues = typeof EMPTY_PASSWORDS

/**
 * The current password is checked for presence alone, so one outside the 4 to 16 characters still
 * passes. The `check` reads the other field from its second argument: "good2" against "good1" is a
 * mismatch.
 */
export const changePasswordSchema: FormSchema<PasswordValues> = {
  currentPassword: [required('profile_settings.password.current_required')],
  newPassword: [
    required('profile_settings.password.new_required'),
    matches(ALPHANUMERIC_REGEX, 'common.validation.alphanumeric_only'),
    minLength(4),
    maxLength(16),
  ],
  confirmPassword: [
    required('profile_settings.password.confirm_required'),
    check((confirmation, { newPassword }) => confirmation === newPassword, 'profile_settings.password.mismatch'),
  ],
}
