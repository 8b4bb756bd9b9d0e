/*
 * Builds the side modal in which a setup of a party type is created or edited. The presence of
 * `setup` decides the wording and the starting values. Title and description use bound fields,
 * while the classes have a local component that reads and writes the form's state through
 * `useField`. On submit the parent's id goes to `onSave` along with the form's data, because a
 * setup is saved under its type.
 */
import type { CharacterClass } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { PartySetup } from '@/api/records/party'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormSideModal } from '@/components/form/FormSideModal'
import { useField } from '@/components/form/useField'
import { IconSignature } from '@/components/icons/IconSignature'
import { IconWizardHat } from '@/components/icons/IconWizardHat'
import { SelectField } from '@/components/SelectField/SelectField'
import { CLASS_OPTIONS } from '@/utils/classOptions'
import { type SetupFormValues, setupSchema, toSetupFormValues } from './formValues'
import { RichTextEditorField } from './RichTextEditorField'
import type { SetupSave } from './usePartySetupMutations'

interface SetupFormModalProps {
  open: boolean
  onClose: () => void
  /**
   * The parent of the setup. While it's undefined, a submit resolves to false and `onSave` isn't
   * called.
   */
  partyTypeId: number | undefined
  /** None creates a new one. */
  setup: PartySetup | undefined
  onSave: (save: SetupSave) => Promise<unknown>
}

export function SetupFormModal({ partyTypeId, setup, onSave, ...dialog }: SetupFormModalProps) {
  const { t } = useTranslation()
  return (
    <FormSideModal
      {...dialog}
      title={t(setup ? 'party_setup.edit_schema_title' : 'party_setup.add_schema_title')}
      submitLabel={t(setup ? 'common.actions.save' : 'common.actions.create')}
      initialValues={toSetupFormValues(setup)}
      validationSchema={setupSchema}
      onSubmit={async (values, { over }) => partyTypeId !== undefined && onSave({ partyTypeId, setup, values, over })}
    >
      <BoundTextField<SetupFormValues>
        name="title"
        label={t('party_setup.fields.schema_title')}
        placeholder={t('party_setup.placeholders.schema_title')}
        startIcon={<IconSignature />}
      />
      <RichTextEditorField<SetupFormValues>
        name="description"
        label={t('party_setup.fields.schema_description')}
        placeholder={t('party_setup.placeholders.schema_description')}
      />
      <ClassesField />
    </FormSideModal>
  )
}

function ClassesField() {
  const { t } = useTranslation()
  // The name and the element type are written out by hand, so both must match `classes` in
  // `SetupFormValues`.
  const { value, setValue, setTouched, error } = useField<CharacterClass[]>('classes')

  // The list stays open between picks, so a tenth class must be objected to at once and not on leaving.
  function change(classes: CharacterClass[]) {
    setValue(classes)
    setTouched()
  }

  // Duplicates count as separate picks: nine copies of one class fill all the slots allowed by
  // `setupSchema`. The order matters too, as the first class in the list becomes the setup's icon
  // on saving.
  return (
    <SelectField
      multiple
      allowDuplicates
      searchable
      maxVisibleChips={0}
      avatarShape="square"
      label={t('party_setup.fields.classes')}
      placeholder={t('party_setup.placeholders.classes')}
      startIcon={<IconWizardHat />}
      options={CLASS_OPTIONS}
      value={value}
      onChange={change}
      error={error}
    />
  )
}
