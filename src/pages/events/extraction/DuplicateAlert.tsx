/*
 * Warns that another screenshot already stands for the same party and offers to compare, use this
 * one or skip it; the callbacks do the work, and a result that is no duplicate renders nothing.
 */
import { useTranslation } from 'react-i18next'
import { Alert } from '@/components/Alert/Alert'
import { Button } from '@/components/Button/Button'
import type { ExtractReviewItem } from './reviewItems'

export interface DuplicateActions {
  onCompare: () => void
  onChooseThis: () => void
  onDiscard: () => void
}

export function DuplicateAlert({
  result,
  onCompare,
  onChooseThis,
  onDiscard,
}: DuplicateActions & { result: ExtractReviewItem }) {
  const { t } = useTranslation()
  // Tested against null because 0 is a valid index, that of the first screenshot.
  if (result.duplicateOfIndex === null) return null

  // The labels double as React keys, so their texts have to differ.
  const actions = [
    [t('event_detail.extract_activity.compare_screenshots'), onCompare],
    [t('event_detail.extract_activity.use_this_screenshot'), onChooseThis],
    [t('event_detail.extract_activity.skip_screenshot'), onDiscard],
  ] as const

  // Screenshots are counted from 1 for the user, so index 0 is shown as 1.
  return (
    <Alert
      color="warning"
      compact
      title={t('event_detail.extract_activity.duplicate_title')}
      actions={actions.map(([label, onClick]) => (
        <Button key={label} variant="secondary" size="s" onClick={onClick}>
          {label}
        </Button>
      ))}
    >
      {t('event_detail.extract_activity.duplicate_screenshot_party', {
        party: result.matchedPartyTitle ?? '',
        index: result.duplicateOfIndex + 1,
      })}
    </Alert>
  )
}
