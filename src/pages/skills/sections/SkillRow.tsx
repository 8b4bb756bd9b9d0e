/*
 * Draws one skill as a list item: picture with cooldown progress, name, remaining time and an
 * optional button. The remaining seconds drive it all: they set the progress, decide whether the
 * skill is ready, and so choose which gesture the row offers.
 */
import { memo, type ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { PersonalSkill } from '@/api/records/skill'
import type { StyleWithVariables } from '@/utils/cssLength'
import { cx } from '@/utils/cx'
import { cooldownProgress } from '../cooldown/cooldown'
import cooldownStyles from '../cooldown/cooldown.module.css'
import { RemainingTime } from '../cooldown/RemainingTime'
import { skillClickProps } from '../cooldown/skillClickProps'
import { SkillPicture } from '../cooldown/SkillPicture'
import { useSkillRemainingSeconds } from '../cooldown/useCooldownClock'
import type { SkillAction } from '../usage'
import styles from './sections.module.css'

export interface SkillSectionProps {
  style?: StyleWithVariables
  showAvatar?: boolean
  editMode?: boolean
}

interface SkillRowProps {
  skill: PersonalSkill
  showAvatar: boolean
  /**
   * When false, the title is hidden from sight but stays in the markup for screen readers.
   */
  showText?: boolean
  shortcut?: string
  /** Makes the whole row take the use and reset gestures. */
  onAction?: (action: SkillAction, skillId: number) => void
  /**
   * Called at each render with whether the cooldown has run out; what it returns stands at the end
   * of the row.
   */
  renderButton?: (isReady: boolean) => ReactNode
}

/**
 * A parent's redraw is skipped while the props are the same objects, so a skill must be replaced,
 * not changed in place, for the row to notice.
 */
export const SkillRow = memo(function SkillRow({
  skill,
  showAvatar,
  showText = true,
  shortcut,
  onAction,
  renderButton,
}: SkillRowProps) {
  const { t } = useTranslation()
  const remaining = useSkillRemainingSeconds(skill)
  const isReady = remaining === 0
  // One gesture at a time: with 0 seconds left the row offers a use, with 12 left a reset. Without
  // `onAction` this is undefined, and spreading it adds nothing to the row.
  const gestures =
    onAction &&
    skillClickProps(
      t('division.km_window.skill_click_hint', { skill: skill.title }),
      isReady ? { onUse: () => onAction('use', skill.id) } : { onReset: () => onAction('reset', skill.id) },
    )

  return (
    <li>
      <div className={cx(styles.row, gestures && cooldownStyles.gestures)} {...gestures}>
        {showAvatar && (
          <SkillPicture
            title={skill.title}
            imageUrl={skill.imageUrl}
            progress={cooldownProgress(remaining, skill.cooldown)}
            shortcut={shortcut}
          />
        )}
        <span className={styles.name}>
          <span className={cx(!showText && 'visually-hidden')}>{skill.title}</span>
        </span>
        <RemainingTime seconds={remaining} />
        {renderButton?.(isReady)}
      </div>
    </li>
  )
})
