/*
 * Ties the lazily loaded rich text editor to a named form field, showing empty text while the
 * value is undefined.
 */
import { useField } from '@/components/form/useField'
import { LazyRichTextEditor } from '@/components/RichTextEditor/LazyRichTextEditor'

export function RichTextEditorField({ name, ...texts }: { name: string; label: string; placeholder: string }) {
  const { value = '', setValue } = useField<string>(name)
  return <LazyRichTextEditor {...texts} value={value} onChange={setValue} />
}
