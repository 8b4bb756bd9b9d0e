/*
 * Builds the skills page with a clan section and, below it, the user's personal skills. Clan
 * skills are edited through the useSkillEditor call here, while GeneralSkillsManager runs its own,
 * so the two sets of modals share no state. The create button in the header serves both: it opens
 * the clan form directly and reaches the personal form through a ref.
 */
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { clanSkillsQuery } from '@/api/queries/skills'
import { skillsApi } from '@/api/skills'
import { Button } from '@/components/Button/Button'
import { Divider } from '@/components/Divider/Divider'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconPlus } from '@/components/icons/IconPlus'
import { IconStar } from '@/components/icons/IconStar'
import { IconUsers } from '@/components/icons/IconUsers'
import { Menu } from '@/components/Menu/Menu'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { isClanLeadership } from '@/store/roles'
import { ROUTES } from '@/utils/routes'
import { useSkillEditor } from '../catalogue/useSkillEditor'
import { DeleteSkillModal } from './DeleteSkillModal'
import { GeneralSkillsManager, type GeneralSkillsHandle } from './GeneralSkillsManager'
import { SkillCard } from './SkillCard'
import { SkillFormModal } from './SkillFormModal'
import { SkillListSection } from './SkillListSection'

/**
 * Leadership chooses between a clan and a general skill from a menu. Everyone else can create only
 * a general one, so their button opens that form straight away.
 */
function CreateButton({ onClanSkill, onGeneralSkill }: { onClanSkill: () => void; onGeneralSkill: () => void }) {
  const { t } = useTranslation()
  const [isLeadership] = useState(isClanLeadership)
  // For leadership the button is the trigger of the menu around it. A click handler of its own
  // would open the general form along with the menu, so it is left undefined.
  const button = (
    <Button size="s" startIcon={<IconPlus />} onClick={isLeadership ? undefined : onGeneralSkill}>
      {t('skills.create')}
    </Button>
  )
  if (!isLeadership) return button

  const items = [
    { key: 'clan', label: t('skills.create_menu.clan_event'), startIcon: <IconStar />, onClick: onClanSkill },
    { key: 'general', label: t('skills.create_menu.general'), startIcon: <IconUsers />, onClick: onGeneralSkill },
  ]
  return (
    <Menu items={items} position="bottom-end">
      {button}
    </Menu>
  )
}

export function Skills() {
  const { t } = useTranslation()
  // The ref is null until GeneralSkillsManager has mounted, and the optional call in the header
  // does nothing in that case.
  const generalSkills = useRef<GeneralSkillsHandle>(null)
  // One hook result drives the whole clan part: the list feeds the cards, the cards call openEdit
  // and removal.request, and the modals at the end of the page show the outcome.
  const { list, openCreate, openEdit, formProps, removal } = useSkillEditor(
    skillsApi,
    clanSkillsQuery(),
    'skills.toast',
  )

  // The clan list falls back to an empty array before data arrives, and the loading flag makes the
  // section show six skeletons in place of the empty state.
  return (
    <Page>
      <PageHeader
        breadcrumbs={[{ label: t('settings.title'), href: ROUTES.SETTINGS }, { label: t('skills.title') }]}
        actions={<CreateButton onClanSkill={openCreate} onGeneralSkill={() => generalSkills.current?.openCreate()} />}
      />
      <SkillListSection
        title={t('skills.clan_skills.title')}
        description={t('skills.clan_skills.description')}
        isLoading={list.isLoading}
        skeletons={6}
        empty={<EmptyState title={t('skills.empty')} />}
      >
        {(list.data?.data ?? []).map((skill) => (
          <SkillCard key={skill.id} skill={skill} onEdit={openEdit} onDelete={removal.request} />
        ))}
      </SkillListSection>
      <Divider />
      <GeneralSkillsManager ref={generalSkills} />
      <SkillFormModal {...formProps} />
      <DeleteSkillModal {...removal.modalProps} name={removal.target?.title} />
    </Page>
  )
}
