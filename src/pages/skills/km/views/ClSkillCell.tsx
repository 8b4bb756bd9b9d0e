import { useTranslation } from 'react-i18next'
import type { AvailableSkill } from '@/api/records/event'
import type { PartySummary } from '@/api/records/party'
import { cx } from '@/utils/cx'
import { availableCount, formatCooldown, remainingSeconds } from '../../cooldown/cooldown'
import cooldownStyles from '../../cooldown/cooldown.module.css'
import { skillClickProps } from '../../cooldown/skillClickProps'
import { useClockUntil } from '../../cooldown/useCooldownClock'
import type { ClanSkillUsage } from '../../queries'
import { isBrought } from './rows'
import styles from './views.module.css'

interface ClSkillCellProps {
  party: PartySummary
  skillName: string
  state: AvailableSkill | undefined
  /** Given in edit mode only. After it the window keeps the keyboard until the game is clicked. */
  onAction?: ClanSkillUsage
}

/** What one party has of one skill: its charges, or the wait for the next one. */
export function ClSkillCell({ party, skillName, state, onAction }: ClSkillCellProps) {
  const { t } = useTranslation()
  const now = useClockUntil(state?.available ? null : state?.nextReadyAt)
  if (!state || !isBrought(state)) return <span className={styles.absent}>-</span>

  const count = availableCount(state, now)
  const remaining = remainingSeconds(state.nextReadyAt, now)
  const wait = remaining > 0 ? formatCooldown(remaining) : `${state.minCoolDown ?? 0}m`
  const label = t('division.km_window.skill_click_hint', { skill: `${skillName} (${party.title})` })
  const gestures =
    onAction &&
    skillClickProps(label, {
      onUse: () => void onAction('use', party.id, state.type),
      onReset: () => void onAction('reset', party.id, state.type),
    })

  // The button lies over the value rather than around it, where its name would hide the value from a screen reader.
  return (
    <>
      <span className={count > 0 ? styles.count : styles.waiting}>{count > 0 ? count : wait}</span>
      {gestures && <div className={cx(styles.charge, cooldownStyles.gestures)} {...gestures} />}
    </>
  )
}
