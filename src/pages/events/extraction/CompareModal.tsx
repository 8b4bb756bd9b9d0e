/*
 * Shows the screenshots assigned to one party together, so that the user can pick which of them to
 * use. `compareKey` both opens the modal and selects the rivals from all results; the pick is
 * reported by screenshot index, and the caller changes the state.
 */
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { Modal } from '@/components/Modal/Modal'
import { Picture } from '@/components/Picture/Picture'
import { Typography } from '@/components/Typography/Typography'
import styles from './CompareModal.module.css'
import { type ExtractReviewItem, toPercent } from './reviewItems'

interface CompareModalProps {
  /**
   * The `assignedKey` under comparison, or null while the modal is closed.
   */
  compareKey: string | null
  results: readonly ExtractReviewItem[]
  /**
   * Addressed by an item's `index`, so it has to cover the whole batch in order.
   */
  previewUrls: readonly string[]
  onClose: () => void
  onChooseWinner: (index: number) => void
}

export function CompareModal({ compareKey, results, previewUrls, onClose, onChooseWinner }: CompareModalProps) {
  const { t } = useTranslation()
  // Contains the screenshot in use as well as its duplicates. If items 0 and 3 share the key and 3
  // points to 0, both appear, as #1 and #3 + 1 = #4, and only the first is marked as used.
  const rivals = results.filter((item) => item.assignedKey === compareKey)

  return (
    <Modal
      open={compareKey !== null}
      onClose={onClose}
      size="l"
      title={t('event_detail.extract_activity.compare_title')}
    >
      <ul className={styles.tiles}>
        {rivals.map(({ index, confidence, duplicateOfIndex }) => (
          <li key={index} className={styles.tile}>
            <Picture src={previewUrls[index]} alt={`${t('activities.form.screenshot')} #${index + 1}`} />
            <Typography type="s-body" color="secondary">
              #{index + 1} · {t('event_detail.extract_activity.match_accuracy', { percent: toPercent(confidence) })}
              {duplicateOfIndex === null && ` · ${t('event_detail.extract_activity.currently_used')}`}
            </Typography>
            <Button variant="secondary" size="s" onClick={() => onChooseWinner(index)}>
              {t('event_detail.extract_activity.use_this_screenshot')}
            </Button>
          </li>
        ))}
      </ul>
    </Modal>
  )
}
