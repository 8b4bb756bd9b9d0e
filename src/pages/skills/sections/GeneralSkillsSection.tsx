/*
 * Lists the active personal skills with their cooldowns, under a heading if a title is given. The
 * query filters the cached list, the rows draw it, and in edit mode their gestures send uses and
 * resets that write back to the same cache.
 */
import { useQuery } from '@tanstack/react-query'
import { Feature } from '@tarnwick/common'
import { personalSkillsQuery } from '@/api/queries/skills'
import { useFeatureEnabled } from '@/hooks/useFeatureEnabled'
import { selectActive, usePersonalSkillUsage } from '../queries'
import { PERSONAL_SKILLS, useSkillsAhead } from '../timers'
import { SectionHeading } from './SectionHeading'
import styles from './sections.module.css'
import { SkillRow, type SkillSectionProps } from './SkillRow'

export function GeneralSkillsSection({
  style,
  showAvatar = true,
  editMode = false,
  title,
}: SkillSectionProps & { title?: string }) {
  const enabled = useFeatureEnabled(Feature.SKILLS)
  const { data = [] } = useQuery({ ...personalSkillsQuery(), select: selectActive, enabled })
  // Personal usages are sent without an outcome to show ahead, so a click shows once the cache has
  // changed.
  const skills = useSkillsAhead(PERSONAL_SKILLS, data)
  const act = usePersonalSkillUsage()
  // A disabled query can still hand out cached data, hence the separate check of `enabled`.
  if (!enabled || skills.length === 0) return null

  return (
    <>
      {title && <SectionHeading>{title}</SectionHeading>}
      <ul className={styles.list} style={style}>
        {skills.map((skill) => (
          <SkillRow key={skill.id} skill={skill} showAvatar={showAvatar} onAction={editMode ? act : undefined} />
        ))}
      </ul>
    </>
  )
}
