/*
 * Connects the lazily loaded rich text editor to a string field of the surrounding form.
 */
import type { FieldName, FormValues } from '@/components/form/types'
import { useField } from '@/components/form/useField'
import { LazyRichTextEditor } from '@/components/RichTextEditor/LazyRichTextEditor'

interface RichTextEditorFieldProps<Values> {
  name: FieldName<Values, string>
  label: string
  placeholder: string
}

export function RichTextEditorField<Values extends FormValues>({ name, ...texts }: RichTextEditorFieldProps<Values>) {
  // The default replaces undefined only; a null in the field would reach the editor as it is.
  const { value = '', setValue } = useField<string>(name)
  return <LazyRichTextEditor {...texts} value={value} onChange={setValue} />
}
