/*
 * Draws the cards for clan and personal skills. Both go through OrderedCard, which shows cooldown,
 * order and active state, and they differ in the flag that counts as active, in who gets the menu
 * and in the shortcut button. The edit and delete callbacks travel from the card's props into
 * ActionsMenu, which calls them with the whole skill.
 */
import { CLAN_LEADERSHIP_ROLES } from '@tarnwick/common'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { ClanSkill, PersonalSkill } from '@/api/records/skill'
import { Permissions } from '@/components/Permissions/Permissions'
import { Status } from '@/components/Status/Status'
import { ShortcutButton } from '../bindings/ShortcutButton'
import { SkillCardFrame, SkillMenu } from '../catalogue/SkillCardFrame'
import styles from './Skills.module.css'

interface SkillCardProps<Skill> {
  skill: Skill
  onEdit: (skill: Skill) => void
  onDelete: (skill: Skill) => void
}

/**
 * Asks only for a title, which names the skill in the accessible label, so one menu serves both
 * record types.
 */
function ActionsMenu<Skill extends { title: string }>({ skill, onEdit, onDelete }: SkillCardProps<Skill>) {
  const { t } = useTranslation()
  return (
    <SkillMenu
      label={t('skills.actions_aria_label', { name: skill.title })}
      editLabel={t('skills.edit')}
      deleteLabel={t('skills.delete')}
      onEdit={() => onEdit(skill)}
      onDelete={() => onDelete(skill)}
    />
  )
}

/**
 * The active flag is passed separately because the two records keep it under different names.
 * Children are placed between the order and the active status.
 */
interface OrderedCardProps {
  skill: ClanSkill | PersonalSkill
  isActive: boolean
  menu: ReactNode
  children?: ReactNode
}

function OrderedCard({ skill, isActive, menu, children }: OrderedCardProps) {
  const { t } = useTranslation()
  // The cooldown is stored in seconds, and the translation receives both units: 90 gives 90
  // seconds and "1.5" minutes, 60 gives "1.0".
  const subtitle = t('skills.cooldown_value', { seconds: skill.cooldown, minutes: (skill.cooldown / 60).toFixed(1) })
  return (
    <SkillCardFrame skill={skill} subtitle={subtitle} menu={menu}>
      <Status variant="outline" live={false}>{`#${skill.order}`}</Status>
      {children}
      <Status dot color={isActive ? 'success' : 'default'} live={false}>
        {t(isActive ? 'skills.active' : 'skills.inactive')}
      </Status>
    </SkillCardFrame>
  )
}

/**
 * The card itself has no role condition; only its menu is wrapped in the check for clan
 * leadership.
 */
export function SkillCard(props: SkillCardProps<ClanSkill>) {
  const menu = (
    <Permissions allowedRoles={CLAN_LEADERSHIP_ROLES}>
      <ActionsMenu {...props} />
    </Permissions>
  )
  return <OrderedCard skill={props.skill} isActive={props.skill.isActiveClanEvent} menu={menu} />
}

/**
 * The menu has no role check, since these timers belong to the user. The binding has the same kind
 * and refId as timerRow builds, so this button and the shortcut settings edit one and the same
 * shortcut.
 */
export function PersonalSkillCard(props: SkillCardProps<PersonalSkill>) {
  const { skill } = props
  return (
    <OrderedCard skill={skill} isActive={skill.isActive} menu={<ActionsMenu {...props} />}>
      <ShortcutButton binding={{ kind: 'personal', refId: skill.id }} name={skill.title} className={styles.shortcut} />
    </OrderedCard>
  )
}
