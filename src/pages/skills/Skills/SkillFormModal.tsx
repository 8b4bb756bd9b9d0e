/*
 * Provides the side forms for clan and personal skills, which share their first four fields and
 * their starting values. Each form converts a record into form values, and on submit hands its
 * caller a function instead of finished data. The caller runs that function with the latest
 * record, if there is one, so the input is built from what is current at that moment.
 */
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
import { clanSkillSchema, generalSkillSchema, type SkillValues } from './skillForms'

/**
 * The field names must exist in SkillValues, since both forms bind to them. Only the lower limit
 * of the cooldown differs: 0 for clan skills, 1 for personal ones.
 */
function SkillFields({ minCooldown }: { minCooldown: number }) {
  const { t } = useTranslation()
  return (
    <>
      <BoundTextField<SkillValues>
        name="title"
        label={t('skills.form.title')}
        placeholder={t('skills.form.title_placeholder')}
        startIcon={<IconSignature />}
      />
      <BoundNumberField<SkillValues>
        name="cooldown"
        label={t('skills.form.cooldown')}
        min={minCooldown}
        startIcon={<IconHourglass />}
      />
      <BoundMediaLibraryImageField<SkillValues> name="imageUrl" label={t('skills.form.image_url')} />
      <BoundNumberField<SkillValues> name="order" label={t('skills.form.order')} min={1} startIcon={<IconHash />} />
    </>
  )
}

/**
 * A new skill starts with blank text and a cooldown of 0. A missing image becomes an empty string,
 * because the form holds it as text.
 */
const startingValues = (skill: ClanSkill | PersonalSkill | undefined) => ({
  title: skill?.title ?? '',
  cooldown: skill?.cooldown ?? 0,
  imageUrl: skill?.imageUrl ?? '',
})

/**
 * The nullish fallbacks apply only to missing values, so a skill saved as inactive opens as
 * inactive and is not switched back to true.
 */
const toClanValues = (skill: ClanSkill | undefined): ClanSkillInput => ({
  ...startingValues(skill),
  isActiveClanEvent: skill?.isActiveClanEvent ?? true,
  order: skill?.order ?? 1,
})

export function SkillFormModal({ skill, onSubmit, ...props }: SkillFormProps<ClanSkill, ClanSkillInput>) {
  const { t } = useTranslation()
  // When editing, the latest record is converted to form values first and given to over, so the
  // submission starts from that record and not from the one the form was opened with. When
  // creating there is no latest record, and the entered values are passed on as they are.
  return (
    <FormSideModal<ClanSkillInput>
      {...props}
      title={t(skill ? 'skills.edit' : 'skills.create')}
      submitLabel={t(skill ? 'common.actions.save' : 'common.actions.create')}
      initialValues={toClanValues(skill)}
      validationSchema={clanSkillSchema}
      onSubmit={(values, { over }) => onSubmit((latest) => (latest ? over(toClanValues(latest)) : values))}
    >
      <SkillFields minCooldown={0} />
      <BoundSwitch<ClanSkillInput> name="isActiveClanEvent" label={t('skills.form.active_in_events')} />
    </FormSideModal>
  )
}

/**
 * Makes the image a required string for the form, although the input sent on may leave it
 * undefined. toInput turns one into the other.
 */
type GeneralSkillValues = PersonalSkillInput & { imageUrl: string }

export function GeneralSkillFormModal({
  skill,
  defaultOrder,
  onSubmit,
  ...props
}: SkillFormProps<PersonalSkill, PersonalSkillInput> & { defaultOrder: number }) {
  const { t } = useTranslation()
  // Order uses a logical "or", so 0 counts as missing too: with a default of 4, an order of 0 or
  // none gives 4, and an order of 2 stays 2. The active flag uses the nullish form, because false
  // has to survive.
  const toValues = (latest: PersonalSkill | undefined): GeneralSkillValues => ({
    ...startingValues(latest),
    order: latest?.order || defaultOrder,
    isActive: latest?.isActive ?? true,
  })
  // Reverses the conversion in startingValues, so an empty image field is sent as undefined and
  // not as an empty string.
  const toInput = (values: GeneralSkillValues) => ({ ...values, imageUrl: values.imageUrl || undefined })

  // toInput wraps both branches, so creating and editing treat an empty image alike.
  return (
    <FormSideModal<GeneralSkillValues>
      {...props}
      title={t(skill ? 'skills.general_skills.edit' : 'skills.general_skills.add')}
      submitLabel={t(skill ? 'common.actions.save' : 'common.actions.create')}
      initialValues={toValues(skill)}
      validationSchema={generalSkillSchema}
      onSubmit={(values, { over }) => onSubmit((latest) => toInput(latest ? over(toValues(latest)) : values))}
    >
      <SkillFields minCooldown={1} />
      <BoundSwitch<GeneralSkillValues> name="isActive" label={t('skills.form.active_in_km')} />
    </FormSideModal>
  )
}
