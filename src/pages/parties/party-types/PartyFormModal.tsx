/*
 * Builds the side modal in which a party type is created or edited. Whether `partyType` is given
 * picks the title, the submit label and the starting values, and the inputs inside bind to those
 * values by field name. The limits spread onto the number inputs are the same constants that
 * `partyTypeSchema` checks, so input and validation can't drift apart. On submit the values, the
 * `over` function and the record that the modal was opened with go to `onSave` together, since an
 * update needs all three.
 */
import { useTranslation } from 'react-i18next'
import type { PartyType } from '@/api/records/party'
import { BoundNumberField } from '@/components/form/BoundNumberField'
import { BoundSwitch } from '@/components/form/BoundSwitch'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FieldRow } from '@/components/form/FieldRow'
import { FormSideModal } from '@/components/form/FormSideModal'
import { IconHash } from '@/components/icons/IconHash'
import { IconMultiply } from '@/components/icons/IconMultiply'
import { IconSignature } from '@/components/icons/IconSignature'
import {
  COEFFICIENT_BOUNDS,
  ORDER_BOUNDS,
  type PartyTypeFormValues,
  partyTypeSchema,
  toPartyTypeFormValues,
} from './formValues'
import { IconPickerField } from './IconPickerField'
import { RichTextEditorField } from './RichTextEditorField'
import { RoleField } from './RoleField'
import type { PartyTypeSave } from './usePartySetupMutations'

interface PartyFormModalProps {
  /**
   * `open` and `onClose` aren't read here: they travel in `dialog` and are spread onto
   * `FormSideModal`.
   */
  open: boolean
  onClose: () => void
  /** None creates a new one. */
  partyType: PartyType | undefined
  /**
   * The promise is handed back from `onSubmit`, so whoever awaits that sees the save end or fail.
   */
  onSave: (save: PartyTypeSave) => Promise<unknown>
}

/** The form of a party type. */
export function PartyFormModal({ partyType, onSave, ...dialog }: PartyFormModalProps) {
  const { t } = useTranslation()
  // Without a `partyType` the form starts from defaults, such as a coefficient of 1. The
  // coefficient moves in steps of 0.1 with one decimal, between 0 and 10.
  return (
    <FormSideModal
      {...dialog}
      title={t(partyType ? 'party_setup.edit_party_title' : 'party_setup.create_party_title')}
      submitLabel={t(partyType ? 'common.actions.save' : 'common.actions.create')}
      initialValues={toPartyTypeFormValues(partyType)}
      validationSchema={partyTypeSchema}
      onSubmit={(values, { over }) => onSave({ partyType, values, over })}
    >
      <FieldRow columns="minmax(0, 1fr) auto">
        <BoundTextField<PartyTypeFormValues>
          name="title"
          label={t('party_setup.fields.title')}
          placeholder={t('party_setup.placeholders.title')}
          startIcon={<IconSignature />}
        />
        <IconPickerField />
      </FieldRow>
      <RichTextEditorField<PartyTypeFormValues>
        name="description"
        label={t('party_setup.fields.description')}
        placeholder={t('party_setup.placeholders.description')}
      />
      <FieldRow>
        <BoundNumberField<PartyTypeFormValues>
          name="coefficient"
          label={t('party_setup.fields.coefficient')}
          startIcon={<IconMultiply />}
          {...COEFFICIENT_BOUNDS}
          step={0.1}
          precision={1}
        />
        <BoundNumberField<PartyTypeFormValues>
          name="order"
          label={t('party_setup.fields.order')}
          startIcon={<IconHash />}
          {...ORDER_BOUNDS}
        />
      </FieldRow>
      <RoleField />
      <BoundSwitch<PartyTypeFormValues> name="isActive" label={t('party_setup.active')} />
    </FormSideModal>
  )
}
