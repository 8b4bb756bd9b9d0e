import { useField } from '@/components/form/useField'
import { LazyRichTextEditor } from '@/components/RichTextEditor/LazyRichTextEditor'

/** The editor reads its value only once, which is enough: a dialog's form is made anew for every opening. */
export function RichTextEditorField({ name, ...texts }: { name: string; label: string; placeholder: string }) {
  const { value = '', setValue } = useField<string>(name)
  return <LazyRichTextEditor {...texts} value={value} onChange={setValue} />
}
