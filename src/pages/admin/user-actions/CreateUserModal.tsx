/*
 * Shows a side form that creates a user in a clan from a login, a password and a nickname. The
 * schema checks the values first, then the mutation sends them and names the user list's query for
 * invalidation. Known refusals get their own message and others the general one. After each
 * attempt the mutation is reset.
 */
import { ErrorCode } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { adminApi } from '@/api/admin'
import type { ErrorKeyTable } from '@/api/errors'
import { queryKeys } from '@/api/queryKeys'
import type { NewTenantUser } from '@/api/records/tenant'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormSideModal } from '@/components/form/FormSideModal'
import { matches, maxLength, minLength, required, trimmed } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import { IconAt } from '@/components/icons/IconAt'
import { IconLock } from '@/components/icons/IconLock'
import { IconUser } from '@/components/icons/IconUser'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { ALPHANUMERIC_REGEX } from '@/utils/logins'

/**
 * Shared by login and password; the nickname is not held to this pattern.
 */
const alphanumeric = matches(ALPHANUMERIC_REGEX, 'common.validation.alphanumeric_only')

const schema: FormSchema<NewTenantUser> = {
  login: [required(), minLength(2), maxLength(16), alphanumeric],
  password: [required(), minLength(4), maxLength(16), alphanumeric],
  nickname: [trimmed(required()), minLength(2), maxLength(16)],
}

/**
 * Both codes lead to the same message. Using satisfies checks the table's shape while keeping its
 * exact keys and values in the type.
 */
const ERROR_KEYS = {
  [ErrorCode.USER_ALREADY_EXISTS]: 'admin.users.toast.user_already_exists',
  [ErrorCode.LOGIN_ALREADY_TAKEN]: 'admin.users.toast.user_already_exists',
} satisfies ErrorKeyTable

interface CreateUserModalProps {
  open: boolean
  onClose: () => void
  tenantSlug: string
}

export function CreateUserModal({ open, onClose, tenantSlug: slug }: CreateUserModalProps) {
  const { t } = useTranslation()
  // Both steps are needed to drop the password: a gcTime of 0 only takes effect once nothing
  // observes the mutation, and this component observes it for as long as it is mounted. The reset
  // in onSettled ends that after success and failure alike.
  const create = useMutationWithToast({
    mutationFn: (body: NewTenantUser) => adminApi.createTenantUser({ params: { slug }, body }),
    invalidates: [queryKeys.adminTenantUsers(slug)],
    success: 'admin.users.toast.create_success',
    failure: 'admin.users.toast.create_error',
    refusals: ERROR_KEYS,
    // A remembered mutation would keep the password, hence this and the reset below.
    gcTime: 0,
  })

  // Builds the props that the three fields share. For login, the keys end in create.login and
  // create.login_placeholder, so a new field needs both translations.
  const field = (name: keyof NewTenantUser) => ({
    name,
    label: t(`admin.users.modal.create.${name}`),
    placeholder: t(`admin.users.modal.create.${name}_placeholder`),
  })

  return (
    <FormSideModal
      open={open}
      onClose={onClose}
      title={t('admin.users.modal.create.title')}
      initialValues={{ login: '', password: '', nickname: '' }}
      validationSchema={schema}
      submitLabel={t('common.actions.create')}
      onSubmit={(values) => create.mutateAsync(values, { onSettled: () => create.reset() })}
    >
      <BoundTextField<NewTenantUser> {...field('login')} startIcon={<IconUser />} autoComplete="off" />
      <BoundTextField<NewTenantUser>
        {...field('password')}
        startIcon={<IconLock />}
        type="password"
        withPasswordToggle
        autoComplete="new-password"
      />
      <BoundTextField<NewTenantUser> {...field('nickname')} startIcon={<IconAt />} autoComplete="off" />
    </FormSideModal>
  )
}
