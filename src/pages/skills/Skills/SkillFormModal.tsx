import { useTranslation } from 'react-i18next'
import type { ClanSkill, ClanSkillInput, PersonalSkill, PersonalSkillInput } from '@/api/records/skill'
import { BoundMediaLibraryImageField } from '@/components/form/BoundMediaLibraryImageField'
import { BoundNumberField } from '@/components/form/BoundNumberField'
import { BoundSwitch } from '@/components/form/BoundSwitch'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormSideModal } from '@/components/form/FormSideModal'
import { IconHash } from '@/components/icons/IconHash'
import { IconHourglass } from '@/components/icons/IconHourglass'
import { IconSignature } from '@/components/icons/IconSignature'
import type { SkillFormProps } from '../catalogue/useSkillEditor'
import { clanSkillSchema, generalSkillSchema } from './skillForms'

function SkillFields({ minCooldown }: { minCooldown: number }) {
  const { t } = useTranslation()
  return (
    <>
      <BoundTextField
        name="title"
        label={t('skills.form.title')}
        placeholder={t('skills.form.title_placeholder')}
        startIcon={<IconSignature />}
      />
      <BoundNumberField
        name="cooldown"
        label={t('skills.form.cooldown')}
        min={minCooldown}
        startIcon={<IconHourglass />}
      />
      <BoundMediaLibraryImageField name="imageUrl" label={t('skills.form.image_url')} />
      <BoundNumberField name="order" label={t('skills.form.order')} min={1} startIcon={<IconHash />} />
    </>
  )
}

const startingValues = (skill: ClanSkill | PersonalSkill | undefined) => ({
  title: skill?.title ?? '',
  cooldown: skill?.cooldown ?? 0,
  imageUrl: skill?.imageUrl ?? '',
})

export function SkillFormModal({ skill, ...props }: SkillFormProps<ClanSkill, ClanSkillInput>) {
  const { t } = useTranslation()
  return (
    <FormSideModal<ClanSkillInput>
      {...props}
      title={t(skill ? 'skills.edit' : 'skills.create')}
      submitLabel={t(skill ? 'common.actions.save' : 'common.actions.create')}
      initialValues={{
        ...startingValues(skill),
        isActiveClanEvent: skill?.isActiveClanEvent ?? true,
        order: skill?.order ?? 1,
      }}
      validationSchema={clanSkillSchema}
    >
      <SkillFields minCooldown={0} />
      <BoundSwitch name="isActiveClanEvent" label={t('skills.form.active_in_events')} />
    </FormSideModal>
  )
}

export function GeneralSkillFormModal({
  skill,
  defaultOrder,
  onSubmit,
  ...props
}: SkillFormProps<PersonalSkill, PersonalSkillInput> & { defaultOrder: number }) {
  const { t } = useTranslation()
  return (
    <FormSideModal<PersonalSkillInput & { imageUrl: string }>
      {...props}
      title={t(skill ? 'skills.general_skills.edit' : 'skills.general_skills.add')}
      submitLabel={t(skill ? 'common.actions.save' : 'common.actions.create')}
      initialValues={{
        ...startingValues(skill),
        order: skill?.order || defaultOrder,
        isActive: skill?.isActive ?? true,
      }}
      validationSchema={generalSkillSchema}
      onSubmit={(values) => onSubmit({ ...values, imageUrl: values.imageUrl || undefined })}
    >
      <SkillFields minCooldown={1} />
      <BoundSwitch name="isActive" label={t('skills.form.active_in_km')} />
    </FormSideModal>
  )
}
