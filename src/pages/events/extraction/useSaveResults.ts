/*
 * Turns the reviewed items into activity reports and writes them to the server. A batch is first
 * filtered and checked for clashing parties and incomplete lookups; only then are the request
 * bodies built and handed to the mutation. Reports are written singly, not as one transaction, so
 * those written before a failure stay written. The cached activity queries are invalidated once
 * the server's data may differ from them.
 */
import { useQueryClient } from '@tanstack/react-query'
import { ActivityReviewAction } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { serverErrorStatus } from '@/api/errors'
import { invalidateActivityQueries } from '@/api/invalidation'
import type { ActivityReportRequest } from '@/api/records/activity'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { useToast } from '@/components/Toast/useToast'
import { toMemberActivities } from '../activity/memberActivities'
import { writeReport } from '../activity/queries'
import { type ExtractReviewItem, itemsToSave, parsePartyKey } from './reviewItems'
import type { ExtractLookups } from './useExtractLookups'

interface Batch {
  items: readonly ExtractReviewItem[]
  /**
   * Must be in the order in which the screenshots were sent, since an item finds its file by its
   * index.
   */
  files: readonly File[]
}

interface ReviewedReport {
  place: ReturnType<typeof parsePartyKey>
  body: ActivityReportRequest
}

function toReportRequest(
  item: ExtractReviewItem,
  screenshot: File | undefined,
  lookups: ExtractLookups,
): ActivityReportRequest {
  const { points, bonus, penalty, excludeFromStats } = item
  // Solo guests are sent whenever there are any, whereas borrowed members go along only if the
  // reviewer ticked countAsBorrowed for this item.
  const soloGuestIds = lookups.getSoloGuestIds(item)
  return {
    action: ActivityReviewAction.POSITIVE,
    points,
    bonus,
    penalty,
    excludeFromStats,
    ...(item.countAsBorrowed && { borrowedMembers: lookups.getBorrowableMembers(item), keepSavedGuests: true }),
    ...(soloGuestIds.length > 0 && { soloGuestIds }),
    memberActivities: toMemberActivities(item.members.map((row) => ({ ...row, userId: row.matchedUserId }))),
    screenshot,
  }
}

export function useSaveResults(lookups: ExtractLookups, isPartyLeadership: boolean) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()

  /** One after the other; the first failure stops the rest. */
  async function saveExtractResults(reports: readonly ReviewedReport[]) {
    // Turns true as soon as one write succeeds, so a failure on the third report still refreshes
    // what the first two changed.
    let isOutdated = false
    try {
      for (const { place, body } of reports) {
        await writeReport(place, body)
        isOutdated = true
      }
    } catch (error) {
      // The party may have been moved to another division. Without any answer, reading it again would fail too.
      isOutdated ||= serverErrorStatus(error) !== undefined
      // Thrown again so that the mutation counts as failed: the error message appears and onSaved
      // does not run.
      throw error
    } finally {
      if (isOutdated) invalidateActivityQueries(client)
    }
  }

  const { mutate, isPending } = useMutationWithToast({
    mutationFn: saveExtractResults,
    success: isPartyLeadership
      ? 'event_detail.extract_activity.save_submitted_success'
      : 'event_detail.extract_activity.save_success',
    failure: 'event_detail.extract_activity.save_error',
  })

  // Nothing is sent if a check fails, and onSaved runs only after the whole batch is written.
  function saveReviewedResults({ items, files }: Batch, onSaved: () => void) {
    const chosen = itemsToSave(items)
    const toReport = (item: ExtractReviewItem): ReviewedReport => ({
      place: parsePartyKey(item.assignedKey),
      body: toReportRequest(item, files[item.index], lookups),
    })

    // Keys 4:7, 4:7 and 5:7 make a set of 2 for 3 items, so the batch is refused. Otherwise two
    // reports would be written to the same place one after the other.
    if (new Set(chosen.map((item) => item.assignedKey)).size < chosen.length) {
      showToast('danger', t('event_detail.extract_activity.duplicate_party'))
    } else if (lookups.isIncomplete) {
      // Only the lookups that failed are fetched again. The save is not resumed afterwards; the
      // user has to start it once more.
      lookups.readAgain()
      showToast('danger', t('sign_in.errors.generic'))
    } else if (chosen.length > 0) {
      // The reports are built here, before the first write, so later changes to the items or
      // lookups do not reach a batch under way.
      mutate(chosen.map(toReport), { onSuccess: onSaved })
    }
  }

  return { saveReviewedResults, isSaving: isPending }
}
