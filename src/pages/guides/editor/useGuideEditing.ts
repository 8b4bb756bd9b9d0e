import { closeHistory } from '@tiptap/pm/history'
import { NodeSelection, Selection } from '@tiptap/pm/state'
import { type Editor, useEditor } from '@tiptap/react'
import { useEffect, useMemo, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { GuideDocument } from '@/api/records/guide'
import { leaveOnEscape } from '@/components/RichTextEditor/leaveOnEscape'
import { sessionOwner } from '@/store/session'
import { normalizeGuideContent } from '../document/content'
import { GUIDE_EXTENSIONS } from '../document/extensions'
import { readGuideDocument } from '../document/readGuideDocument'
import { writeGuideDocument } from '../document/unknownAttributes'
import { useGuideDraft } from './useGuideDraft'

/** New content may come with its first or last picture selected, and whatever is inserted next would replace it. */
function leaveSelectedNode({ state, view }: Editor) {
  if (!(state.selection instanceof NodeSelection)) return
  const firstText = Selection.findFrom(state.doc.resolve(0), 1, true)
  if (firstText) view.dispatch(state.tr.setSelection(firstText))
}

/** The editor instance, its current document, and all that keeps unsaved text from being lost. */
export function useGuideEditing(guideId: string, initialContent: GuideDocument | null) {
  const { t } = useTranslation()
  const [opened] = useState(() => readGuideDocument(initialContent))
  const [content, setContent] = useState(() => normalizeGuideContent(initialContent))
  const [isWhole, setIsWhole] = useState(opened.isWhole)
  const [isUnsaved, setIsUnsaved] = useState(false)
  const draft = useGuideDraft(guideId)

  function change(document: GuideDocument) {
    setContent(document)
    setIsUnsaved(true)
    draft.keep(document)
  }

  const editorProps = useMemo(
    () => ({
      attributes: { role: 'textbox', 'aria-multiline': 'true', 'aria-label': t('guides.editor.title') },
      handleKeyDown: leaveOnEscape,
    }),
    [t],
  )
  const editor = useEditor({
    extensions: GUIDE_EXTENSIONS,
    content: opened.document,
    editorProps,
    onMount: ({ editor: mounted }) => leaveSelectedNode(mounted),
    onUpdate: (update) => change(writeGuideDocument(update.editor.state.doc)),
  })

  useEffect(() => {
    if (!isUnsaved) return
    const owner = sessionOwner()
    function guideLeaveGuard(event: BeforeUnloadEvent) {
      // Once the session has ended there is no staying, and the draft is kept on the device.
      if (sessionOwner() === owner) event.preventDefault()
    }
    window.addEventListener('beforeunload', guideLeaveGuard)
    return () => window.removeEventListener('beforeunload', guideLeaveGuard)
  }, [isUnsaved])

  function restoreDraft() {
    if (!draft.offered) return
    const restored = readGuideDocument(draft.offered)
    // A step of its own, so that undoing it brings back all that was typed beside the offer.
    editor.view.dispatch(closeHistory(editor.state.tr))
    editor.commands.setContent(restored.document, { emitUpdate: false })
    leaveSelectedNode(editor)
    if (!restored.isWhole) setIsWhole(false)
    change(draft.offered)
    draft.endOffer()
  }

  return { editor, content, isWhole, isUnsaved, draft, restoreDraft }
}
