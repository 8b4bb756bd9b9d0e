/*
 * Ties a file uploader to a form field holding a list of files and, if `linkName` is given, to a
 * second field for a link.
 */
import { FileUploader, type FileUploaderProps } from '@/components/FileUploader/FileUploader'
import type { FieldName, FormValues } from './types'
import { useField, type BoundProps } from './useField'
import { useFormState } from './useFormState'

type BoundFileUploaderProps<Values> = BoundProps<Values, File[], FileUploaderProps, 'link' | 'onLinkChange'> & {
  onFilesChange?: (files: File[]) => void
  /** The field that holds the picture link offered in place of a file. */
  linkName?: FieldName<Values, string>
}

export function BoundFileUploader<Values extends FormValues = object>({
  name,
  linkName,
  onFilesChange,
  ...props
}: BoundFileUploaderProps<Values>) {
  const field = useField<File[] | null>(name)
  // A hook can't be called conditionally, so without `linkName` this reads the file field again
  // and the result is not used.
  const linkField = useField<string | null>(linkName ?? name)
  // A rule on the list's items reports under the item's path.
  const { errors, submitCount } = useFormState()
  // For a field named "files" the key "files.0" matches, and the dot keeps "filesize" out. The
  // first match is shown.
  const itemError = Object.entries(errors).find(([path]) => path.startsWith(`${name}.`))?.[1]

  function change(files: File[]) {
    field.setValue(files)
    field.setTouched()
    onFilesChange?.(files)
  }

  // The list's own error comes first; an item's error waits until the field is touched or a submit
  // was tried.
  return (
    <FileUploader
      {...props}
      {...(linkName && { link: linkField.value ?? '', onLinkChange: linkField.setValue })}
      value={field.value ?? []}
      onChange={change}
      error={field.error ?? (field.touched || submitCount > 0 ? itemError : undefined)}
    />
  )
}
