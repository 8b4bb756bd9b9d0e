/*
 * Asks for a new password in a dialog that stays open until the change has succeeded. `FormModal`
 * gets the empty values and the schema, the function inside it draws the fields and the button,
 * and the mutation sends what was entered. The state of that mutation drives the dialog in turn:
 * pending locks the button, success closes it.
 */
import { PASSWORD_ERROR_KEYS } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { queryKeys } from '@/api/queryKeys'
import { usersApi } from '@/api/users'
import { Button } from '@/components/Button/Button'
import {
  changePasswordSchema,
  EMPTY_PASSWORDS,
  type PasswordValues,
} from '@/components/ChangePasswordForm/changePasswordSchema'
import { PasswordFields } from '@/components/ChangePasswordForm/PasswordFields'
import { FormModal } from '@/components/form/FormModal'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { Typography } from '@/components/Typography/Typography'
import styles from './ForcePasswordChangeModal.module.css'

/**
 * Translation keys rather than texts, one pair for each field of the form. `as const` keeps each
 * key a literal type instead of a plain string.
 */
const FIELD_TEXTS = {
  currentPassword: {
    label: 'force_password_change.fields.current_password',
    placeholder: 'force_password_change.placeholders.current_password',
  },
  newPassword: {
    label: 'force_password_change.fields.new_password',
    placeholder: 'force_password_change.placeholders.new_password',
  },
  confirmPassword: {
    label: 'force_password_change.fields.confirm_password',
    placeholder: 'force_password_change.placeholders.confirm_password',
  },
} as const

/** Cannot be dismissed, only answered. */
export function ForcePasswordChangeModal() {
  const { t } = useTranslation()

  // `SignedInFrame` mounts this dialog while the user has a temporary password, and the user's
  // query is named here as the one the change makes stale. `isSuccess` closes the dialog without
  // waiting for that fresh answer.
  const change = useMutationWithToast({
    // `confirmPassword` is dropped here: the request carries only the current and the new
    // password.
    mutationFn: ({ currentPassword, newPassword }: PasswordValues) =>
      usersApi.updateMyPassword({ body: { currentPassword, newPassword } }),
    invalidates: [queryKeys.me],
    success: 'force_password_change.success',
    failure: 'force_password_change.error',
    refusals: PASSWORD_ERROR_KEYS,
  })

  return (
    <FormModal
      open={!change.isSuccess}
      size="m"
      title={t('force_password_change.title')}
      onClose={() => {}}
      showCloseButton={false}
      closeOnEscape={false}
      closeOnOverlay={false}
      hideFooter
      isLoading={change.isPending}
      initialValues={EMPTY_PASSWORDS}
      validationSchema={changePasswordSchema}
      onSubmit={(values) => change.mutateAsync(values)}
    >
      {({ isValid, dirty }) => (
        <div className={styles.body}>
          <Typography tag="p" type="s-body" color="secondary">
            {t('force_password_change.description')}
          </Typography>
          <PasswordFields texts={FIELD_TEXTS} />
          <Button type="submit" disabled={!isValid || !dirty || change.isPending}>
            {t(change.isPending ? 'common.states.loading' : 'force_password_change.submit')}
          </Button>
        </div>
      )}
    </FormModal>
  )
}
