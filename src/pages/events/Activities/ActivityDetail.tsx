/*
 * Shows one report in full: its screenshot and figures, the party's setup, the weekly chart, and a
 * footer for editing and verdicts. The report and the editing flag come from the parent, which is
 * told of changes through callbacks. Only the review mutation lives here; its pending state locks
 * the verdict buttons, and its result reaches the screen through the reloaded queries.
 */
import { ActivityReportStatus, ActivityReviewAction, effectiveHeadcount } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { PartyActivity } from '@/api/records/activity'
import { Card } from '@/components/Card/Card'
import { IconChevron } from '@/components/icons/IconChevron'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { formatDate, toDay } from '@/utils/dates'
import { singleClick } from '@/utils/singleClick'
import { ActivityFormModal } from '../activity/ActivityFormModal'
import type { ActivityFormMode } from '../activity/form/activityForm'
import { PartySetupCard } from '../activity/PartySetupCard'
import { ScreenshotViewer } from '../activity/ScreenshotViewer'
import { StatsPanel } from '../activity/StatsPanel'
import { ActivityChartCard } from './ActivityChartCard'
import styles from './ActivityDetail.module.css'
import { ActivityDetailFooter } from './ActivityDetailFooter'
import { useReviewReport } from './queries'

interface ActivityDetailProps {
  activity?: PartyActivity
  mode: ActivityFormMode
  /**
   * Held by the parent: the footer's edit button asks for true, and closing the form asks for
   * false.
   */
  isEditing: boolean
  onEditingChange: (isEditing: boolean) => void
  /** Given where the detail stands in place of the list. */
  onBack?: () => void
}

export function ActivityDetail({ activity, mode, isEditing, onEditingChange, onBack }: ActivityDetailProps) {
  const { t } = useTranslation()
  // Must stay above the early return, or the number of hooks would change once a report is
  // selected.
  const review = useReviewReport()

  if (!activity) {
    return (
      <Card className={styles.nothing}>
        <Typography color="tertiary">{t('activities.detail.select_activity')}</Typography>
      </Card>
    )
  }

  const { screenshot, status, points, date } = activity
  const borrowedMembers = activity.borrowedMembers ?? []
  const lentMembers = activity.lentMembers ?? []
  // Borrowed members whose sourcePartyId is null are left out of the count, though the setup card
  // still lists them. With three borrowed, one of them without a source party, and two lent, the
  // counts passed are 2 and 2. Missing points count as 0 here, while the stats panel receives them
  // as they are.
  const score = effectiveHeadcount({
    people: points ?? 0,
    bonus: activity.bonus,
    penalty: activity.penalty,
    borrowedMembersCount: borrowedMembers.filter(({ sourcePartyId }) => sourcePartyId !== null).length,
    lentMembersCount: lentMembers.length,
  })

  // The form is keyed by the report's id, so choosing another report mounts a new form and nothing
  // typed for the previous one carries over. In 'pl' mode a pending report can be edited even when
  // its isEditable is false; otherwise that flag decides alone. The setup card is given only the
  // main members of the party, and a report without them gets an empty list. Without a screenshot
  // the stats panel lies horizontally.
  return (
    <Card className={styles.card}>
      {/* After a verdict the next report stands under the same buttons. Two of one evening may read the same, and only a
          new block is read out again. */}
      <div aria-live="polite" className="visually-hidden">
        <h2 key={activity.id}>
          {[activity.title, date && formatDate(toDay(date)), activity.partyTitle].filter(Boolean).join(', ')}
        </h2>
      </div>
      <div className={styles.body}>
        {onBack && (
          <TextButton
            className={styles.back}
            startIcon={<IconChevron direction="left" />}
            onClick={singleClick(onBack)}
          >
            {t('common.actions.back')}
          </TextButton>
        )}
        <div className={cx(screenshot && styles.withScreenshot)}>
          <ScreenshotViewer screenshot={screenshot} className={styles.screenshot} />
          <StatsPanel
            people={points}
            kills={activity.kills}
            deaths={activity.deaths}
            pvpDamage={activity.pvpDamage}
            score={score}
            horizontal={!screenshot}
          />
        </div>
        <div className={styles.cards}>
          <PartySetupCard
            partyTitle={activity.partyTitle}
            partyTypeTitle={activity.partyTypeTitle}
            partyTypeIcon={activity.partyTypeIcon}
            members={(activity.partyMembers ?? []).filter(({ isMain }) => isMain)}
            borrowedMembers={borrowedMembers}
            lentMembers={lentMembers}
          />
          <ActivityChartCard partyId={activity.partyId} eventType={activity.type} />
        </div>
      </div>
      <ActivityDetailFooter
        isEditable={activity.isEditable || (mode === 'pl' && status === ActivityReportStatus.PENDING)}
        onEdit={() => onEditingChange(true)}
        mode={mode}
        status={status}
        isReviewing={review.isPending}
        onApprove={() => review.mutate({ report: activity, action: ActivityReviewAction.POSITIVE })}
        onReject={() => review.mutate({ report: activity, action: ActivityReviewAction.NEGATIVE })}
      />
      <ActivityFormModal
        key={activity.id}
        open={isEditing}
        onClose={() => onEditingChange(false)}
        activity={activity}
        mode={mode}
      />
    </Card>
  )
}
