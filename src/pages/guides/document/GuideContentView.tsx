/*
 * Draws a guide read-only with the extensions the editor itself uses. The content passes through
 * `readGuideDocument` first, and the document it returns fills one editor instance, which is
 * refilled rather than rebuilt when the content changes.
 */
import { EditorContent, useEditor } from '@tiptap/react'
import { useEffect, useMemo, useState } from 'react'
import type { GuideDocument } from '@/api/records/guide'
import { markMissingPicture } from '@/components/Picture/missingPicture'
import { cx } from '@/utils/cx'
import styles from './document.module.css'
import { GUIDE_EXTENSIONS } from './extensions'
import { readGuideDocument } from './readGuideDocument'

interface GuideContentViewProps {
  content: GuideDocument | null
  className?: string
}

// The editor calls itself a text box even when nothing can be typed into it.
const READER_PROPS = { attributes: { role: 'document' } }

export function GuideContentView({ content, className }: GuideContentViewProps) {
  const readable = useMemo(() => readGuideDocument(content).document, [content])
  // Holds the first document for the life of the component, so the option given to `useEditor`
  // does not change; later ones arrive through the effect below.
  const [firstContent] = useState(readable)
  const editor = useEditor({
    extensions: GUIDE_EXTENSIONS,
    content: firstContent,
    editable: false,
    editorProps: READER_PROPS,
  })

  useEffect(() => {
    if (editor.isDestroyed) return
    // The refill adds no undo step and sends no update event.
    editor.chain().setMeta('addToHistory', false).setContent(readable, { emitUpdate: false }).run()
  }, [editor, readable])

  return (
    <EditorContent editor={editor} className={cx(styles.document, className)} onErrorCapture={markMissingPicture} />
  )
}
