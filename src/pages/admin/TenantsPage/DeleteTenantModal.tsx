/*
 * Holds the deletion of a tenant in two halves, a hook with the state and the request, and a
 * dialog that draws them. The caller runs the hook once and spreads its whole result into the
 * dialog, so the row that asks and the dialog that confirms share one target.
 */
import { useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { adminApi } from '@/api/admin'
import { invalidateKeys } from '@/api/invalidation'
import { queryKeys } from '@/api/queryKeys'
import type { Tenant } from '@/api/records/tenant'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'

export function useTenantDeletion() {
  const { t } = useTranslation()
  const client = useQueryClient()
  return useConfirmAction({
    // The slug alone identifies the tenant in the request.
    action: ({ slug }: Tenant) => adminApi.deleteTenant({ params: { slug } }),
    refresh: () => invalidateKeys(client, [queryKeys.adminTenants]),
    successMessage: t('admin.tenants.toast.delete_success'),
    errorMessage: t('admin.tenants.toast.delete_error'),
  })
}

/**
 * Without a target the name is empty. Otherwise the trimmed name serves the description, the label
 * and the value to type: " Dawn " is asked for as "Dawn".
 */
export function DeleteTenantModal({ target, modalProps }: ReturnType<typeof useTenantDeletion>) {
  const { t } = useTranslation()
  // Names are stored as typed, outer blanks included, while the confirmation is compared without them.
  const name = target?.name.trim() ?? ''

  return (
    <ConfirmModal
      {...modalProps}
      variant="danger"
      title={t('admin.tenants.modal.delete.title')}
      message={`${t('admin.tenants.modal.delete.description', { name })} ${t('admin.tenants.modal.delete.warning')}`}
      confirmText={{ label: t('admin.tenants.modal.delete.type_name', { name }), value: name }}
      confirmLabel={t('common.actions.delete')}
      confirmLoadingLabel={t('common.actions.deleting')}
    />
  )
}
