import { lazyUnit } from '@/hooks/lazyUnit'
import { EditorPlace } from './EditorPlace'
import type { RichTextEditorProps } from './RichTextEditor'

const useEditorUnit = lazyUnit(() => import('./RichTextEditor'))

/** What forms use: the editor is large, and is fetched when a form first shows it. */
export function LazyRichTextEditor(props: RichTextEditorProps) {
  const unit = useEditorUnit()
  return unit ? <unit.RichTextEditor {...props} /> : <EditorPlace {...props} />
}

LazyRichTextEditor.displayName = 'RichTextEditor'
