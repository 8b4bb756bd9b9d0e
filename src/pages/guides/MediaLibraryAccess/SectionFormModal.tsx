import { MediaSectionIcon } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { MediaSection, MediaSectionInput } from '@/api/records/media'
import { BoundTextarea } from '@/components/form/BoundTextarea'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormModal } from '@/components/form/FormModal'
import { required, trimmed } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import type { FormRead } from '@/components/form/types'
import { SectionIconPicker } from '@/components/SectionIconPicker/SectionIconPicker'
import { Typography } from '@/components/Typography/Typography'
import styles from './MediaLibraryAccess.module.css'

/** With neither, the form makes a new top-level section. */
export interface SectionFormTarget {
  section?: MediaSection
  parentSection?: MediaSection
}

interface SectionFormModalProps extends SectionFormTarget {
  open: boolean
  onClose: () => void
  onSubmit: (values: MediaSectionInput) => Promise<unknown>
  reads: readonly FormRead[]
  isLoading: boolean
}

type Values = Required<Omit<MediaSectionInput, 'parentId'>>

const schema: FormSchema<Values> = { title: [trimmed(required())] }

export function SectionFormModal({ section, parentSection, onSubmit, ...dialog }: SectionFormModalProps) {
  const { t } = useTranslation()
  const initialValues: Values = {
    title: section?.title ?? '',
    description: section?.description ?? '',
    icon: section?.icon ?? MediaSectionIcon.IMAGE,
  }
  const creationTitle = parentSection ? 'media_library_access.add_subsection' : 'media_library_access.add_section'

  function submit({ title, icon, description }: Values) {
    return onSubmit({
      title: title.trim(),
      icon,
      description: description.trim() || undefined,
      parentId: parentSection?.id,
    })
  }

  return (
    <FormModal
      {...dialog}
      reads={section && dialog.reads}
      title={t(section ? 'media_library_access.edit_section' : creationTitle)}
      submitLabel={t(section ? 'common.actions.save' : 'common.actions.create')}
      className={styles.sectionForm}
      initialValues={initialValues}
      validationSchema={schema}
      onSubmit={submit}
    >
      {({ values, setFieldValue }) => (
        <>
          {parentSection && (
            <Typography type="s-body" color="secondary">
              {t('media_library_access.subsection_of', { title: parentSection.title })}
            </Typography>
          )}
          <BoundTextField name="title" label={t('media_library_access.section_title')} />
          <BoundTextarea
            name="description"
            rows={2}
            label={t('media_library_access.section_description')}
            placeholder={t('media_library_access.section_description_placeholder')}
          />
          <SectionIconPicker
            label={t('media_library_access.section_icon')}
            value={values.icon}
            onChange={(icon) => setFieldValue('icon', icon)}
          />
        </>
      )}
    </FormModal>
  )
}
