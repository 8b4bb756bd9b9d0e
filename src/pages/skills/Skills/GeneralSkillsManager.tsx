/*
 * Lists the user's personal skills together with the modals that create, edit and delete them.
 * useSkillEditor holds the state: cards call openEdit or the removal request, and the modals get
 * their props from the same hook. Creation starts outside, through the handle given to the parent.
 */
import { useImperativeHandle, type Ref } from 'react'
import { useTranslation } from 'react-i18next'
import { personalSkillsApi } from '@/api/personalSkills'
import { personalSkillsQuery } from '@/api/queries/skills'
import { Typography } from '@/components/Typography/Typography'
import { useSkillEditor } from '../catalogue/useSkillEditor'
import { DeleteSkillModal } from './DeleteSkillModal'
import { PersonalSkillCard } from './SkillCard'
import { GeneralSkillFormModal } from './SkillFormModal'
import { SkillListSection } from './SkillListSection'

/**
 * Lets the parent open the create form while the form's state stays in this component.
 */
export interface GeneralSkillsHandle {
  openCreate: () => void
}

/** The user's own cooldown timers. */
export function GeneralSkillsManager({ ref }: { ref: Ref<GeneralSkillsHandle> }) {
  const { t } = useTranslation()
  const { list, openCreate, openEdit, formProps, removal } = useSkillEditor(
    personalSkillsApi,
    personalSkillsQuery(),
    'skills.toast',
  )
  const skills = list.data?.data ?? []
  // Without a dependency list the handle is renewed after every render, so the parent reaches the
  // current openCreate.
  useImperativeHandle(ref, () => ({ openCreate }))

  // The order suggested for a new skill is the count plus one: with three skills in the list the
  // form offers 4, and with none it offers 1.
  return (
    <>
      <SkillListSection
        title={t('skills.general_skills.title')}
        description={t('skills.general_skills.description')}
        isLoading={list.isLoading}
        skeletons={3}
        empty={
          <Typography type="m-body" color="tertiary">
            {t('skills.general_skills.empty')}
          </Typography>
        }
      >
        {skills.map((skill) => (
          <PersonalSkillCard key={skill.id} skill={skill} onEdit={openEdit} onDelete={removal.request} />
        ))}
      </SkillListSection>
      <GeneralSkillFormModal {...formProps} defaultOrder={skills.length + 1} />
      <DeleteSkillModal {...removal.modalProps} name={removal.target?.title} />
    </>
  )
}
