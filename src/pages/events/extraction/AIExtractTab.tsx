/*
 * Leads one batch of screenshots from the choice of an event through recognition to review and
 * saving. Separate hooks hold the event choice, the files, the results and the running requests;
 * this component connects them and locks the files while a request runs. As long as there are no
 * results the previews are shown, and afterwards the wizard takes their place. `startOver` empties
 * files and results together, both for the clear button and as the callback handed to the save.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { PARTY_LEADERSHIP_ROLES } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { ExtractAllowance } from '@/api/records/extraction'
import { Button } from '@/components/Button/Button'
import { RemoveButton } from '@/components/IconButton/RemoveButton'
import { IconSparklesOutline } from '@/components/icons/IconSparklesOutline'
import { Typography } from '@/components/Typography/Typography'
import { useCurrentUser } from '@/hooks/useCurrentUser'
import { usePastedFiles } from '@/hooks/usePastedFiles'
import { singleClick } from '@/utils/singleClick'
import styles from './AIExtractTab.module.css'
import { CompareModal } from './CompareModal'
import { EventPicker } from './EventPicker'
import { PasteChip } from './PasteChip'
import { allowanceQuery, eventWithDivisionsQuery } from './queries'
import { normalizeExtractResults } from './reviewItems'
import { ReviewWizard } from './ReviewWizard'
import { ScreenshotPreviews } from './ScreenshotPreviews'
import { useExtractLookups } from './useExtractLookups'
import { useExtractResults } from './useExtractResults'
import { useRecentExtractEvents } from './useRecentExtractEvents'
import { useRecognition } from './useRecognition'
import { useSaveResults } from './useSaveResults'
import { useScreenshotFiles } from './useScreenshotFiles'

/**
 * Caps a single batch, however much of the weekly allowance is left.
 */
const MAX_EXTRACT_SCREENSHOTS = 30

/**
 * Without an allowance only the batch maximum applies. Otherwise the rest of the week counts too:
 * 50 allowed and 35 used leave 15, while 100 allowed and 20 used leave 80 and are cut to 30. Use
 * beyond the limit gives 0 instead of a negative number, and a missing `weeklyLimit` counts as 0.
 */
function batchLimit(allowance: ExtractAllowance | undefined): number {
  if (!allowance) return MAX_EXTRACT_SCREENSHOTS
  return Math.min(MAX_EXTRACT_SCREENSHOTS, Math.max(0, (allowance.weeklyLimit ?? 0) - allowance.usedThisWeek))
}

/** Has the server read a batch of party screenshots, and saves what it read as reports once they are reviewed. */
export function AIExtractTab() {
  const { t } = useTranslation()
  const client = useQueryClient()
  const { user } = useCurrentUser()
  const isPartyLeadership = PARTY_LEADERSHIP_ROLES.some((role) => role === user?.role)
  const { data: cachedAllowance } = useQuery({ ...allowanceQuery, enabled: isPartyLeadership })
  // A disabled query still returns data that is already in the cache, so the role has to be
  // checked here as well.
  const allowance = isPartyLeadership ? cachedAllowance : undefined
  const limit = batchLimit(allowance)

  const choice = useRecentExtractEvents()
  const lookups = useExtractLookups(choice.matchedEvent?.id, isPartyLeadership, user?.party?.id)
  const review = useExtractResults(lookups.keyInEvent)
  const discardReview = () => review.setResults(null)
  const recognition = useRecognition()
  const { saveReviewedResults, isSaving } = useSaveResults(lookups, isPartyLeadership)

  // Results refer to screenshots by their position in the batch, so the files must stay as they
  // are while they are being read or saved.
  const isLocked = recognition.isPending || isSaving
  // `discardReview` is handed over because results of an earlier batch would point at the wrong
  // pictures once the files change.
  const { files, previewUrls, ...batch } = useScreenshotFiles(limit, discardReview, isLocked)
  // Pasting is also off while results are present, so a stray paste cannot disturb the review.
  usePastedFiles(batch.addFiles, !isLocked && !review.results)

  function recognize(eventId: number) {
    // Chosen by default, the event would give way to a newer one that somebody adds during the review.
    choice.setSelectedDate(choice.selectedDate)
    // The id is fixed at the click. The picker is locked only during a save, so the choice may
    // change while recognition runs, and the refresh below must still concern the event that was
    // sent.
    recognition.mutate(
      { eventId, files },
      {
        onSuccess: ({ results }) => {
          const items = normalizeExtractResults(results)
          // An index left from a longer batch could point past the end of the new results.
          review.setActiveIndex(0)
          review.setResults(items)
          // The server may have found a party that was placed since the event was read.
          if (items.some(({ assignedKey }) => assignedKey && !lookups.activityStatusByKey.has(assignedKey)))
            void client.invalidateQueries({ queryKey: eventWithDivisionsQuery(eventId).queryKey })
        },
      },
    )
  }

  function startOver() {
    batch.clearFiles()
    discardReview()
  }

  // `previewUrls` goes to the wizard and the modal whole and in order, because an item's `index`
  // is the position of its screenshot. The modal stays mounted and receives an empty list when
  // there are no results; whether it is open depends on `compareKey`.
  return (
    <div className={styles.tab}>
      <div className={styles.bar}>
        <EventPicker choice={choice} disabled={isSaving} />
        <PasteChip
          count={files.length}
          max={limit}
          disabled={isLocked}
          onDrop={batch.handleDrop}
          onFileInput={batch.handleFileInput}
        />
        {allowance && (
          <Typography type="xs-body" color="secondary" className={styles.quota}>
            {t('event_detail.extract_activity.quota_usage', {
              used: allowance.usedThisWeek,
              limit: allowance.weeklyLimit ?? 0,
            })}
          </Typography>
        )}
        <div className={styles.actions}>
          {files.length > 0 && (
            <RemoveButton
              size="m"
              title={t('event_detail.extract_activity.clear_screenshots')}
              aria-label={t('event_detail.extract_activity.clear_screenshots')}
              disabled={isLocked}
              onClick={startOver}
            />
          )}
          <Button
            variant={review.results?.length ? 'secondary' : 'primary'}
            startIcon={<IconSparklesOutline />}
            disabled={files.length === 0 || !choice.matchedEvent || isLocked}
            onClick={singleClick(() => choice.matchedEvent && recognize(choice.matchedEvent.id))}
          >
            {recognition.isPending
              ? t('event_detail.extract_activity.processing')
              : t('event_detail.extract_activity.extract_n', { count: files.length })}
          </Button>
        </div>
      </div>

      {review.results?.length ? (
        <ReviewWizard
          review={review}
          lookups={lookups}
          previewUrls={previewUrls}
          isLocked={isLocked}
          isSaving={isSaving}
          onCancel={discardReview}
          onSave={(items) => saveReviewedResults({ items, files }, startOver)}
        />
      ) : (
        <ScreenshotPreviews previewUrls={previewUrls} isAnalyzing={recognition.isPending} onRemove={batch.removeFile} />
      )}

      <CompareModal
        compareKey={review.compareKey}
        results={review.results ?? []}
        previewUrls={previewUrls}
        onClose={() => review.setCompareKey(null)}
        onChooseWinner={review.chooseWinner}
      />
    </div>
  )
}
