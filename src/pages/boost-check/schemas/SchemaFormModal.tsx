/*
 * Shows the side form that creates a schema or edits an existing one, depending on whether
 * `schema` is given. Submitted values go to the save mutation, which receives the schema too and
 * so can tell the two cases apart. While creating, a file import is offered as a second way, with
 * its own mutation and its own closing of the modal. Both mutations are bound to the party from
 * the page's address.
 */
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
import { roleIcon } from '@/components/icons/roleIcon'
import { useOpening } from '@/hooks/useOpening'
import { EDITOR_ROLES, editorRoleLabel } from './editorRoles'
import { SchemaImportField } from './SchemaImportField'
import { toSchemaInput, useImportSchema, useSaveSchema } from './useSchemaActions'

/**
 * Kept outside the component, so the form receives the same initial object on each render. One
 * editor role is preselected.
 */
const NEW_SCHEMA: BoostCheckSchemaInput = { name: '', description: '', allowedEditorRoles: [UserRole.PL] }

/**
 * Only the name is checked here; `trimmed` wraps the rule with the aim that spaces alone don't
 * pass as a name. The description and roles may stay empty.
 */
const RULES: FormSchema<BoostCheckSchemaInput> = {
  name: [trimmed(required('boost_check_schemas.validation.name_required'))],
}

interface SchemaFormModalProps {
  open: boolean
  onClose: () => void
  /** Absent while creating. */
  schema: BoostCheckSchema | undefined
  /** The party named in the page's address. */
  partyId: string | undefined
  /** Whether a new schema would belong to a party. */
  isPartyPage: boolean
}

export function SchemaFormModal({ open, onClose, schema, partyId, isPartyPage }: SchemaFormModalProps) {
  const { t } = useTranslation()
  const save = useSaveSchema(partyId)
  const upload = useImportSchema(partyId)
  const opening = useOpening(open)
  // Import bypasses the form's submit, so it has to close the modal itself. `remember()` is called
  // before the upload starts and its result is asked once the upload succeeds; without that check,
  // a slow upload would call `onClose` whatever had become of the modal in the meantime.
  const importAndClose = (content: object) => {
    const isStillOpen = opening.remember()
    upload.mutate(content, { onSuccess: () => isStillOpen() && onClose() })
  }

  // An existing schema answers for itself through its party id, whichever page it is opened from;
  // the page decides only for a new one.
  const belongsToParty = schema ? Boolean(schema.partyId) : isPartyPage

  // `onSubmit` returns the promise of `mutateAsync`, so the form can wait for the save and learn
  // of a failure. A pending import puts the form in its loading state and disables the import
  // field, which guards against a second import or a save alongside it.
  return (
    <FormSideModal
      open={open}
      onClose={onClose}
      size="s"
      title={t(schema ? 'boost_check_schemas.edit_title' : 'boost_check_schemas.create_title')}
      initialValues={schema ? toSchemaInput(schema) : NEW_SCHEMA}
      validationSchema={RULES}
      isLoading={upload.isPending}
      submitLabel={t('common.actions.save')}
      onSubmit={(values, { over }) => save.mutateAsync({ schema, values, over })}
    >
      <Alert color="info">
        {t(belongsToParty ? 'boost_check_schemas.scope_hint_party' : 'boost_check_schemas.scope_hint_clan')}
      </Alert>
      <BoundTextField<BoostCheckSchemaInput>
        name="name"
        label={t('boost_check_schemas.name')}
        placeholder={t('boost_check_schemas.placeholders.name')}
      />
      <BoundTextarea<BoostCheckSchemaInput>
        name="description"
        rows={3}
        label={t('boost_check_schemas.description')}
        placeholder={t('boost_check_schemas.placeholders.description')}
      />
      <BoundSelectField<BoostCheckSchemaInput>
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
          <SchemaImportField disabled={upload.isPending} onImport={importAndClose} />
        </>
      )}
    </FormSideModal>
  )
}
