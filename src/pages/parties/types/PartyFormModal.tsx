/*
 * Shows the side form for creating or editing a party type, and defines the props that the setup
 * form shares with it. The caller owns the open state, the initial values and the saving; this
 * component picks the texts and the validation schema and lays out the fields. The fields are
 * given no values here, since they find theirs in the surrounding form by name.
 */
import { useTranslation } from 'react-i18next'
import { BoundNumberField } from '@/components/form/BoundNumberField'
import { BoundSwitch } from '@/components/form/BoundSwitch'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormSideModal } from '@/components/form/FormSideModal'
import type { FormRead } from '@/components/form/types'
import { IconHash } from '@/components/icons/IconHash'
import { IconMultiply } from '@/components/icons/IconMultiply'
import { IconSignature } from '@/components/icons/IconSignature'
import { FieldRow } from '../FieldRow'
import { COEFFICIENT_BOUNDS, ORDER_BOUNDS, type PartyTypeFormValues, partyTypeSchema } from './formValues'
import { IconPickerField } from './IconPickerField'
import { RichTextEditorField } from './RichTextEditorField'
import { RoleField } from './RoleField'

/**
 * Values is the shape of one form's data, so initialValues and onSubmit must agree on it.
 */
export interface BuilderFormProps<Values> {
  open: boolean
  onClose: () => void
  onSubmit: (values: Values) => Promise<unknown>
  /**
   * Handed on to the form when editing and left out when creating.
   */
  reads: readonly FormRead[]
  initialValues: Values
  isEdit: boolean
  isLoading: boolean
}

/** The form of a party type. */
export function PartyFormModal({ isEdit, ...form }: BuilderFormProps<PartyTypeFormValues>) {
  const { t } = useTranslation()
  // The reads prop must stand after the spread: form still contains the caller's reads, and when
  // creating, the undefined has to override them. isEdit is taken out beforehand, so FormSideModal
  // does not receive it.
  return (
    <FormSideModal
      {...form}
      reads={isEdit ? form.reads : undefined}
      title={t(isEdit ? 'party_setup.edit_party_title' : 'party_setup.create_party_title')}
      submitLabel={t(isEdit ? 'common.actions.save' : 'common.actions.create')}
      validationSchema={partyTypeSchema}
    >
      <FieldRow columns="minmax(0, 1fr) auto">
        <BoundTextField
          name="title"
          label={t('party_setup.fields.title')}
          placeholder={t('party_setup.placeholders.title')}
          startIcon={<IconSignature />}
        />
        <IconPickerField />
      </FieldRow>
      <RichTextEditorField
        name="description"
        label={t('party_setup.fields.description')}
        placeholder={t('party_setup.placeholders.description')}
      />
      <FieldRow>
        <BoundNumberField
          name="coefficient"
          label={t('party_setup.fields.coefficient')}
          startIcon={<IconMultiply />}
          {...COEFFICIENT_BOUNDS}
          step={0.1}
          precision={1}
        />
        <BoundNumberField
          name="order"
          label={t('party_setup.fields.order')}
          startIcon={<IconHash />}
          {...ORDER_BOUNDS}
        />
      </FieldRow>
      <RoleField />
      <BoundSwitch name="isActive" label={t('party_setup.active')} />
    </FormSideModal>
  )
}
