/*
 * Renders one skill of a party as a table row with its name, available count and remaining
 * cooldown. Both figures are worked out on each render from the state and a shared clock value. In
 * edit mode the whole row, not a button inside it, takes the use and reset gestures.
 */
import { useTranslation } from 'react-i18next'
import type { AvailableSkill } from '@/api/records/event'
import { cx } from '@/utils/cx'
import { availableCount, cooldownProgress, remainingSeconds } from '../../cooldown/cooldown'
import cooldownStyles from '../../cooldown/cooldown.module.css'
import { RemainingTime } from '../../cooldown/RemainingTime'
import { skillGestureProps } from '../../cooldown/skillClickProps'
import { SkillPicture } from '../../cooldown/SkillPicture'
import { useClockUntil } from '../../cooldown/useCooldownClock'
import type { SkillAction } from '../../usage'
import { skillName, type DivisionSkill } from './rows'
import styles from './views.module.css'

interface PlSkillRowProps {
  skill: DivisionSkill
  state: AvailableSkill
  showAvatar: boolean
  shortcut: string | undefined
  isRequested: boolean
  /** Given in edit mode only. */
  onAction: ((action: SkillAction) => void) | undefined
}

export function PlSkillRow({ skill, state, showAvatar, shortcut, isRequested, onAction }: PlSkillRowProps) {
  const { t } = useTranslation()
  // One `now` feeds both calculations below, so the count and the remaining time describe the same
  // moment.
  const now = useClockUntil(state.nextReadyAt)
  const remaining = remainingSeconds(state.nextReadyAt, now)
  const count = availableCount(state, now)
  const name = skillName(skill, t)
  // With a count of 0 no use handler is passed, while a reset stays possible. Outside edit mode
  // `gestures` is undefined, and spreading it onto the row adds nothing.
  const gestures =
    onAction &&
    skillGestureProps({ onUse: count > 0 ? () => onAction('use') : undefined, onReset: () => onAction('reset') })

  // `|| undefined` removes `aria-current` from rows that are not requested instead of writing
  // "false". A skill missing from the catalogue has no known cooldown, so its progress is computed
  // with 0. A count of 0 is still printed, in the muted style, whereas a finished wait becomes a
  // dash.
  return (
    <tr
      aria-current={isRequested || undefined}
      className={cx(isRequested && styles.requested, gestures && cooldownStyles.gestures)}
      {...gestures}
    >
      <th scope="row">
        <div className={styles.label}>
          {showAvatar && (
            <SkillPicture
              title={name}
              imageUrl={skill.skillInfo?.imageUrl}
              size="xxs"
              progress={cooldownProgress(remaining, skill.skillInfo?.cooldown ?? 0)}
              shortcut={shortcut}
            />
          )}
          <span className={styles.name}>{name}</span>
        </div>
      </th>
      <td className={count > 0 ? styles.count : styles.absent}>{count}</td>
      <td>{remaining > 0 ? <RemainingTime seconds={remaining} /> : <span className={styles.absent}>-</span>}</td>
    </tr>
  )
}
