import { UserRole } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { adminApi } from '@/api/admin'
import { queryKeys } from '@/api/queryKeys'
import { SelectField } from '@/components/SelectField/SelectField'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { useToast } from '@/components/Toast/useToast'
import { lowerCase } from '@/utils/text'
import { useChoiceFor } from './useChoiceFor'
import { UserDialog, type UserModalProps } from './UserDialog'

const ROLES = [UserRole.CL, UserRole.CCL, UserRole.PL, UserRole.PSL, UserRole.MEMBER]

export function ChangeRoleModal({ user, slug, onClose }: UserModalProps) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const [role, setRole] = useChoiceFor(user, user?.role)

  const save = useMutationWithToast({
    mutationFn: ({ userId, ...body }: { userId: number; role: UserRole }) =>
      adminApi.updateTenantUserRole({ params: { slug, userId }, body }),
    invalidates: [queryKeys.adminTenantUsers(slug)],
    onDone: ({ nickname }) => showToast('success', t('admin.users.role.saved', { name: nickname })),
    failure: 'admin.users.role.error',
  })

  return (
    <UserDialog
      user={user}
      onClose={onClose}
      title={t('admin.users.role.title', { name: user?.nickname })}
      text={t('admin.users.role.text')}
      submitLabel={t('common.actions.save')}
      canSubmit={role !== undefined && role !== user?.role}
      isBusy={save.isPending}
      onSubmit={async ({ id }) => role && save.mutateAsync({ userId: id, role })}
    >
      <SelectField<UserRole>
        label={t('admin.users.columns.role')}
        options={ROLES.map((value) => ({ value, label: t(`common.roles.${lowerCase(value)}`) }))}
        value={role}
        onChange={setRole}
      />
    </UserDialog>
  )
}
