import { useTranslation } from 'react-i18next'
import { adminApi } from '@/api/admin'
import { queryKeys } from '@/api/queryKeys'
import type { Tenant } from '@/api/records/tenant'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'

interface DeleteTenantModalProps {
  open: boolean
  onClose: () => void
  tenant: Tenant | null
}

export function DeleteTenantModal({ open, onClose, tenant }: DeleteTenantModalProps) {
  const { t } = useTranslation()
  const remove = useMutationWithToast({
    mutationFn: (slug: string) => adminApi.deleteTenant({ params: { slug } }),
    invalidates: [queryKeys.adminTenants],
    success: 'admin.tenants.toast.delete_success',
    failure: 'admin.tenants.toast.delete_error',
  })
  // Names are stored as typed, outer blanks included, while the confirmation is compared without them.
  const name = tenant?.name.trim() ?? ''

  return (
    <ConfirmModal
      open={open && tenant !== null}
      onClose={onClose}
      onConfirm={() => tenant && remove.mutate(tenant.slug, { onSuccess: onClose })}
      variant="danger"
      title={t('admin.tenants.modal.delete.title')}
      message={`${t('admin.tenants.modal.delete.description', { name })} ${t('admin.tenants.modal.delete.warning')}`}
      confirmText={{ label: t('admin.tenants.modal.delete.type_name', { name }), value: name }}
      confirmLabel={t('common.actions.delete')}
      confirmLoadingLabel={t('common.actions.deleting')}
      isLoading={remove.isPending}
    />
  )
}
