/*
 * Offers the decision on an application, or shows the one already made. A final status gives an
 * outcome line with a button to reopen; any other status gives reject and accept. Accepting and
 * reopening call onChange straight from the button, whereas rejecting passes through a
 * confirmation first. The component doesn't keep the status itself: it reports the wish and shows
 * whatever the parent passes next.
 */
import { RecruitingStatus } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { RecruitingEvent } from '@/api/records/recruiting'
import { Button } from '@/components/Button/Button'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconRedo } from '@/components/icons/IconRedo'
import { Status } from '@/components/Status/Status'
import { toneClass } from '@/components/styles/tone'
import { cx } from '@/utils/cx'
import { relativeTime } from '@/utils/dateLabels'
import { singleClick } from '@/utils/singleClick'
import { lowerCase } from '@/utils/text'
import { type FinalRecruitingStatus, isFinalRecruitingStatus, RECRUITING_STATUS_TONES } from '../entries/statuses'
import styles from './DecisionBar.module.css'
import type { Verdict } from './mutations'

function Outcome({ status, decision }: { status: FinalRecruitingStatus; decision: RecruitingEvent | undefined }) {
  const { t, i18n } = useTranslation()
  const tone = RECRUITING_STATUS_TONES[status]
  // The base of three texts. For a rejection it is extended with "_by" when the author's nickname
  // is known and with "_at" when just the time is; without a dated event the base key stands
  // alone.
  const key = `recruiting.decision.outcome_${lowerCase(status)}` as const
  const author = decision?.author?.nickname
  return (
    <p className={cx(styles.outcome, toneClass(tone))}>
      <Status dot color={tone} />
      {decision?.createdAt
        ? t(`${key}_${author ? 'by' : 'at'}`, { author, time: relativeTime(decision.createdAt, i18n.language) })
        : t(key)}
    </p>
  )
}

interface DecisionBarProps {
  status: RecruitingStatus
  /** The event that made the status. */
  decision: RecruitingEvent | undefined
  playerName: string
  /**
   * Disables the buttons of the bar while a change is under way, so a second decision can't be
   * started from them.
   */
  isChanging: boolean
  onChange: (status: Verdict) => void
}

export function DecisionBar({ status, decision, playerName, isChanging, onChange }: DecisionBarProps) {
  const { t } = useTranslation()
  const [isConfirming, setConfirming] = useState(false)

  // The check also narrows status to the final ones, which Outcome requires. It has to stay below
  // the hooks, since they must run in the same order in both cases.
  if (isFinalRecruitingStatus(status)) {
    return (
      // A bar of its own: else the button just pressed would turn into the one that takes the decision back.
      <div key="decided" className={styles.bar}>
        <Outcome status={status} decision={decision} />
        <Button
          variant="secondary"
          startIcon={<IconRedo />}
          disabled={isChanging}
          onClick={singleClick(() => onChange(RecruitingStatus.VIEWED))}
        >
          {t('recruiting.decision.reopen')}
        </Button>
      </div>
    )
  }

  // Runs on confirmation only. Closing the dialog in any other way just resets isConfirming, and
  // the status stays as it was.
  function reject() {
    setConfirming(false)
    onChange(RecruitingStatus.REJECTED)
  }

  return (
    <div role="group" aria-label={t('recruiting.decision.label')} className={cx(styles.bar, styles.choice)}>
      <Button variant="secondary" disabled={isChanging} onClick={() => setConfirming(true)}>
        {t('recruiting.decision.reject')}
      </Button>
      <Button
        variant="success"
        startIcon={<IconCheck />}
        disabled={isChanging}
        onClick={singleClick(() => onChange(RecruitingStatus.ACCEPTED))}
      >
        {t('recruiting.decision.accept')}
      </Button>
      <ConfirmModal
        variant="danger"
        open={isConfirming}
        onClose={() => setConfirming(false)}
        onConfirm={reject}
        title={t('recruiting.decision.reject_title', { name: playerName })}
        message={t('recruiting.decision.reject_message')}
        confirmLabel={t('recruiting.decision.reject')}
      />
    </div>
  )
}
