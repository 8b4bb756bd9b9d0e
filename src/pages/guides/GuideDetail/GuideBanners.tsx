/*
 * Shows a notice for an unpublished guide and one for an assistant's edit; both can stand at once.
 * The buttons run mutations handed in by the page, which also checks the right to edit before it
 * renders this. Nothing is dismissed here: a notice goes when the guide passed in has changed, and
 * a successful mutation writes that change into the cached guide.
 */
import { useTranslation } from 'react-i18next'
import type { Guide } from '@/api/records/guide'
import { Alert } from '@/components/Alert/Alert'
import { Button } from '@/components/Button/Button'
import { DATE_FORMATS, formatDate } from '@/utils/dates'
import { singleClick } from '@/utils/singleClick'
import type { GuideMutations } from './useGuideMutations'

/** What waits for a decision by those who may edit the guide. */
export function GuideBanners({ guide, mutations }: { guide: Guide; mutations: GuideMutations }) {
  const { t } = useTranslation()
  const { publishMutation: publish, undoAssistantEditMutation: undo, keepAssistantEditMutation: keep } = mutations
  // Undo and keep settle the same edit, so while either is being sent both buttons are disabled.
  // Publishing is a separate matter and locks only its own button.
  const isDeciding = undo.isPending || keep.isPending

  return (
    <>
      {!guide.isPublished && (
        <Alert
          color="warning"
          compact
          title={t('guides.detail.draft_title')}
          actions={
            <Button size="s" disabled={publish.isPending} onClick={singleClick(publish.mutate)}>
              {t('guides.detail.publish')}
            </Button>
          }
        >
          {t('guides.detail.draft_text')}
        </Alert>
      )}
      {guide.assistantEdit && (
        <Alert
          color="info"
          compact
          title={t('guides.detail.assistant_edit_title')}
          actions={
            <>
              <Button size="s" variant="secondary" disabled={isDeciding} onClick={singleClick(undo.mutate)}>
                {t('guides.detail.assistant_edit_undo')}
              </Button>
              <Button size="s" disabled={isDeciding} onClick={singleClick(keep.mutate)}>
                {t('guides.detail.assistant_edit_keep')}
              </Button>
            </>
          }
        >
          {t('guides.detail.assistant_edit_text', {
            date: formatDate(guide.assistantEdit.editedAt, DATE_FORMATS.DATE_TIME),
          })}
        </Alert>
      )}
    </>
  )
}
