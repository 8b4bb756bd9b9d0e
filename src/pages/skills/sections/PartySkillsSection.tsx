/*
 * Lists the active party skills with their cooldowns and shortcuts. The rows are drawn for
 * everyone, but they take gestures only in edit mode and only where the skill is visible to the
 * stored user.
 */
import { useQuery } from '@tanstack/react-query'
import { Feature, isSkillVisibleTo } from '@tarnwick/common'
import { partySkillsQuery } from '@/api/queries/skills'
import { useFeatureEnabled } from '@/hooks/useFeatureEnabled'
import { getStoredUser } from '@/store/session'
import { getPartySkillShortcuts } from '@/store/shortcuts'
import { selectActive, usePartySkillUsage } from '../queries'
import { PARTY_SKILLS, useSkillsAhead } from '../timers'
import styles from './sections.module.css'
import { SkillRow, type SkillSectionProps } from './SkillRow'

export function PartySkillsSection({ style, showAvatar = true, editMode = false }: SkillSectionProps) {
  const enabled = useFeatureEnabled(Feature.SKILLS)
  const { data = [] } = useQuery({ ...partySkillsQuery(), select: selectActive, enabled })
  // Uses and resets still under way are laid over the cached list here, so a clicked row changes
  // before the server has answered.
  const skills = useSkillsAhead(PARTY_SKILLS, data)
  const act = usePartySkillUsage()
  // Returns only after the hooks above, which React needs to run in the same order at each render.
  if (!enabled || skills.length === 0) return null

  const user = getStoredUser()
  const shortcuts = getPartySkillShortcuts(user?.id)
  return (
    <ul className={styles.list} style={style}>
      {skills.map((skill) => (
        <SkillRow
          key={skill.id}
          skill={skill}
          showAvatar={showAvatar}
          shortcut={shortcuts[skill.id]}
          onAction={editMode && isSkillVisibleTo(skill, user) ? act : undefined}
        />
      ))}
    </ul>
  )
}
