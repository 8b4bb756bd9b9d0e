/*
 * Shows a side form with a name and a slug field and creates a tenant from them. The schema holds
 * the rules for both fields, and on submit the form's values go unchanged into the mutation as the
 * request body. The mutation names the tenants key for invalidation, which is the key the tenants
 * page reads its list by.
 */
import { useTranslation } from 'react-i18next'
import { adminApi } from '@/api/admin'
import { queryKeys } from '@/api/queryKeys'
import type { NewTenant } from '@/api/records/tenant'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormSideModal } from '@/components/form/FormSideModal'
import { matches, maxLength, minLength, required, trimmed } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import { IconGlobe } from '@/components/icons/IconGlobe'
import { IconHome } from '@/components/icons/IconHome'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'

/**
 * The pattern is anchored at both ends, so each character of a slug must be a lower-case ASCII
 * letter, a digit or an underscore: "ash_01" fits, while "Ash-01" fails on the capital and on the
 * hyphen.
 */
const schema: FormSchema<NewTenant> = {
  name: [trimmed(required()), minLength(2), maxLength(100)],
  slug: [required(), minLength(2), maxLength(50), matches(/^[a-z0-9_]+$/, 'admin.tenants.validation.slug_format')],
}

export function CreateTenantModal({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { t } = useTranslation()
  // The toast texts are passed as translation keys, not as translated strings.
  const create = useMutationWithToast({
    mutationFn: (body: NewTenant) => adminApi.createTenant({ body }),
    invalidates: [queryKeys.adminTenants],
    success: 'admin.tenants.toast.create_success',
    failure: 'admin.tenants.toast.create_error',
    refusals: {},
  })

  return (
    <FormSideModal
      open={open}
      onClose={onClose}
      title={t('admin.tenants.modal.create.title')}
      initialValues={{ name: '', slug: '' }}
      validationSchema={schema}
      submitLabel={t('common.actions.create')}
      onSubmit={(values) => create.mutateAsync(values)}
    >
      <BoundTextField<NewTenant>
        name="name"
        label={t('admin.tenants.modal.create.name')}
        placeholder={t('admin.tenants.modal.create.name_placeholder')}
        startIcon={<IconHome />}
      />
      <BoundTextField<NewTenant>
        name="slug"
        label={t('admin.tenants.modal.create.slug')}
        placeholder={t('admin.tenants.modal.create.slug_placeholder')}
        startIcon={<IconGlobe />}
        autoCapitalize="none"
      />
    </FormSideModal>
  )
}
