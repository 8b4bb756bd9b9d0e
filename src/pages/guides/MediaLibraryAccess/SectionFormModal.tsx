/*
 * One modal form for three jobs: editing a section, adding a top-level section and adding a
 * subsection. The target props pick the titles and the initial values, and the form's values go to
 * the caller's onSubmit, which does the saving. Nothing is sent from here.
 */
import { useTranslation } from 'react-i18next'
import { BoundTextarea } from '@/components/form/BoundTextarea'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormModal } from '@/components/form/FormModal'
import { required, trimmed } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import type { FormSave } from '@/components/form/types'
import { SectionIconPicker } from '@/components/SectionIconPicker/SectionIconPicker'
import { Typography } from '@/components/Typography/Typography'
import styles from './MediaLibraryAccess.module.css'
import { type SectionFormTarget, type SectionFormValues, toSectionValues } from './sectionForm'

interface SectionFormModalProps extends SectionFormTarget {
  open: boolean
  onClose: () => void
  /**
   * The returned promise is passed on to the form modal, so the caller's save must settle it.
   */
  onSubmit: (save: FormSave<SectionFormValues>) => Promise<unknown>
}

/**
 * The title is the one field with a rule. The description may stay empty, and the icon has a
 * default from the start.
 */
const schema: FormSchema<SectionFormValues> = { title: [trimmed(required())] }

/**
 * `dialog` holds what is left, open and onClose, and goes to the modal unchanged.
 */
export function SectionFormModal({ section, parentSection, onSubmit, ...dialog }: SectionFormModalProps) {
  const { t } = useTranslation()
  // This title is used just when there is no section; a given section makes the form an edit even
  // if a parent is set too.
  const creationTitle = parentSection ? 'media_library_access.add_subsection' : 'media_library_access.add_section'

  // The icon picker isn't bound by a field name as the two text fields are, so it reads its value
  // from the form and writes it back with setFieldValue.
  return (
    <FormModal
      {...dialog}
      title={t(section ? 'media_library_access.edit_section' : creationTitle)}
      submitLabel={t(section ? 'common.actions.save' : 'common.actions.create')}
      className={styles.sectionForm}
      initialValues={toSectionValues(section)}
      validationSchema={schema}
      onSubmit={(values, { over }) => onSubmit({ values, over })}
    >
      {({ values, setFieldValue }) => (
        <>
          {parentSection && (
            <Typography type="s-body" color="secondary">
              {t('media_library_access.subsection_of', { title: parentSection.title })}
            </Typography>
          )}
          <BoundTextField<SectionFormValues> name="title" label={t('media_library_access.section_title')} />
          <BoundTextarea<SectionFormValues>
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
