/*
 * Asks for a new role for one user and stores it. The user prop doubles as the open flag: null
 * keeps the modal closed, and a user opens it with their current role filled in. A save names the
 * user list's query for invalidation and shows a toast with the nickname.
 */
import { UserRole } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { adminApi } from '@/api/admin'
import { queryKeys } from '@/api/queryKeys'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { FormModal } from '@/components/form/FormModal'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { useToast } from '@/components/Toast/useToast'
import { Typography } from '@/components/Typography/Typography'
import { lowerCase } from '@/utils/text'
import type { UserModalProps } from './types'

/**
 * Sets the order of the options in the select.
 */
const ROLES = [UserRole.CL, UserRole.CCL, UserRole.PL, UserRole.PSL, UserRole.MEMBER]

interface RoleChoice {
  /**
   * Undefined while no user is given.
   */
  role: UserRole | undefined
}

export function ChangeRoleModal({ user, slug, onClose }: UserModalProps) {
  const { t } = useTranslation()
  const { showToast } = useToast()

  const save = useMutationWithToast({
    mutationFn: ({ userId, role }: { userId: number; role: UserRole }) =>
      adminApi.updateTenantUserRole({ params: { slug, userId }, body: { role } }),
    invalidates: [queryKeys.adminTenantUsers(slug)],
    // The name comes from the server's answer, so it does not depend on the user prop, which may
    // be null by then.
    onDone: ({ nickname }) => showToast('success', t('admin.users.role.saved', { name: nickname })),
    failure: 'admin.users.role.error',
  })

  // Submitting needs a role that differs from the current one. The checks in onSubmit also narrow
  // the types, as both user and role may be missing.
  return (
    <FormModal<RoleChoice>
      open={user !== null}
      onClose={onClose}
      title={t('admin.users.role.title', { name: user?.nickname })}
      submitLabel={t('common.actions.save')}
      initialValues={{ role: user?.role }}
      canSubmit={({ role }) => role !== undefined && role !== user?.role}
      onSubmit={async ({ role }) => user && role && save.mutateAsync({ userId: user.id, role })}
    >
      <Typography tag="p" type="s-body" color="secondary">
        {t('admin.users.role.text')}
      </Typography>
      <BoundSelectField<RoleChoice>
        name="role"
        label={t('admin.users.columns.role')}
        options={ROLES.map((value) => ({ value, label: t(`common.roles.${lowerCase(value)}`) }))}
      />
    </FormModal>
  )
}
