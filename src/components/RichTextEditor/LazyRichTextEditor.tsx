import { lazy, Suspense } from 'react'
import type { RichTextEditorProps } from './RichTextEditor'

const Editor = lazy(async () => ({ default: (await import('./RichTextEditor')).RichTextEditor }))

/** What forms use: the editor is large, and is fetched when a form first shows it. */
export function LazyRichTextEditor(props: RichTextEditorProps) {
  return (
    <Suspense>
      <Editor {...props} />
    </Suspense>
  )
}

LazyRichTextEditor.displayName = 'RichTextEditor'
