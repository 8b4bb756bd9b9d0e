/*
 * Pages through the extracted results one at a time and offers to save or cancel them all. Edits
 * made in ResultReview go straight to the review state by the result's screenshot index, while
 * paging works by position in the list. The lookups supply the options, guests and saved status
 * for the party the result is assigned to, so these follow a change of assignment on the next
 * render. While locked, the form is inert and saving and cancelling are disabled, but the paging
 * buttons outside it still work.
 */
import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { Card } from '@/components/Card/Card'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconChevron } from '@/components/icons/IconChevron'
import { IconClose } from '@/components/icons/IconClose'
import { Typography } from '@/components/Typography/Typography'
import { singleClick } from '@/utils/singleClick'
import { ResultReview } from './ResultReview'
import styles from './review.module.css'
import { type ExtractReviewItem, itemsToSave, parsePartyKey } from './reviewItems'
import type { ExtractLookups } from './useExtractLookups'
import type { ExtractReview } from './useExtractResults'

interface ReviewWizardProps {
  review: ExtractReview
  lookups: ExtractLookups
  /**
   * Addressed by a result's screenshot index, so it must keep its order and length when results
   * are discarded.
   */
  previewUrls: readonly string[]
  /** A request is under way whose outcome would replace whatever is edited meanwhile. */
  isLocked: boolean
  /**
   * Changes only the label of the save button; isLocked is what blocks input.
   */
  isSaving: boolean
  onCancel: () => void
  /**
   * Receives all results, including unassigned ones and duplicates, so the receiver has to pick
   * those to save.
   */
  onSave: (items: ExtractReviewItem[]) => void
}

export function ReviewWizard({
  review,
  lookups,
  previewUrls,
  isLocked,
  isSaving,
  onCancel,
  onSave,
}: ReviewWizardProps) {
  const { t } = useTranslation()
  const page = useRef<HTMLDivElement>(null)
  const { activeIndex, setActiveIndex } = review
  const items = review.results ?? []
  // Undefined while there are no results, or once the last one is discarded. The hooks stand above
  // the early return so that they run on every render.
  const item = items[activeIndex]
  if (!item) return null

  // Not the same as activeIndex: if the second of three results is discarded, position 1 shows the
  // result with index 2, whose screenshot is previewUrls[2]. Using the position would pair it with
  // the wrong image and edit the wrong result.
  const { index, assignedKey } = item
  const nicknameOf = (userId: number) => lookups.userById.get(userId)?.nickname
  // Counts only assigned results that are not duplicates, so the button's number can be lower than
  // the number of pages. At 0 there is nothing to save and the button is disabled.
  const count = itemsToSave(items).length

  // Needs no range check, as the back and next buttons are disabled at the first and last
  // position.
  function turnTo(position: number) {
    setActiveIndex(position)
    // The buttons are at the foot of a long form, and the next result is read from its top.
    page.current?.scrollTo({ top: 0 })
    // The call above moves the content within the page element; this one moves whatever scrolls
    // around it. Which of the two has an effect depends on the layout.
    page.current?.scrollIntoView({ block: 'start' })
  }

  return (
    <Card className={styles.wizard}>
      <div ref={page} className={styles.page} inert={isLocked}>
        <ResultReview
          result={item}
          screenshotUrl={previewUrls[index]}
          partyAssignOptions={lookups.partyAssignOptions}
          memberOptions={assignedKey ? lookups.getMemberOptions(parsePartyKey(assignedKey).partyId) : []}
          borrowableCount={assignedKey ? lookups.getBorrowableMembers(item).length : 0}
          soloGuestNames={assignedKey ? lookups.getSoloGuestIds(item).map((id) => nicknameOf(id) ?? '') : []}
          savedStatus={lookups.activityStatusByKey.get(assignedKey)}
          nicknameOf={nicknameOf}
          onUpdate={(fields) => review.updateResult(index, fields)}
          onUpdateRow={(position, fields) => review.updateMemberRow(index, position, fields)}
          onCompare={() => review.setCompareKey(assignedKey)}
          onChooseThis={() => review.chooseWinner(index)}
          onDiscard={() => review.discardResult(index)}
        />
      </div>
      <div className={styles.footer}>
        <div className={styles.buttons}>
          <IconButton
            icon={<IconChevron direction="left" />}
            variant="secondary"
            aria-label={t('common.actions.back')}
            disabled={activeIndex === 0}
            onClick={() => turnTo(activeIndex - 1)}
          />
          <Typography type="m-midi" align="center" className={styles.position}>
            {activeIndex + 1} / {items.length}
          </Typography>
          <IconButton
            icon={<IconChevron direction="right" />}
            variant="secondary"
            aria-label={t('common.actions.next')}
            disabled={activeIndex === items.length - 1}
            onClick={() => turnTo(activeIndex + 1)}
          />
        </div>
        <div className={styles.buttons}>
          <Button variant="secondary" startIcon={<IconClose />} disabled={isLocked} onClick={onCancel}>
            {t('event_detail.extract_activity.cancel_results')}
          </Button>
          <Button
            variant="success"
            startIcon={<IconCheck />}
            disabled={isLocked || lookups.isReading || count === 0}
            onClick={singleClick(() => onSave(items))}
          >
            {isSaving
              ? t('event_detail.extract_activity.saving')
              : t('event_detail.extract_activity.save_n', { count })}
          </Button>
        </div>
      </div>
    </Card>
  )
}
