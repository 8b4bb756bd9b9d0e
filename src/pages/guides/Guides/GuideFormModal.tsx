import { useTranslation } from 'react-i18next'
import type { GuideDetailsRequest } from '@/api/records/guide'
import { BoundCheckbox } from '@/components/form/BoundCheckbox'
import { BoundMediaLibraryImageField } from '@/components/form/BoundMediaLibraryImageField'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { BoundTextarea } from '@/components/form/BoundTextarea'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormSideModal } from '@/components/form/FormSideModal'
import type { FormRead } from '@/components/form/types'
import { IconSignature } from '@/components/icons/IconSignature'
import { IconTag } from '@/components/icons/IconTag'
import { IconWizardHat } from '@/components/icons/IconWizardHat'
import { CLASS_OPTIONS } from '@/utils/classOptions'
import { GuideCoverButton } from './GuideCoverButton'
import { buildGuideFormSchema, splitTags, type GuideFormValues } from './guideForm'
import type { GuideListItem } from './guideList'

interface GuideFormModalProps {
  open: boolean
  onClose: () => void
  onSubmit: (details: GuideDetailsRequest) => Promise<unknown>
  reads: readonly FormRead[]
  isLoading: boolean
  /** Absent for a new guide. */
  guide?: GuideListItem
}

const SORTED_CLASS_OPTIONS = CLASS_OPTIONS.toSorted((a, b) => a.label.localeCompare(b.label))

export function GuideFormModal({ onSubmit, guide, ...dialog }: GuideFormModalProps) {
  const { t } = useTranslation()
  const initialValues: GuideFormValues = {
    image: guide?.image ?? '',
    title: guide?.title ?? '',
    description: guide?.description ?? '',
    class: guide?.type,
    tags: guide?.tags.join(', ') ?? '',
    isPublished: guide?.isPublished ?? false,
  }

  async function submit({ class: type, tags, image, ...rest }: GuideFormValues) {
    if (type) await onSubmit({ ...rest, type, tags: splitTags(tags), image: image || undefined })
  }

  const field = (name: 'title' | 'description' | 'class' | 'tags') => ({
    name,
    label: t(`guides.form.fields.${name}`),
    placeholder: t(`guides.form.placeholders.${name}`),
  })

  return (
    <FormSideModal
      {...dialog}
      reads={guide && dialog.reads}
      size="m"
      stickyFooter
      title={t(guide ? 'guides.form.edit_title' : 'guides.form.create_title')}
      submitLabel={t(guide ? 'common.actions.save' : 'common.actions.create')}
      initialValues={initialValues}
      validationSchema={buildGuideFormSchema()}
      onSubmit={submit}
    >
      <BoundMediaLibraryImageField name="image" label={t('guides.form.fields.image')} />
      <GuideCoverButton />
      <BoundTextField {...field('title')} startIcon={<IconSignature />} />
      <BoundTextarea {...field('description')} rows={4} />
      <BoundSelectField
        {...field('class')}
        options={SORTED_CLASS_OPTIONS}
        searchable
        showAvatar
        avatarShape="square"
        startIcon={<IconWizardHat />}
      />
      <BoundTextField {...field('tags')} startIcon={<IconTag />} />
      {guide && <BoundCheckbox name="isPublished" label={t('guides.form.fields.publish')} />}
    </FormSideModal>
  )
}
