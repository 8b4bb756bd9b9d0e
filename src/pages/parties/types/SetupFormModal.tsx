/*
 * Shows the side form for creating or editing a setup, with a title, a description and a list of
 * character classes. It takes the same props as the party type form and leaves saving to the
 * caller in the same way. The class list has its own component, because it needs direct access to
 * the field's state.
 */
import type { CharacterClass } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormSideModal } from '@/components/form/FormSideModal'
import { useField } from '@/components/form/useField'
import { IconSignature } from '@/components/icons/IconSignature'
import { IconWizardHat } from '@/components/icons/IconWizardHat'
import { SelectField } from '@/components/SelectField/SelectField'
import { CLASS_OPTIONS } from '@/utils/classOptions'
import { type SetupFormValues, setupSchema } from './formValues'
import type { BuilderFormProps } from './PartyFormModal'
import { RichTextEditorField } from './RichTextEditorField'

export function SetupFormModal({ isEdit, ...form }: BuilderFormProps<SetupFormValues>) {
  const { t } = useTranslation()
  // The reads are set after the spread so that a new setup overrides the caller's reads with
  // undefined.
  return (
    <FormSideModal
      {...form}
      reads={isEdit ? form.reads : undefined}
      title={t(isEdit ? 'party_setup.edit_schema_title' : 'party_setup.add_schema_title')}
      submitLabel={t(isEdit ? 'common.actions.save' : 'common.actions.create')}
      validationSchema={setupSchema}
    >
      <BoundTextField
        name="title"
        label={t('party_setup.fields.schema_title')}
        placeholder={t('party_setup.placeholders.schema_title')}
        startIcon={<IconSignature />}
      />
      <RichTextEditorField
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
  // This hook reads the surrounding form, so ClassesField has to be rendered inside FormSideModal.
  const { value, setValue, setTouched, error } = useField<CharacterClass[]>('classes')

  // The list stays open between picks, so a tenth class must be objected to at once and not on leaving.
  function change(classes: CharacterClass[]) {
    // The select reports the whole new list, not just the class picked last, so it replaces the
    // old value.
    setValue(classes)
    setTouched()
  }

  // Duplicates are allowed, so one class can fill several places in a setup, and each pick counts
  // towards the length of the list.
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
