/*
 * Shows the side form for a guide's details, for creating and for editing alike. The optional
 * guide decides the mode: it fills the initial values, picks the title and the submit label, and
 * adds the publish checkbox. Validation and the conversion to form values come from guideForm,
 * while the request is left to the caller's onSubmit. The cover button sits among the fields
 * because it works on the same form state.
 */
import { useTranslation } from 'react-i18next'
import { BoundCheckbox } from '@/components/form/BoundCheckbox'
import { BoundMediaLibraryImageField } from '@/components/form/BoundMediaLibraryImageField'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { BoundTextarea } from '@/components/form/BoundTextarea'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormSideModal } from '@/components/form/FormSideModal'
import type { FormSave } from '@/components/form/types'
import { IconSignature } from '@/components/icons/IconSignature'
import { IconTag } from '@/components/icons/IconTag'
import { IconWizardHat } from '@/components/icons/IconWizardHat'
import { CLASS_OPTIONS } from '@/utils/classOptions'
import { GuideCoverButton } from './GuideCoverButton'
import { buildGuideFormSchema, type GuideFormValues, toGuideFormValues } from './guideForm'
import type { GuideListItem } from './guideList'

interface GuideFormModalProps {
  open: boolean
  onClose: () => void
  /**
   * Receives the values together with the form's over function, which the caller can apply to a
   * newer record. The returned promise goes back to the form.
   */
  onSubmit: (save: FormSave<GuideFormValues>) => Promise<unknown>
  /** Absent for a new guide. */
  guide?: GuideListItem
}

/**
 * Sorted once, when the module loads. toSorted makes a copy, so the shared CLASS_OPTIONS keeps its
 * own order for other users.
 */
const SORTED_CLASS_OPTIONS = CLASS_OPTIONS.toSorted((a, b) => a.label.localeCompare(b.label))

/**
 * What is left in dialog is open and onClose, which pass straight through to the side modal.
 */
export function GuideFormModal({ onSubmit, guide, ...dialog }: GuideFormModalProps) {
  const { t } = useTranslation()
  // Derives name, label and placeholder from one field name, so the message keys must match the
  // form's property names: 'title' reads guides.form.fields.title and
  // guides.form.placeholders.title. The image and publish fields have no placeholder and are
  // written out by hand.
  const field = (name: 'title' | 'description' | 'class' | 'tags') => ({
    name,
    label: t(`guides.form.fields.${name}`),
    placeholder: t(`guides.form.placeholders.${name}`),
  })

  // Without a guide there is no publish checkbox, and the initial isPublished is false, so a guide
  // created here starts as a draft. It can be published from this form once it exists and is
  // opened for editing.
  return (
    <FormSideModal
      {...dialog}
      size="m"
      stickyFooter
      title={t(guide ? 'guides.form.edit_title' : 'guides.form.create_title')}
      submitLabel={t(guide ? 'common.actions.save' : 'common.actions.create')}
      initialValues={toGuideFormValues(guide)}
      validationSchema={buildGuideFormSchema()}
      onSubmit={(values, { over }) => onSubmit({ values, over })}
    >
      <BoundMediaLibraryImageField<GuideFormValues> name="image" label={t('guides.form.fields.image')} />
      <GuideCoverButton />
      <BoundTextField<GuideFormValues> {...field('title')} startIcon={<IconSignature />} />
      <BoundTextarea<GuideFormValues> {...field('description')} rows={4} />
      <BoundSelectField<GuideFormValues>
        {...field('class')}
        options={SORTED_CLASS_OPTIONS}
        searchable
        showAvatar
        avatarShape="square"
        startIcon={<IconWizardHat />}
      />
      <BoundTextField<GuideFormValues> {...field('tags')} startIcon={<IconTag />} />
      {guide && <BoundCheckbox<GuideFormValues> name="isPublished" label={t('guides.form.fields.publish')} />}
    </FormSideModal>
  )
}
