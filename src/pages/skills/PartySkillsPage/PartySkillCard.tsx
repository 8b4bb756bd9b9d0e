/*
 * Draws one party skill as a catalogue card with its cooldown, its assignment and, in the desktop
 * app, a button for its shortcut. The parent works out the assignment and owns editing and
 * deleting; the card only passes those calls on through its menu. The color of the assignment does
 * more than paint: it decides which form the tag takes.
 */
import type { CharacterClass } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { PartySkill } from '@/api/records/skill'
import { Avatar } from '@/components/Avatar/Avatar'
import { Chip } from '@/components/Chip/Chip'
import { useToast } from '@/components/Toast/useToast'
import { isDesktopApp } from '@/store/desktopBridge'
import { getAssetUrl } from '@/utils/assets'
import { classLabel } from '@/utils/options'
import { ShortcutButton } from '../bindings/ShortcutButton'
import { SkillCardFrame, SkillMenu } from '../catalogue/SkillCardFrame'
import { formatCooldown } from '../cooldown/cooldown'
import type { Assignment } from './assignment'
import styles from './PartySkillsPage.module.css'

interface PartySkillCardProps {
  skill: PartySkill
  assignment: Assignment
  canManage: boolean
  onEdit: () => void
  onDelete: () => void
}

function ClassIcon({ value }: { value: CharacterClass }) {
  const { t } = useTranslation()
  const name = classLabel(value, t)
  return <Avatar src={getAssetUrl('characterClass', value)} text={name} title={name} size="xxs" shape="square" />
}

/**
 * A default color gives a plain chip, and info gives one icon for each assigned class. Whatever is
 * left is drawn as a single member, with an icon only if the member's class is known, so a further
 * color would also end up in the member form.
 */
function AssignmentTag({ skill, assignment }: Pick<PartySkillCardProps, 'skill' | 'assignment'>) {
  if (assignment.color === 'default') return <Chip size="s">{assignment.label}</Chip>
  if (assignment.color === 'info') {
    return (
      <span className={styles.classes}>
        {skill.assignedClasses.map((value) => (
          <ClassIcon key={value} value={value} />
        ))}
      </span>
    )
  }
  return (
    <span className={styles.member}>
      {assignment.memberClass && <ClassIcon value={assignment.memberClass} />}
      <span className={styles.memberName}>{assignment.label}</span>
    </span>
  )
}

export function PartySkillCard({ skill, assignment, canManage, onEdit, onDelete }: PartySkillCardProps) {
  const { t } = useTranslation()
  // Reports the outcome of the shortcut button: a non-empty accelerator means a shortcut was
  // saved, an empty one that it was removed.
  const { showToast } = useToast()
  // Becomes false for somebody who cannot manage skills, and the frame then gets no menu.
  const menu = canManage && (
    <SkillMenu
      label={t('common.actions.more')}
      editLabel={t('my_party.skills.edit')}
      deleteLabel={t('common.actions.delete')}
      onEdit={onEdit}
      onDelete={onDelete}
    />
  )

  // Inactive skills are dimmed, not left out. PartySkillList hands them over only to those who can
  // manage, as they need to reach a skill to switch it on again.
  return (
    <SkillCardFrame
      skill={skill}
      subtitle={t('my_party.skills.cooldown_value', { value: formatCooldown(skill.cooldown) })}
      menu={menu}
      dimmed={!skill.isActive}
    >
      <AssignmentTag skill={skill} assignment={assignment} />
      {isDesktopApp() && (
        <ShortcutButton
          binding={{ kind: 'party', refId: skill.id }}
          name={skill.title}
          className={styles.shortcut}
          onSaved={(accelerator) =>
            showToast('success', t(`my_party.skills.shortcut.${accelerator ? 'saved' : 'removed'}`))
          }
        />
      )}
    </SkillCardFrame>
  )
}
