/*
 * Shows the full editing view for one guide: a header with the actions, warnings, the editing
 * columns and two dialogs. `useGuideEditing` supplies the editor, its current content and the
 * draft, while storing and leaving are left to the caller's callbacks. Saving is refused unless
 * the guide was read whole, and leaving with unsaved changes asks first.
 */
import { useState } from 'react'
import { createPortal } from 'react-dom'
import { useTranslation } from 'react-i18next'
import type { GuideDocument } from '@/api/records/guide'
import { Alert } from '@/components/Alert/Alert'
import { Button } from '@/components/Button/Button'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { Status } from '@/components/Status/Status'
import { TextButton } from '@/components/TextButton/TextButton'
import { useToast } from '@/components/Toast/useToast'
import { Typography } from '@/components/Typography/Typography'
import { useCoversFrame } from '@/hooks/useCoversFrame'
import { singleClick } from '@/utils/singleClick'
import { EditorColumns } from './EditorColumns'
import styles from './GuideEditor.module.css'
import { GuideEditorHelp } from './GuideEditorHelp'
import { useGuideEditing } from './useGuideEditing'

interface GuideEditorProps {
  guideId: string
  isDraft?: boolean
  title: string
  /** Read once: a later value does not replace the text being edited. */
  initialContent: GuideDocument | null
  /**
   * Disables both Save and Cancel while it is true.
   */
  isSaving: boolean
  /** Rejects when the guide was not stored; reporting that is the caller's business. */
  onSave: (content: GuideDocument) => Promise<unknown>
  /**
   * Called directly when nothing is unsaved, otherwise only after the discard has been confirmed.
   */
  onCancel: () => void
}

export function GuideEditor({ guideId, isDraft, title, initialContent, isSaving, onSave, onCancel }: GuideEditorProps) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  // `content` feeds both the preview and the save. `isWhole` decides whether saving is allowed and
  // whether the lasting warning is shown.
  const { editor, content, isWhole, isUnsaved, draft, restoreDraft } = useGuideEditing(guideId, initialContent)
  // One state serves both dialogs, so they cannot be open together; undefined means neither is.
  const [dialog, setDialog] = useState<'help' | 'discard'>()
  const closeDialog = () => setDialog(undefined)
  const viewRef = useCoversFrame()

  // The button stays enabled for a guide that was not read whole, and pressing it explains why
  // nothing is saved. Storing such a guide would overwrite the parts the editor could not read.
  function save() {
    // Passes a function rather than a promise, so that the draft's keeper makes the call itself
    // and can follow its outcome. `void` marks the returned promise as deliberately not awaited
    // here.
    if (isWhole) void draft.keepUntilSaved(() => onSave(content))
    else showToast('danger', t('guides.editor.unreadable'))
  }

  // Runs only from the confirmation. Cancelling with nothing unsaved does not come through here,
  // so a draft that is still on offer is not discarded by it. The draft goes first, since the
  // caller may remove this component in `onCancel`.
  function discardChanges() {
    draft.discard()
    onCancel()
  }

  // Rendering into `body` frees the view from the layout and clipping of the page around it, while
  // React context and events still follow the component tree. `tabIndex={-1}` lets code focus the
  // section without adding a stop to the Tab order.
  return createPortal(
    <section ref={viewRef} tabIndex={-1} aria-label={title} className={styles.editor}>
      <div className={styles.header}>
        <div className={styles.heading}>
          <Typography tag="h1" type="l-strong" truncate>
            {title}
          </Typography>
          {isDraft && <Status color="warning">{t('guides.card.draft')}</Status>}
        </div>
        {isUnsaved && <span className={styles.unsaved}>{t('guides.editor.unsaved')}</span>}
        <TextButton size="s" onClick={() => setDialog('help')}>
          {t('guides.editor.help.open')}
        </TextButton>
        <div className={styles.actions}>
          <Button
            size="s"
            variant="secondary"
            disabled={isSaving}
            onClick={() => (isUnsaved ? setDialog('discard') : onCancel())}
          >
            {t('common.actions.cancel')}
          </Button>
          <Button size="s" disabled={isSaving} onClick={singleClick(save)}>
            {t(isSaving ? 'common.saving' : 'common.actions.save')}
          </Button>
        </div>
      </div>

      {!isWhole && (
        <Alert color="warning" compact>
          {t('guides.editor.unreadable')}
        </Alert>
      )}
      {draft.offered && (
        <Alert
          compact
          actions={
            <>
              <TextButton size="s" onClick={restoreDraft}>
                {t('guides.editor.draft_restore')}
              </TextButton>
              <TextButton size="s" variant="danger" onClick={draft.endOffer}>
                {t('guides.editor.draft_discard')}
              </TextButton>
            </>
          }
        >
          {t('guides.editor.draft_title')}
        </Alert>
      )}

      <EditorColumns editor={editor} content={content} />

      <GuideEditorHelp open={dialog === 'help'} onClose={closeDialog} />
      <ConfirmModal
        open={dialog === 'discard'}
        variant="warning"
        title={t('guides.editor.discard_title')}
        message={t('guides.editor.discard_message')}
        confirmLabel={t('guides.editor.discard_confirm')}
        cancelLabel={t('guides.editor.keep_editing')}
        onConfirm={discardChanges}
        onClose={closeDialog}
      />
    </section>,
    document.body,
  )
}
