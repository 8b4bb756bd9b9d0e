import { UserRole } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { BoostCheckSchema, BoostCheckSchemaInput } from '@/api/records/boostCheck'
import { Alert } from '@/components/Alert/Alert'
import { Divider } from '@/components/Divider/Divider'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { BoundTextarea } from '@/components/form/BoundTextarea'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormSideModal } from '@/components/form/FormSideModal'
import { required, trimmed } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import type { FormRead } from '@/components/form/types'
import { roleIcon } from '@/components/icons/roleIcon'
import { useOpening } from '@/hooks/useOpening'
import { EDITOR_ROLES, editorRoleLabel } from './editorRoles'
import { SchemaImportField } from './SchemaImportField'
import { useSaveSchema } from './useSchemaActions'

const RULES: FormSchema<BoostCheckSchemaInput> = {
  name: [trimmed(required('boost_check_schemas.validation.name_required'))],
}

interface SchemaFormModalProps {
  open: boolean
  onClose: () => void
  /** Absent while creating. */
  schema: BoostCheckSchema | undefined
  read: FormRead
  /** The party named in the page's address. */
  partyId: string | undefined
  /** Whether a new schema would belong to a party. */
  isPartyPage: boolean
}

export function SchemaFormModal({ open, onClose, schema, read, partyId, isPartyPage }: SchemaFormModalProps) {
  const { t } = useTranslation()
  const { save, importSchema, isBusy } = useSaveSchema(partyId, schema)
  const opening = useOpening(open)
  const importAndClose = (content: object) => {
    const isStillOpen = opening.remember()
    importSchema(content, { onSuccess: () => isStillOpen() && onClose() })
  }

  const belongsToParty = schema ? Boolean(schema.partyId) : isPartyPage
  const initialValues: BoostCheckSchemaInput = {
    name: schema?.name ?? '',
    description: schema?.description ?? '',
    allowedEditorRoles: schema ? (schema.allowedEditorRoles ?? []) : [UserRole.PL],
  }

  return (
    <FormSideModal
      open={open}
      onClose={onClose}
      size="s"
      title={t(schema ? 'boost_check_schemas.edit_title' : 'boost_check_schemas.create_title')}
      initialValues={initialValues}
      validationSchema={RULES}
      reads={schema && [read]}
      isLoading={isBusy}
      submitLabel={t('common.actions.save')}
      onSubmit={(values) => save(values)}
    >
      <Alert color="info">
        {t(belongsToParty ? 'boost_check_schemas.scope_hint_party' : 'boost_check_schemas.scope_hint_clan')}
      </Alert>
      <BoundTextField
        name="name"
        label={t('boost_check_schemas.name')}
        placeholder={t('boost_check_schemas.placeholders.name')}
      />
      <BoundTextarea
        name="description"
        rows={3}
        label={t('boost_check_schemas.description')}
        placeholder={t('boost_check_schemas.placeholders.description')}
      />
      <BoundSelectField
        name="allowedEditorRoles"
        multiple
        label={t('boost_check_schemas.allowed_editor_roles')}
        placeholder={t('boost_check_schemas.placeholders.allowed_editor_roles')}
        helperText={t('boost_check_schemas.allowed_editor_roles_helper')}
        options={EDITOR_ROLES.map((role) => ({
          value: role,
          label: editorRoleLabel(role, t),
          startIcon: roleIcon(role),
        }))}
      />
      {!schema && (
        <>
          <Divider label={t('common.or')} />
          <SchemaImportField disabled={isBusy} onImport={importAndClose} />
        </>
      )}
    </FormSideModal>
  )
}
