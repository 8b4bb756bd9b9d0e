/*
 * Shows the form for changing a password and reports the outcome as a toast. The caller supplies
 * the request itself; `Form` gets the empty values, the schema and `submit`, and its
 * `isSubmitting` flag disables the button meanwhile.
 */
import { PASSWORD_ERROR_KEYS } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { errorToToast } from '@/api/errors'
import type { PasswordChange } from '@/api/records/user'
import { Button } from '@/components/Button/Button'
import { Form } from '@/components/form/Form'
import type { FormActions } from '@/components/form/types'
import { useToast } from '@/components/Toast/useToast'
import { changePasswordSchema, EMPTY_PASSWORDS, type PasswordValues } from './changePasswordSchema'
import { PasswordFields } from './PasswordFields'
import styles from './ChangePasswordForm.module.css'

/**
 * Holds translation keys and not finished texts; `as const` keeps them as literal types.
 */
const FIELD_TEXTS = {
  currentPassword: {
    label: 'profile_settings.password.current',
    placeholder: 'profile_settings.password.current_placeholder',
  },
  newPassword: { label: 'profile_settings.password.new', placeholder: 'profile_settings.password.new_placeholder' },
  confirmPassword: {
    label: 'profile_settings.password.confirm',
    placeholder: 'profile_settings.password.confirm_placeholder',
  },
} as const

interface ChangePasswordFormProps {
  /**
   * Has to reject when the change fails: the resolved value is ignored, so any promise that
   * resolves counts as a success.
   */
  changePassword: (passwords: PasswordChange) => Promise<unknown>
}

export function ChangePasswordForm({ changePassword }: ChangePasswordFormProps) {
  const { t } = useTranslation()
  const { showToast } = useToast()

  // Passes on just the current and the new password; the confirmation stays in the form.
  async function submit({ currentPassword, newPassword }: PasswordValues, { resetForm }: FormActions<PasswordValues>) {
    try {
      await changePassword({ currentPassword, newPassword })
      showToast('success', t('profile_settings.password.change_success'))
      // Comes after the awaited request, so a refused change leaves the typed values in place.
      resetForm()
    } catch (error) {
      // The error ends here as a toast and is not thrown again, so for `Form` the submit finishes
      // normally even when the change was refused.
      const { type, key } = errorToToast(error, PASSWORD_ERROR_KEYS, 'profile_settings.password.change_error')
      showToast(type, t(key))
    }
  }

  return (
    <Form
      className={styles.form}
      initialValues={EMPTY_PASSWORDS}
      validationSchema={changePasswordSchema}
      onSubmit={submit}
    >
      {({ isSubmitting }) => (
        <>
          <div className={styles.fields}>
            <PasswordFields texts={FIELD_TEXTS} />
          </div>
          <Button type="submit" size="s" className={styles.submit} disabled={isSubmitting}>
            {t('profile_settings.password.change_button')}
          </Button>
        </>
      )}
    </Form>
  )
}
