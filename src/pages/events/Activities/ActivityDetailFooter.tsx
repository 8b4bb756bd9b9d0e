/*
 * Offers the actions that a report allows: editing, and for the clan's leadership a verdict. The
 * two are decided independently, so either may appear without the other.
 */
import { ActivityReportStatus } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconClose } from '@/components/icons/IconClose'
import { IconPencil } from '@/components/icons/IconPencil'
import { Button } from '@/components/Button/Button'
import { TextButton } from '@/components/TextButton/TextButton'
import { singleClick } from '@/utils/singleClick'
import type { ActivityFormMode } from '../activity/form/activityForm'
import styles from './ActivityDetail.module.css'

interface ActivityDetailFooterProps {
  isEditable: boolean
  onEdit: () => void
  mode: ActivityFormMode
  status: ActivityReportStatus
  /**
   * Disables both verdict buttons while a review is being saved, so that a second verdict cannot
   * be sent on top of the first. Editing is not affected.
   */
  isReviewing: boolean
  onApprove: () => void
  onReject: () => void
}

export function ActivityDetailFooter({
  isEditable,
  onEdit,
  mode,
  status,
  isReviewing,
  onApprove,
  onReject,
}: ActivityDetailFooterProps) {
  const { t } = useTranslation()
  // Tests for the two final states, so a report that is pending, filled or skipped can still be
  // given a verdict.
  const canReview =
    mode === 'cl' && status !== ActivityReportStatus.APPROVED && status !== ActivityReportStatus.REJECTED
  // Avoids an empty toolbar, for example for an approved report in 'pl' mode that is not editable.
  if (!isEditable && !canReview) return null

  return (
    <div role="toolbar" aria-label={t('common.actions.title')} className={styles.footer}>
      {isEditable && (
        <TextButton data-tour="activity-edit" startIcon={<IconPencil />} onClick={onEdit}>
          {t('common.actions.edit')}
        </TextButton>
      )}
      {canReview && (
        <div className={styles.verdicts}>
          <Button
            variant="danger"
            size="s"
            startIcon={<IconClose />}
            disabled={isReviewing}
            onClick={singleClick(onReject)}
          >
            {t('common.actions.reject')}
          </Button>
          <Button
            variant="success"
            size="s"
            startIcon={<IconCheck />}
            disabled={isReviewing}
            onClick={singleClick(onApprove)}
          >
            {t('common.actions.approve')}
          </Button>
        </div>
      )}
    </div>
  )
}
